namespace Fairground.Noxhall.Tests;

/// <summary>A whole match as the player meets it, on a seed.</summary>
sealed class Night : IDisposable
{
    public Night(bool isHunter = false, int seed = 1)
    {
        Chance.Seed(seed);
        Game.Play(new Noxhall());
        Game.Seconds(1);
        if (isHunter)
            Records.Units.Data!.SetCurrent(Records.Units.Data.GetByTeam(1)[0]);
        StaticType.UI.Reaction(Message.ToBattle);
        while (Manager.Phase != GamePhase.Game && Time.Now < 30)
            Game.Frames(1);
    }

    public TestGame Game { get; } = new(1280, 720);

    public GameManagerNoxhall Manager => (GameManagerNoxhall)BehaviourBase.GameManager!;

    public UnitAnimatorController Me => Manager.People.Single(unit => unit.IsMine);

    public UnitAnimatorController Hunter => Manager.People.Single(unit => unit.Team == 1);

    public void Dispose() => Game.Dispose();
}
