/*
 * Checks that watching a film pays what its button offers. Each row names a button, the steps that
 * bring the game to it, a value to read, and what that value should become, given what it was
 * before. The steps are actions, so Root and the pages are looked up only when a row is played.
 */
namespace Fairground.Grovil.Tests;

public sealed class FilmTests : Garden
{
    /// <summary>Ten plants pay ten gold a second.</summary>
    const int Hour = 3600, Earned = 10 * Hour;

    [Fact]
    public void Each_film_brings_what_its_button_promises() => new Films(Test, static () => new Grovil())
    {
        { "Market/market_button_toMarket", GoToMarket, static () => BehaviourBase.UI!.CurrentPage == Page.Harvest, static _ => true },
        { "Chain/chain_button_next", Open(Page.Chain), static () => Root.Chain.Counter, static steps => steps + 1 },
        { "BonusSun/bonusSun_button", Open(Page.BonusSun), static () => Records.Sun.Data!.IsRunning, static _ => true },
        { "BonusCloud/bonusCloud_button", Open(Page.BonusCloud), static () => Records.Rain.Data!.IsRunning, static _ => true },
        { "SiloCollect/siloCollect_double", ComeBack(Page.SiloCollect), static () => Root.Gold.Value, static gold => gold + 2 * Earned },
        {
            "IdleResult/idleResult_double", ComeBack(Page.IdleResult),
            static () => Math.Round(Root.CurrentTotalReadyIncome / Earned), static income => 2 * income
        },
    }.Check();

    static void Learn()
    {
        while (!Root.TutorialCompleted)
            Root.Tutorial.IncrementStep();
    }

    static Action Open(Page page) => () =>
    {
        Learn();
        StaticType.UI.Reaction(Message.RequestPage, page);
    };

    static void GoToMarket()
    {
        for (var bed = 0; bed < 6; bed++)
            Fill(bed);
        Root.AddGold(1.3e9);
        Open(Page.Market)();
    }

    /// <summary>
    /// The gardener has to be bought before leaving, or the bed would make a single payout in the
    /// whole hour. Ten plants also halve the interval to one second, so an hour brings 36000.
    /// </summary>
    Action ComeBack(Page page) => () =>
    {
        Fill(0, 10);
        Buy("pBonus.automation.0");
        StaticType.UI.Reaction(Message.SiloReceived);
        Leave(Hour);
        Test.Seconds(2);
        Open(page)();
    };
}
