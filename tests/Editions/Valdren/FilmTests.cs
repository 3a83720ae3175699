/*
 * Checks what a watched advertisement brings and that the clicks which end it do no harm. Each row
 * of the table names a button, the way to reach it, a value to read and what that value must have
 * become; Films plays them all. Win and Fall are such ways, opening their pages directly without a
 * fought battle.
 */
namespace Fairground.Valdren.Tests;

public sealed class FilmTests : IDisposable
{
    const int Found = 20;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_film_brings_what_its_button_promises() => new Films(game, static () => new Valdren())
    {
        { "Inventory/Free", static () => Open(Page.Inventory), Gold, static gold => gold + 50 },
        { "Result/result_x4", Win, Gold, static gold => gold + 3 * Found },
        { "Continue/continue_ad", Fall, static () => BehaviourBase.UI!.CurrentPage == Page.GameMode, static _ => true },
    }.Check();

    [Fact]
    public void A_double_click_at_the_end_of_one_draws_no_hero()
    {
        game.Resize(1280, 720);
        game.Play(new Valdren());
        game.Seconds(3);
        CommonRecords.Gold.Data!.Set(300);
        Open(Page.Inventory);
        game.Seconds(1);
        game.Click("List/Free");
        game.Seconds(6);
        game.Click("Advertisement/Go on");
        game.Seconds(0.3);
        // In a wide window it lies right below the way on.
        foreach (var gold in new[] { 350, 100 })
        {
            // The first click comes 0.3 seconds after the film and must be ignored, which leaves
            // 300 + 50 = 350. The second, eight seconds later, is meant: the hero costs 250 and
            // 100 remain.
            game.Click("List/Random");
            game.Seconds(8);
            Assert.Equal(gold, Gold());
        }
    }

    static double Gold() => CommonRecords.Gold.Data!.Value;

    static void Open(Page page) => StaticType.UI.Reaction(Message.RequestPage, page);

    void Win()
    {
        game.Seconds(2);
        // The 20 coins are paid here already. The button for four times as much therefore adds
        // only three times 20.
        BehaviourBase.GameController!.AddCoins(Found, coinsInGame: false, withSound: false);
        Open(Page.Result);
    }

    void Fall()
    {
        game.Seconds(2);
        Open(Page.BattleContinue);
        game.Seconds(1);
    }
}
