namespace Fairground.Runtime;

/// <summary>Where the stand-ins for SDKs live: they answer when some time has passed, whatever the game does meanwhile.</summary>
sealed class SdkHost : Component
{
    /// <summary>About as long as a good connection takes.</summary>
    public const float UsualSeconds = 0.3f;

    static readonly PerRun<SdkHost?> instance = new(() => null);

    static SdkHost Instance => instance.Value.Alive() ?? (instance.Value = Create());

    public static void Later(Action answer, float seconds = UsualSeconds) => Instance.Run(After(answer, seconds));

    /// <summary>Puts something on the screen that no change of scenes takes away.</summary>
    public static void Add(SceneObject tree) => Instance.Object.Add(tree);

    static SdkHost Create()
    {
        var host = new SdkHost();
        var tree = new SceneObject("SDKs") { host };
        Scenes.Main.Add(tree);
        tree.SurviveSceneChanges();
        return host;
    }

    static IEnumerator<Wait> After(Action answer, float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        answer();
    }
}
