namespace Fairground.Tarnvey;

/// <summary>Goes while the table of the match stands there, which says the same and wants to be read alone.</summary>
public sealed class BehindTable : BehaviourBase
{
    const float Haste = 16;

    DeathView? table;

    CanvasGroup Group => field ??= Get<CanvasGroup>()!;

    protected override void OnUpdate()
    {
        table ??= Scenes.First<DeathView>(alsoInactive: true);
        Group.Alpha = Easing.Towards(Group.Alpha, table is { IsTableThere: true } ? 0 : 1, Haste);
    }
}
