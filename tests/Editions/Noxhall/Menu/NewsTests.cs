/*
 * Checks that the lobby's button to the news stays hidden until a social network has an address
 * and is to be drawn, and that only the first of two visits pays.
 */
namespace Fairground.Noxhall.Tests;

public sealed class NewsTests : IDisposable
{
    readonly TestGame game = new(1920, 1080);

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_way_to_the_news_is_there_once_somebody_writes_it_and_the_first_visit_pays()
    {
        game.Play(new Noxhall());
        game.Seconds(3);
        var button = Scenes.First<PanelBaseNoxhall>()!.SocialButton;
        Assert.False(button.Object.Active);
        var farm = ReferenceType.SocialNetworks.GetRef<ReferenceSocialNetwork>(SocialTable.Farm)!;
        (farm.Draw, farm.URL) = (true, "https://example.org/farm");
        // Asking for the page again makes the lobby look at the changed reference.
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Seconds(1);
        var gems = CommonRecords.HardCurrency.Data!.Value;
        for (var visit = 0; visit < 2; visit++)
        {
            game.Click("News");
            game.Seconds(1);
            game.Click("ItemSocialNetwork");
            game.Seconds(1);
            // The same sum is expected in both rounds: five gems after the first visit, none added
            // by the second.
            Assert.Equal(gems + 5, CommonRecords.HardCurrency.Data.Value);
            game.Press(Key.Escape);
            game.Seconds(1);
        }
    }
}
