using System.Numerics;

namespace Fairground.Noxhall.Tests;

/// <summary>A whole match as the player meets it, on a seed.</summary>
sealed class Night : IDisposable
{
    public Night(bool isHunter = false, int seed = 1)
        : this(isHunter ? Roster.Butcher : Roster.Wren, level: 0, seed) { }

    /// <param name="level">Of whom the player has chosen, counted from 0. Bots have the same.</param>
    public Night(string character, long level, int seed = 1)
    {
        Chance.Seed(seed);
        Game.Play(new Noxhall());
        Game.Seconds(1);
        var chosen = Records.Units.Data!.GetItem<DataUnitNoxhall>(character)!;
        chosen.Level = level;
        Records.Units.Data.SetCurrent(chosen);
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

    /// <summary>The hunter strikes him once, and is gone.</summary>
    public void Strike(UnitAnimatorController victim)
    {
        var before = victim.CurrentState;
        for (var i = 0; i < 900 && victim.CurrentState == before; i++)
        {
            Hunter.Transform.Position = victim.Transform.Position + new Vector3(0, 0, 1.2f);
            Game.Frames(1);
        }
        Hunter.Transform.Position = FarmPlan.MiddleOf(30, 24);
        Game.Seconds(0.7);
    }

    /// <summary>Gives the player's unit a mind, as bots have it.</summary>
    public void PlayByItself()
    {
        Me.AI ??= Me.Object.Add<AINoxhall>();
        Manager.TellBots();
    }

    public void Dispose() => Game.Dispose();
}
