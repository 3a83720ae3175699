namespace Fairground.Runtime;

/// <summary>What is played, on what machine and how smoothly.</summary>
public sealed partial class DevelopmentInfo : StaticBehaviour, IDevelopmentInfo
{
    int summFrames;
    int summStep;
    int frames;
    float time;
    bool isCounting = true;

    /// <summary>
    /// Those who build the games, and don't only play them, have set the environment variable FAIRGROUND_DEV.
    /// </summary>
    public static bool IsForDevelopers => !Environment.GetEnvironmentVariable("FAIRGROUND_DEV").IsNullOrEmpty();

    public override StaticType StaticType => StaticType.DevelopmentInfo;

    public string Version => Engine.Platform.Version;

    public string NetVersion => Version;

    public string Platform => $"{Engine.Platform.Kind}";

    public PlatformType PlatformType => Engine.Platform.Kind switch
    {
        PlatformKind.Android or PlatformKind.IOS => PlatformType.Mobile,
        PlatformKind.Web => PlatformType.WebGL,
        _ => PlatformType.Standalone,
    };

    /// <summary>Over the whole seconds since <see cref="StartAVG"/>, or since the start.</summary>
    public float AvgFPS => summStep == 0 ? 0 : (float)summFrames / summStep;

    public void StartAVG()
    {
        isCounting = true;
        summFrames = summStep = frames = 0;
        time = 0;
    }

    public void EndAVG() => isCounting = false;

    protected override void OnStart() => StaticType.Input.AddSubscriber(this);

    protected override void OnUpdate()
    {
        Count();
        if (Time.Frame % FramesBetweenTexts == 0)
            Show();
    }

    void Count()
    {
        frames++;
        time += Time.UnscaledDelta;
        if (time < 1)
            return;
        if (isCounting)
        {
            summFrames += frames;
            summStep++;
        }
        time -= 1;
        frames = 0;
    }
}
