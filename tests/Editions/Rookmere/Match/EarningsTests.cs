/*
 * Brings matches to their end by raised events and clicks, then reads money, experience and rank
 * to see what was paid. The constructor leads every case to the same point: tutorial done, three
 * seconds into a battle, 2 in PeoplesBonus and 70 in MoneyBonus. Page, Me and Rivals read the
 * running game anew at each call, so they follow a death or a return to life. Kill goes through
 * the damage event, so the game itself works out what a death means, and the waits after it give
 * it time to do so.
 */
namespace Fairground.Rookmere.Tests;

/// <summary>Nothing that a match has brought is lost, and nothing is paid twice.</summary>
public sealed class EarningsTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public EarningsTests()
    {
        Preferences.Set("TutorialStep", 6);
        game.Play(new Rookmere());
        game.Seconds(1);
        Records.PeoplesBonus.Data!.Set(2);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        GameComponent.MoneyBonus = 70;
    }

    static Page Page => BehaviourBase.UI!.CurrentPage;

    static UnitComponent Me => GameComponent.CurrentUnit!;

    /// <summary>
    /// The living at this moment, without policemen, gang members and the van's people. It is a
    /// fresh array, so a loop over it isn't disturbed by deaths, and Rivals[0] is somebody else
    /// after a kill.
    /// </summary>
    static UnitComponent[] Rivals =>
        [.. UnitComponent.Items.Where(unit => unit is { IsAi: true, Lives: > 0, IsCop: false, Gang: null, CitWay: null })];

    public void Dispose() => game.Dispose();

    /// <summary>
    /// 1000 is ten times a full life. A null killer means that nobody gets the credit.
    /// </summary>
    static void Kill(UnitComponent unit, UnitComponent? killer) => UnitComponent.OnDamage.Raise(unit, killer, 1000, null);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Results_pay_once_however_one_leaves_them(bool byKey)
    {
        GameComponent.OnGameWin.Raise();
        game.Seconds(1);
        if (byKey)
        {
            game.Press(Key.Escape);
        }
        else
        {
            game.Click("Result/result_collect");
            // The second click comes before any wait and must not pay again.
            game.Click("Result/result_collect");
        }
        game.Seconds(0.5);
        // His new rank brings another hundred.
        Assert.Equal(170, CommonRecords.Money.Data!.Value);
    }

    [Theory]
    [InlineData(0.5)]
    [InlineData(3)]
    public void Whoever_has_won_dies_of_nothing_any_more(double seconds)
    {
        // With the last rival dead the match is won. The player's own death follows half a second
        // or three seconds later and must change neither his lives nor his first place.
        foreach (var rival in Rivals)
            Kill(rival, Me);
        game.Seconds(seconds);
        Kill(Me, null);
        game.Seconds(3);
        Assert.Equal((Page.Result, 100, 1), (Page, Me.Lives, Me.Get<PlayerPellix>()!.Position));
    }

    [Fact]
    public void What_the_winner_picks_up_over_the_results_is_paid_too()
    {
        GameComponent.OnGameWin.Raise();
        game.Seconds(1);
        Resources.Load<BonusSpeed>(PickupTemplates.Shoes)!.Copy().Get(Me.Get<PlayerPellix>()!);
        // The match is now worth 70 + 34 = 104. The record must have it without a click on the
        // collect button, and the list and that button must show the new sum too.
        GameComponent.MoneyBonus += 34;
        // His new rank brings another hundred.
        Assert.Equal(204, CommonRecords.Money.Data!.Value);
        var row = Scenes.All<ItemTopRating>().First(static row => row.PositionTopText.Text == "1");
        Assert.Equal(("104", "40", "Collect 104"), (
            row.MoneyAmountText.Text, row.RewardAmountText.Text, Scenes.First<WindowResult>()!.SingleAmount.Text));
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_match_is_won_once_unless_the_player_has_left_it(bool leaves, int wins)
    {
        var won = 0;
        GameComponent.OnGameWin.Add(() => won++);
        foreach (var rival in Rivals)
            Kill(rival, Me);
        game.Seconds(0.5);
        // The victory hasn't been raised yet half a second after the last rival fell, so leaving
        // now must keep it from coming at all.
        if (leaves)
            StaticType.UI.Reaction(Message.RequestPage, Page.Base, true);
        // Now everybody else dies as well, policemen included: a second chance for the game to
        // raise the victory wrongly or twice.
        foreach (var other in UnitComponent.Items.Where(unit => unit.IsAi).ToArray())
            Kill(other, Me);
        game.Seconds(5);
        Assert.Equal(wins, won);
    }

    /// <summary>He has 70 from the street, and 5 points of experience for a place among the dead.</summary>
    [Theory]
    [InlineData("minimises")]
    [InlineData("waits for the end")]
    [InlineData("gets up and falls again")]
    [InlineData("is thrown out of the game")]
    public void A_match_pays_once_whatever_the_fallen_does(string what)
    {
        // From zero, so that the 1 at the end shows that this match was counted, and counted once.
        Records.Battles.Data!.Set(0);
        Kill(Me, null);
        game.Seconds(1);
        switch (what)
        {
            case "minimises":
                game.Pause(true);
                game.Pause(false);
                break;
            case "waits for the end":
                foreach (var rival in Rivals)
                    Kill(rival, null);
                game.Seconds(3);
                // When the rivals have died without him, the fallen sees the results as well, but
                // no confetti.
                Assert.Equal((Page.Result, 0), (Page, VictoryEffects));
                break;
            case "gets up and falls again":
                StaticType.UI.Reaction(Message.Respawn);
                game.Seconds(1);
                // He has found what he had lost where he fell.
                GameComponent.MoneyBonus = 70;
                Kill(Me, null);
                game.Seconds(1);
                break;
            default:
                // Nothing is clicked in this case: the new start alone has to bring the 70 and the
                // 5, so it returns before the shared ending.
                game.Restart(kill: true);
                game.Play(new Rookmere());
                game.Seconds(2);
                Assert.Equal((70, 5), (CommonRecords.Money.Data!.Value, CommonRecords.Experience.Data!.Value));
                return;
        }
        // Whoever waited for the end stands on the results, the others on the death page, and each
        // page has its own button home.
        game.Click(Page == Page.Result ? "Result/result_collect" : "Death/result_ok");
        game.Seconds(3);
        Assert.Equal(Page.Base, Page);
        Assert.Equal((70, 5, 1L), (CommonRecords.Money.Data!.Value, CommonRecords.Experience.Data!.Value, Records.Battles.Data!.Value));
        // He has ended it, and not won it.
        Assert.Equal(40, ExpSystem.Exp);
    }

    static int VictoryEffects => Scenes.All<Particles>().Count(static effect => effect.Object.Parent?.Name == "confetti");

    [Fact]
    public void A_new_rank_waits_until_he_is_home()
    {
        // Eight points in advance, so that the few from this death lift him to a new rank.
        CommonRecords.Experience.Data!.Increment(8);
        Kill(Me, null);
        game.Seconds(2);
        // The rank is due already, but must not push the death page aside.
        Assert.Equal(Page.Respawn, Page);
        game.Click("Death/result_ok");
        game.Seconds(8);
        game.Press(Key.Enter);
        game.Seconds(1);
        Assert.Equal(Page.LevelUp, Page);
    }

    [Fact]
    public void Nobody_buys_his_life_once_the_end_has_begun()
    {
        Kill(Me, null);
        game.Seconds(1);
        var offer = Scenes.First<WindowOwnKilled>()!.ReviveButton;
        Assert.Equal((true, true), (offer.Object.Active, offer.Interactable));
        // From this message on the offer is shown but can't be taken, so Enter leads home and
        // doesn't buy a life.
        StaticType.UI.Reaction(Message.Timer, 70);
        game.Frames(2);
        // It still stands under his finger, so that he doesn't leave by mistake.
        Assert.Equal((true, false), (offer.Object.Active, offer.Interactable));
        game.Press(Key.Enter);
        game.Seconds(0.5);
        Assert.Equal(Page.Base, Page);
    }

    [Fact]
    public void Who_comes_back_goes_on_with_his_kills_and_his_companions()
    {
        // Rivals is read anew in each line, so these are two different men.
        Kill(Rivals[0], Me);
        Kill(Rivals[0], Me);
        var player = Me.Get<PlayerPellix>()!;
        // Outside the ring everybody is his own killer: that is no rival beaten.
        Kill(Me, Me);
        game.Seconds(1);
        Assert.Equal((Page.Respawn, 2), (Page, Records.PeoplesBonus.Data!.Value));
        StaticType.UI.Reaction(Message.Respawn);
        game.Seconds(0.5);
        Assert.Equal((2, 2), (Records.KillsSession.Data!.Value, Me.Recruiter!.Kills));
        Kill(Rivals[0], Me);
        // Getting up has given him a new PlayerPellix. The kills must pass over to it, and the old
        // reference is of no more use below.
        Assert.NotSame(player, Me.Get<PlayerPellix>());
        // A place that earns nothing is no reason to forget what he has done.
        (player, var before) = (Me.Get<PlayerPellix>()!, Records.KillsTournament.Data!.Value);
        // Place 99 earns nothing, but Final must still add three kills to the tournament: two from
        // before his death and one from after it.
        player.Position = 99;
        player.Final(timeout: true);
        Assert.Equal(before + 3, Records.KillsTournament.Data.Value);
    }

    [Fact]
    public void Gifts_are_outfits_that_he_lacks_and_go_with_their_match()
    {
        var manager = (GameManagerPellix)BehaviourBase.GameManager!;
        manager.DataUnitGifts.AddRange([new(Records.Statuettes.Id, SkinTable.Skater), new(Records.Statuettes.Id, "units.rook")]);
        manager.Run(manager.CreateGifts());
        game.Seconds(1);
        var gifts = Scenes.All<UnitGift>();
        Assert.InRange(gifts.Count, 3, 8);
        // A gift without hips would have no figure to show its outfit on.
        Assert.All(gifts, gift => Assert.NotNull(gift.Object.Descendant(Figure.Hips)));
        gifts[0].Get(isMine: true, Me.Get<PlayerPellix>()!);
        Assert.Equal((1, false), (Records.Statuettes.Data!.Value, gifts[0].Object.IsActive));
        StaticType.UI.Reaction(Message.RequestPage, Page.Base, true);
        game.Seconds(3);
        // Looks among the inactive too, since the gift he took was only switched off and must be
        // gone with the rest.
        Assert.Empty(Scenes.All<UnitGift>(alsoInactive: true));
    }
}
