using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>Lists of what the player can reach, for games that have it.</summary>
public static class ProgressCards
{
    /// <summary>The quests; the game has a template for their rows.</summary>
    public static SceneObject Quests()
    {
        var card = Listing("quests_title", out var rows);
        return new() { new WindowQuestsCommon { Pages = { Page.Quests }, Root = rows }, card };
    }

    /// <summary>What the levels of the player's account bring.</summary>
    public static SceneObject LevelRewards(Page page)
    {
        var card = Listing("level_rewards_title", out var rows);
        return new() { new WindowLevelReward { Pages = { page }, Root = rows }, card };
    }

    [Template("UI/Items/ItemType/ItemLevelReward")]
    static SceneObject LevelReward()
    {
        var reached = Picture(Icons.Check, 56).Named("Reached");
        var row = Slot(
            Picture(Icons.Star, 88),
            Caption("", 56).Left().As(out Label level),
            reached,
            Picture(null, 88).As(out Image icon),
            Caption("", 44).Right().Size(160, 60).Grows(0, 0).As(out Label amount));
        return row.With(new ItemLevelReward { Level = level, Reached = reached, Icon = icon, Amount = amount });
    }

    static SceneObject Listing(string title, out SceneObject rows)
    {
        var card = Card(880, 1300, Title(title), List().As(out ScrollView view), CloseButton());
        rows = view.Content!.Object;
        return card;
    }
}
