/*
 * Checks how rewards sent with Message.AnimateResources reach the player's balance and the counter
 * that shows it. Each test starts in a fresh gallery on its main page, sends rewards through Give,
 * lets game time pass, and compares the balance in the resource data with the text of the gems
 * counter. The two differ while rewards are on their way, so what is read before Give and how long
 * a test waits both matter.
 */
using Fairground.Gallery;

namespace Fairground.Runtime.Tests;

public sealed class FlyingTests : IDisposable
{
    readonly TestGame game = new();

    public FlyingTests()
    {
        GalleryGame.Enter(game);
        // Counter reads a label that the main page's Purse builds when it starts, so the page is
        // opened and given half a second first.
        StaticType.UI.Reaction(Message.RequestPage, Page.Main);
        game.Seconds(0.5);
    }

    public void Dispose() => game.Dispose();

    static double Gems => Balance("gems").Value;

    static double Gold => Balance("gold").Value;

    static DataResource Balance(string name) => ReferenceType.Resources.GetData<DataResource>($"resources.{name}")!;

    static void Give(params (double Amount, string Name)[] rewards)
    {
        var rank = new ReferenceRank();
        foreach (var (amount, name) in rewards)
            rank.Rewards.Add(Gives(amount, name));
        StaticType.UI.Reaction(Message.AnimateResources, rank);
    }

    string Counter => game.Find("ItemResource [resources.gems]").Get<ItemResource>()!.Value!.Text;

    [Fact]
    public void Rewards_are_the_players_at_once_and_counted_when_they_land()
    {
        // Read before Give, since the balances are expected to change within that very call.
        var (gems, gold, shown) = (Gems, Gold, Counter);
        // The third resource has no counter in the Purse; it has to leave a log line and must not
        // keep the other two from being paid.
        Give((5, "gems"), (7, "gold"), (9, "registrationDate"));
        Assert.Equal((gems + 5, gold + 7), (Gems, Gold));
        Assert.Contains(game.Lines, line => line.Text == "not found res resources.registrationDate");
        game.Seconds(1.5);
        Assert.NotNull(game.Find("resources.gems 11"));
        Assert.Equal(shown, Counter);
        game.Seconds(3);
        Assert.Equal($"{gems + 5}", Counter);
        game.Seconds(4);
        // Find throws when nothing matches, which shows here that the flying gold is gone after
        // 8.5 seconds.
        Assert.Throws<InvalidOperationException>(() => game.Find("resources.gold 11"));
    }

    [Fact]
    public void They_wait_until_their_counter_is_to_be_seen()
    {
        var shown = Counter;
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        Give((5, "gems"));
        // On the main page eight seconds are more than a flight takes: the test above sees the
        // counter changed after 4.5. Here the old text must still stand one second after the
        // return.
        game.Seconds(8);
        StaticType.UI.Reaction(Message.RequestPage, Page.Main);
        game.Seconds(1);
        Assert.Equal(shown, Counter);
        game.Seconds(5);
        Assert.Equal($"{Gems}", Counter);
    }

    [Theory]
    [InlineData("the counter", 0)]
    [InlineData("the counter", 1)]
    [InlineData("the counter", 2.2)]
    [InlineData("the panel", 0)]
    [InlineData("the panel", 2.2)]
    [InlineData("the game", 0)]
    public void What_is_on_its_way_is_paid_once_when_something_goes(string what, double after)
    {
        var gems = Gems;
        Give((5, "gems"), (3, "gems"));
        game.Seconds(after);
        if (what == "the counter")
            game.Find("ItemResource [resources.gems]").Destroy();
        else if (what == "the panel")
            game.Find("FlyingResources").Active = false;
        else
            game.Restart();
        if (what == "the game")
            GalleryGame.Enter(game);
        // Long enough for a late second payment to show: 5 + 3 must give exactly 8, neither lost
        // nor doubled, and after a restart the sum must have outlived the old game.
        game.Seconds(8);
        Assert.Equal(gems + 8, Gems);
        if (what == "the panel")
            Assert.Equal($"{Gems}", Counter);
    }
}
