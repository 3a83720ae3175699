/*
 * Checks how characters are upgraded, stored and chosen, on the data of a freshly started game.
 * The constructor plays the game until its records are filled, and each test then works on them
 * directly through Units, with Payer bearing the costs. No page is opened.
 */
namespace Fairground.Noxhall.Tests;

public sealed class RosterTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public RosterTests()
    {
        game.Play(new Noxhall());
        game.Seconds(2);
    }

    static DataUnitsNoxhall Units => Records.Units.Data!;

    static IPayer Payer => BehaviourBase.Payer!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_upgrade_is_paid_once_takes_its_time_and_ends_at_the_last_level()
    {
        var wren = Units.GetItem<DataUnitNoxhall>(Roster.Wren)!;
        // This upgrade takes effect at once, from level 0 to 1. The next one, by LevelUp, has to
        // wait.
        Assert.True(wren.InstantUpgrade(Payer));
        CommonRecords.SoftCurrency.Data!.Set(200);
        Assert.True(wren.LevelUp(Payer));
        // Refused because the first upgrade is still running. 200 coins less one price of 150
        // leave 50; the level stays 1 until the time is up.
        Assert.False(wren.LevelUp(Payer));
        Assert.False(wren.GradeUpCheck());
        Assert.Equal((1, 50, true), (wren.Level, CommonRecords.SoftCurrency.Data.Value, wren.CompleteByAds));
        // Ends the waiting, which works only while there is something to wait for.
        Assert.True(wren.DownTime());
        Assert.False(wren.DownTime());
        Assert.True(wren.GradeUpCheck());
        Assert.Equal((2, false, 0), (wren.Level, wren.LevelUpProcess, wren.SpeedUpCount));

        CommonRecords.SoftCurrency.Data.Set(100_000);
        wren.Level = 9;
        // At the last level the next grade is the current one itself, and an upgrade is refused
        // without taking coins.
        Assert.Same(wren.CurrentGrade, wren.NextGrade);
        Assert.False(wren.LevelUp(Payer));
        Assert.Equal(100_000, CommonRecords.SoftCurrency.Data.Value);
    }

    [Fact]
    public void An_upgrade_that_ended_while_the_game_was_closed_is_there_at_once()
    {
        var stored = Units.GetItem<DataUnitNoxhall>(Roster.Otto)!.Serialize();
        // Marks the stored upgrade as running. Reading it back finishes it, so the level goes from
        // 0 to 1 and the mark is gone.
        stored["levelUpProcess"] = true;
        var otto = (DataUnitNoxhall)Units.Create(stored)!;
        Assert.Equal((1, false), (otto.Level, otto.LevelUpProcess));
        Assert.Equal(4, otto.Abilities.Items.Count);
    }

    [Fact]
    public void Each_side_keeps_the_character_that_was_chosen_for_it()
    {
        Units.SetCurrent(Units.GetItem<DataUnitNoxhall>(Roster.Scarecrow)!);
        // Choosing the Scarecrow turns the current side to 1, and side 0 keeps Wren.
        Assert.Equal((Roster.Wren, Roster.Scarecrow, 1), (Units.GetCurrent(0)!.ReferenceId, Units.GetCurrent()!.ReferenceId, Units.Team));
        // With everybody excluded nobody is left to draw.
        Assert.Null(Units.GetRandom([.. Units.Items.Cast<DataUnitNoxhall>()]));
        for (var i = 0; i < 20; i++)
            Assert.True(Units.GetRandomAvailable(Payer)!.Reference!.Requirement.Level == 1);
    }
}
