/*
 * Checks what a new rank brings and when. Experience is raised by just as much as the current rank
 * needs, which lifts the player from level 1 to 2. The LevelUp page then opens, or waits until a
 * match has been left, and the reward is paid once that page is closed or the game is left.
 */
namespace Fairground.Noxhall.Tests;

public sealed class RankTests
{
    [Theory, InlineData(true), InlineData(false)]
    public void A_new_rank_pays_once_also_when_the_game_is_closed_over_it(bool isClosedOverIt)
    {
        using var game = new TestGame(1280, 720);
        Start();
        var ranks = BehaviourBase.RankSystem!;
        // Only the coins among the gifts of the rank about to be reached are added up, since coins
        // are what is compared below.
        var reward = ranks.GetRank(1)!
            .Rewards.Records.Where(gift => gift.ResourceId == CommonRecords.SoftCurrency)
            .Sum(gift => gift.Amount);
        Assert.True(reward > 0);
        var coins = Coins;
        CommonRecords.Experience.Data!.Increment(ranks.Current!.Expa!.Max);
        game.Seconds(1);
        // The page is already open, but nothing has been paid yet.
        Assert.Equal((Page.LevelUp, coins), (BehaviourBase.UI!.CurrentPage, Coins));
        if (!isClosedOverIt)
        {
            game.Press(Key.Escape);
            game.Seconds(1);
            Assert.Equal(coins + reward, Coins);
        }
        // Going to the background and starting anew must neither lose an open reward nor pay a
        // collected one again, so both cases end at the same sum.
        game.Pause(true);
        game.Pause(false);
        game.Restart();
        Start();
        Assert.Equal(coins + reward, Coins);

        void Start()
        {
            game.Play(new Noxhall());
            game.Seconds(5);
        }
    }

    [Fact]
    public void A_new_rank_brings_a_card_of_everybody_who_is_there_by_then()
    {
        using var game = new TestGame(1280, 720);
        game.Play(new Noxhall());
        game.Seconds(5);
        // Finch comes with the second rank, Maple later.
        string[] people = [Roster.Wren, Roster.Finch, Roster.Maple];
        var before = people.Select(CardsOf).ToList();
        CommonRecords.Experience.Data!.Increment(BehaviourBase.RankSystem!.Current!.Expa!.Max);
        game.Seconds(1);
        game.Press(Key.Escape);
        game.Seconds(1);
        // Wren was there from the start and Finch arrives with this very rank, so each gets one
        // card. Maple is still missing and gets none.
        Assert.Equal([1, 1, 0], people.Select((person, index) => CardsOf(person) - before[index]));

        static double CardsOf(string person) => ReferenceType.Resources.GetData<DataResource>(ReferenceUnitNoxhall.CardsOf(person))!.Value;
    }

    [Fact]
    public void A_rank_that_a_match_has_brought_is_celebrated_at_home()
    {
        using var night = new Night();
        // One point short of the new rank, so that the end of the match has to bring the rest.
        CommonRecords.Experience.Data!.Increment(BehaviourBase.RankSystem!.Current!.Expa!.Max - 1);
        StaticType.UI.Reaction(Message.EndGame, [null]);
        night.Game.Seconds(2);
        // The level has risen already, but the celebration waits until Enter has led out of the
        // match.
        Assert.Equal((2, Page.GameMode), (BehaviourBase.RankSystem.Current!.Level, BehaviourBase.UI!.CurrentPage));
        night.Game.Press(Key.Enter);
        night.Game.Seconds(6);
        Assert.Equal(Page.LevelUp, BehaviourBase.UI.CurrentPage);
        night.Game.Press(Key.Escape);
        night.Game.Seconds(1);
        Assert.Equal(Page.Base, BehaviourBase.UI.CurrentPage);
    }

    static double Coins => CommonRecords.SoftCurrency.Data!.Value;
}
