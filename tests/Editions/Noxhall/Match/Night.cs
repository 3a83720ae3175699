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

    public IReadOnlyList<UnitAnimatorController> Survivors => [.. Manager.People.Where(unit => unit.Team == 0)];

    /// <summary>From now on they stand where they are put.</summary>
    public void StopBots()
    {
        foreach (var unit in Manager.People)
        {
            unit.AI?.Destroy();
            unit.AI = null;
            unit.SetAxis(0, 0);
        }
        Game.Frames(1);
    }

    /// <summary>Gives the player's unit a mind, as bots have it.</summary>
    public void PlayByItself()
    {
        Me.AI = Me.Object.Add<AINoxhall>();
        Manager.TellBots();
    }

    public void Dispose() => Game.Dispose();
}
