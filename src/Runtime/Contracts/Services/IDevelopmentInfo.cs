namespace Fairground.Runtime;

/// <summary>The build and the machine that it runs on.</summary>
public interface IDevelopmentInfo
{
    /// <summary>Frames per second, averaged over whole seconds.</summary>
    float AvgFPS { get; }

    string NetVersion { get; }

    string Version { get; }

    PlatformType PlatformType { get; }

    string Platform { get; }

    void StartAVG();

    void EndAVG();
}
