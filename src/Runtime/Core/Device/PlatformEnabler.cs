namespace Fairground.Runtime;

/// <summary>Switches its object off on platforms that aren't listed. No game uses it yet.</summary>
public sealed class PlatformEnabler : BehaviourBase
{
    public List<PlatformType> Platforms { get; } = [];

    protected override void OnStart()
    {
        if (DevelopmentInfo is { } info && !Platforms.Contains(info.PlatformType))
            Object.Active = false;
    }
}
