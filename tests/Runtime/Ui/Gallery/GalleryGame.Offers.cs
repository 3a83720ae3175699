/*
 * Supplies the gallery with offers, news, gifts and the question before leaving a battle. Offers
 * holds the menu entries: most just request a page, while "Announcement" opens a page beneath it
 * and "Daily gifts" sets a counter first. The template methods build windows from shared cards,
 * and a window's page has to match the one its entry requests. Days and Ranks are tables that
 * GalleryGame.Tables takes in.
 */
using Fairground.Runtime;
using static Fairground.Engine.Widgets;

namespace Fairground.Gallery;

public sealed partial class GalleryGame
{
    /// <summary>
    /// Serves both as the key of the row in GalleryGame.Tables and as the purchase that VipOffer
    /// sells, so the card finds its price.
    /// </summary>
    public const string Vip = "purchases.vip";

    /// <summary>
    /// One of the two states that Page.ServerData is given, this one first. The name holds a tag
    /// that is not closed, so a window that took names for markup would show it. Level is a long
    /// and hard a double, types that a reader may cast to.
    /// </summary>
    static readonly Dictionary<string, object?> elsewhere =
        new() { ["login"] = "Captain <b>Nemo", ["level"] = 14L, ["hard"] = 250d };

    static readonly Dictionary<string, object?> here =
        new() { ["login"] = "Player_1861959600", ["level"] = 2L, ["hard"] = 15d };

    static IEnumerable<Exhibit> Offers =>
    [
        new(Page.VIP),
        new(Page.Event) { Name = "Social" },
        new(Page.UpdateInfo, "label_version_caption", "label_version_text"),
        new(Page.ServerData, elsewhere, here),
        new("Exit", () => StaticType.UI.Reaction(Message.ApplyExitWindow, "Leave the battle?", Page.Base)),
        new("Announcement", () =>
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
            StaticType.UI.Reaction(Message.Annoncement, "Here they come!");
        }),
        new(Page.Career) { Name = "Level rewards" },
        new("Daily gifts", () =>
        {
            // Set at each opening and before the request, so the window starts from the same count
            // however often it is visited. Days names this id as its counter.
            Count("longs.daily").Set(2);
            StaticType.UI.Reaction(Message.RequestPage, Page.DailyBonus);
        }),
    ];

    [Template("UI/Parts/Common/VIP")]
    static SceneObject VipOffer() =>
        OfferCards.Vip(Vip, "Captain's chest", "Everything that a captain needs, at half the price.",
            Slot(Picture(Icons.Coin), Caption("5000")), Slot(Picture(Icons.Gem), Caption("300")));

    [Template("UI/Parts/Common/Social")]
    static SceneObject Social()
    {
        var social = OfferCards.Social(Gives(500));
        // Its usual page is that of the languages too: a game has one of the two.
        social.Get<WindowInstagram>()!.Pages[0] = Page.Event;
        return social;
    }

    [Template("UI/Parts/Common/Exit")]
    static SceneObject Exit() => BattleCards.Exit();

    [Template("UI/Parts/Common/Announcement")]
    static SceneObject Announcement() => BattleCards.Announcement();

    [Template("UI/Parts/Common/LevelRewards")]
    static SceneObject LevelRewards() => ProgressCards.LevelRewards(Page.Career);

    /// <summary>
    /// Seven gifts, from 25 up to 5000. Both ids must have a row in the ReferenceLongs of
    /// GalleryGame.Tables.
    /// </summary>
    static ReferenceRewardsCounter Days => new()
    {
        ["rewards.daily"] = new()
        {
            DataCounterId = "longs.daily",
            DataDayId = "longs.daily.days",
            Rewards = { Gives(25), Gives(50), Gives(75), Gives(100), Gives(150), Gives(250), Gives(5000) },
        },
    };

    /// <summary>
    /// Needs a running gallery and an id from its ReferenceLongs, as the result is taken to be
    /// there.
    /// </summary>
    static DataLong Count(string id) => ReferenceType.Longs.GetData<DataLong>(id)!;

    static ReferenceRanks Ranks
    {
        get
        {
            var ranks = new ReferenceRanks();
            // Cost and reward grow evenly: the first rank costs 100 and gives 250, the twelfth
            // costs 1200 and gives 3000.
            for (var i = 1; i <= 12; i++)
                ranks.Add(new ReferenceRank { Id = $"ranks.{i}", Cost = i * 100, Rewards = { Gives(i * 250) } });
            return ranks;
        }
    }
}
