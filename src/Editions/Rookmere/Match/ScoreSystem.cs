/*
 * Keeps the score of units while it is enabled. An added unit starts from 0, and deaths and
 * wrecked cars go through Add to whoever caused them; both ways raise OnScoreChange with the new
 * total.
 */
namespace Fairground.Rookmere;

/// <summary>Counts points for whom and what one brings down.</summary>
public sealed class ScoreSystem : SceneSystem
{
    public int KillNPCScore { get; set; } = 1;

    public int KillUnitScore { get; set; } = 10;

    public int DestroyCarScore { get; set; } = 3;

    protected override void Join()
    {
        UnitComponent.OnAddEvent += Begin;
        Hear(NPCComponent.OnDeath, (_, killer) => Add(killer, KillNPCScore));
        Hear(UnitComponent.OnDeath, (_, killer, _) => Add(killer, KillUnitScore));
        Hear(CarComponent.OnDestroyed, (_, destroyer) => Add(destroyer, DestroyCarScore));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Begin was tied with += and not through Hear, so the base class doesn't know of it and
        // can't untie it.
        UnitComponent.OnAddEvent -= Begin;
    }

    static void Begin(UnitComponent unit)
    {
        unit.Score = 0;
        UnitComponent.OnScoreChange.Raise(unit, 0);
    }

    static void Add(UnitComponent? unit, int points)
    {
        if (unit.Alive() is not { } winner)
            return;
        winner.Score += points;
        UnitComponent.OnScoreChange.Raise(winner, winner.Score);
    }
}
