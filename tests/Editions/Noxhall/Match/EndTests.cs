/*
 * Plays whole nights by machine until the wanted end has come up, and checks the pay, the count of
 * matches and the way back to the hangar. The end can't be ordered, so the theory walks through
 * seeds and Play names the end each one led to. Who has won is checked apart, with states set by
 * hand.
 */
namespace Fairground.Noxhall.Tests;

public sealed class EndTests
{
    const int Tries = 12;

    public enum End
    {
        None, Gate, Boat, Drowned, Cage, NobodyLeft,
    }

    /// <param name="seed">That one ended so. Whatever changes a night changes all nights: then one of the next does.</param>
    [Theory]
    [InlineData(End.Gate, 6)]
    [InlineData(End.Boat, 19)]
    [InlineData(End.Drowned, 29)]
    [InlineData(End.Cage, 27)]
    [InlineData(End.NobodyLeft, 4)]
    public void A_night_ends_in_each_way_pays_and_leads_home(End wanted, int seed)
    {
        var ends = new List<End>();
        // Each try takes the next seed, as the list has grown by one: from 6 it goes on to 17 at
        // the latest.
        while (ends.Count < Tries && !ends.Contains(wanted))
            ends.Add(Play(wanted, seed + ends.Count));
        Assert.Contains(wanted, ends);
    }

    [Theory, InlineData(2, "match.story.hunted"), InlineData(1, "match.story.fled")]
    public void The_hunter_has_won_when_two_of_three_stay(int dead, string story)
    {
        using var night = new Night(isHunter: true);
        night.StopBots();
        // With 2 dead, units 0 and 1 die and unit 2 escapes.
        foreach (var (number, unit) in night.Survivors.Index())
            unit.SetState(number < dead ? PlayerState.Dead : PlayerState.Escaped);
        StaticType.UI.Reaction(Message.EndGame, night);
        night.Game.Frames(1);
        Assert.Equal(story, Scenes.First<NightStory>()!.Title.Key);
    }

    static End Play(End wanted, int seed)
    {
        using var night = new Night(isHunter: wanted == End.NobodyLeft, seed);
        // Coins and matches are read before playing, to be compared with what the night adds.
        var (me, isInBoat, coins, matches) = (night.Me, false, CommonRecords.SoftCurrency.Data!.Value, Records.Battles.Data!.Value);
        var life = me.GetBelow<SimpleHPSystem>();
        me.GetBelow<InteractiveActor>()!.OnStartUse += thing => isInBoat |= thing.Transform.Object.Get<CastOff>() is not null;
        // At 0.3 he casts off long before the boat is dry, which makes drowning likely.
        var states = new Gamer(night) { Dryness = wanted == End.Drowned ? 0.3f : 1 }.Play();
        Assert.Equal(GamePhase.Result, night.Manager.Phase);
        Assert.True(CommonRecords.SoftCurrency.Data.Value >= coins + 20);
        Assert.Equal(matches + 1, Records.Battles.Data.Value);
        // The hunter has no life of his own, so null means that the player hunted. A survivor who
        // neither escaped nor sits in a cage counts as drowned.
        var end = life is null ? states.All(state => state is PlayerState.Dead or PlayerState.Escaped) ? End.NobodyLeft : End.None
            : me.Player!.State == PlayerState.Escaped ? isInBoat ? End.Boat : End.Gate
            : life.Imprisoned ? End.Cage : End.Drowned;
        // As long as he reads how it ended.
        night.Game.Seconds(14);
        Assert.Null(night.Manager.Current);
        Assert.Equal(MapType.Hangar, (BehaviourBase.ScenesManager?.Current as DataSceneNoxhall)?.MapType);
        return end;
    }
}
