namespace Fairground.Tarnvey;

/// <summary>Whoever has risen that far knows it by heart.</summary>
public sealed class ForNewcomers : Component
{
    const int LastRank = 5;

    protected override void OnStart()
    {
        if (BehaviourBase.RankSystem?.Current is { Level: > LastRank })
            Object.Destroy();
    }
}
