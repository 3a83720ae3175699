/*
 * Checks the tables behind the shop: outfits, effects and the daily gifts, in a game that has run
 * for 2 seconds. Buy takes the money from the payer and puts the thing on in one step. The test of
 * loading works on a second table, filled from a changed copy of the player's own.
 */
namespace Fairground.Rookmere.Tests;

public sealed class SkinTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public SkinTests()
    {
        game.Play(new Rookmere());
        game.Seconds(2);
    }

    static DataUnitsPellix Skins => Records.Skins.Data!;

    static IPayer Payer => BehaviourBase.Payer!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_outfit_is_bought_and_worn_at_once_or_nothing_changes()
    {
        var skater = Skins.GetItem<DataUnitPellix>(SkinTable.Skater)!;
        // The price is 300: 299 is refused, and 310 leaves 10.
        CommonRecords.Money.Data!.Set(299);
        Assert.False(skater.Buy(Payer));
        Assert.Equal(("units.rook", 299), (Skins.Current!.ReferenceId, CommonRecords.Money.Data.Value));
        CommonRecords.Money.Data.Set(310);
        // He could pay now, yet it is not Available: that tells of owning, not of affording.
        Assert.False(skater.Available(Payer));
        Assert.True(skater.Buy(Payer));
        Assert.Equal((SkinTable.Skater, 10), (Skins.Current!.ReferenceId, CommonRecords.Money.Data.Value));
        Assert.True(skater.Available(Payer));
    }

    [Fact]
    public void Each_occasion_has_an_effect_of_its_own()
    {
        var effects = Records.Effects.Data!;
        var balloon = effects.GetItem<DataEffectPellix>("effects.balloon")!;
        CommonRecords.Money.Data!.Set(5000);
        Assert.True(balloon.Buy(Payer));
        // Kill and Recruit each have a current effect, so the balloon bought for one leaves the
        // other's alone.
        Assert.Same(balloon, effects.GetCurrent(ObjectGroup.Kill));
        Assert.Equal("effects.sparks", effects.GetCurrent(ObjectGroup.Recruit)!.ReferenceId);
        Assert.Equal(
            ["effects.rocket", "effects.balloon", "effects.puff"], effects.GetItems(ObjectGroup.Kill).Select(effect => effect.ReferenceId));
    }

    [Fact]
    public void What_is_his_stays_his_when_things_come_and_go_with_a_new_version()
    {
        Skins.GetItem<DataUnitPellix>(SkinTable.Skater)!.Reward(new ReferenceRewardUniversal(), Payer, 1);
        var (saved, known) = (new DataUnitsPellix(), Skins.Serialize());
        // This is the list inside known, so the edits below reach Load.
        var items = (List<object?>)known["items"]!;
        // One outfit is gone, and two are new to the player.
        items.RemoveAt(0);
        items.RemoveRange(items.Count - 2, 2);
        ((Dictionary<string, object?>)items[0]!)["refId"] = "units.of.old";
        saved.Load(known);
        saved.Init();
        // Outfits that the save lacks must get Ids that no loaded one has.
        Assert.Equal(saved.Items.Count, saved.Items.Select(item => item.Id).Distinct().Count());
        Assert.Equal([SkinTable.Skater], saved.Items.OfType<DataUnitPellix>().Where(item => item.Bought).Select(item => item.ReferenceId));
    }

    [Fact]
    public void Nobody_can_have_a_uniform_and_a_bot_finds_none_when_all_are_worn()
    {
        Assert.DoesNotContain(Skins.GetItems(ObjectGroup.Uniform), uniform => uniform.Available(Payer));
        // The argument lists what is worn already; with all outfits in it none is left to choose.
        Assert.Null(Skins.GetRandom([.. Skins.Items.Cast<DataUnitPellix>()]));
    }

    [Fact]
    public void The_seventh_day_gives_an_outfit_and_money_to_whoever_has_it()
    {
        var skater = Skins.GetItem<DataUnitPellix>(SkinTable.Skater)!;
        // The last record of the gifts is the seventh day's.
        var gift = Records.Daily.Data!.Reference!.Rewards.Records[^1];
        gift.Pay(Payer);
        Assert.True(skater.Bought);
        Assert.Equal(0, CommonRecords.Money.Data!.Value);
        // Paid again, now that the outfit is his, the same gift gives 800 in money instead.
        gift.Pay(Payer);
        Assert.Equal(800, CommonRecords.Money.Data.Value);
    }
}
