/*
 * Measures the frame rate in two ways and shows it with facts about the machine. Each update reads
 * the keys, counts the frame and, on every twentieth frame, rewrites the overlay. Count gathers
 * whole seconds for AvgFPS between StartAVG and EndAVG, while the overlay's own figure covers just
 * the frames since the last Show. The keys change Infos, which Show reads.
 */
namespace Fairground.Runtime;

/// <summary>A line of the developers' overlay.</summary>
public enum DevelopmentInfoType
{
    None = 0,
    Version = 1,
    FPS = 2,
    Ping = 3,
    CPUInfo = 4,
    GPUInfo = 5,
    Ram = 6,
}

/// <summary>What is played, on what machine and how smoothly.</summary>
public sealed class DevelopmentInfo : StaticBehaviour, IDevelopmentInfo
{
    const int FramesBetweenTexts = 20;

    static readonly (Key, DevelopmentInfoType)[] switches =
    [
        (Key.F8, DevelopmentInfoType.Version),
        (Key.F9, DevelopmentInfoType.FPS),
        (Key.F10, DevelopmentInfoType.Ping),
        (Key.F11, DevelopmentInfoType.CPUInfo),
    ];

    int summFrames;
    int summStep;
    int frames;
    float time;
    /// <summary>
    /// True from the start, so an average builds up even before StartAVG is called.
    /// </summary>
    bool isCounting = true;

    double shownAt;

    /// <summary>Developers see it over the running game.</summary>
    public Label? Overlay { get; set; }

    /// <summary>Its lines. F8 to F11 switch some on and off.</summary>
    public HashSet<DevelopmentInfoType> Infos { get; } =
    [
        DevelopmentInfoType.Version,
        DevelopmentInfoType.FPS,
        DevelopmentInfoType.CPUInfo,
        DevelopmentInfoType.GPUInfo,
        DevelopmentInfoType.Ram,
    ];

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
        // The second under way is dropped as well, so no frame from before the call gets into the
        // new average.
        summFrames = summStep = frames = 0;
        time = 0;
    }

    /// <summary>
    /// The sums stay, so AvgFPS can still be read afterwards.
    /// </summary>
    public void EndAVG() => isCounting = false;

    protected override void OnUpdate()
    {
        ReadKeys();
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
            // Frames and seconds grow together: 60 frames in one second and 30 in the next make 90
            // over 2, an average of 45.
            summFrames += frames;
            summStep++;
        }
        // The rest is carried over: 1.25 leaves 0.25. After a stall of three seconds the next
        // frames close a second each until the time is used up, so the stall weighs fully in the
        // average.
        time -= 1;
        frames = 0;
    }

    void ReadKeys()
    {
        foreach (var (key, info) in switches)
        {
            // Remove does the switching off; when it finds nothing, the line was off and is added.
            if (Input.WentDown(key) && !Infos.Remove(info))
                Infos.Add(info);
        }
    }

    void Show()
    {
        if (Overlay is { IsRunning: true })
            Overlay.Text = string.Join('\n', Infos.Order().Select(Describe));
        // Also set while there is no running overlay, so the first figure after it appears doesn't
        // span the whole time before.
        shownAt = Time.UnscaledNow;
    }

    /// <summary>
    /// The lines come in the order of the enum's numbers. Shifting by 20 turns bytes into
    /// megabytes: managed memory, then the whole process, then the machine.
    /// </summary>
    string Describe(DevelopmentInfoType info) => info switch
    {
        DevelopmentInfoType.Version => Version,
        DevelopmentInfoType.FPS => $"{FramesBetweenTexts / (Time.UnscaledNow - shownAt):F1}",
        DevelopmentInfoType.CPUInfo =>
            $"{Machine.Processor} x{Machine.ProcessorCount} {Machine.ProcessorMegahertz / 1000:F1}GHz",
        DevelopmentInfoType.GPUInfo => Machine.GraphicsCard,
        DevelopmentInfoType.Ram =>
            $"{GC.GetTotalMemory(false) >> 20}/{Environment.WorkingSet >> 20}/{Machine.MemoryMegabytes}",
        _ => "",
    };
}
