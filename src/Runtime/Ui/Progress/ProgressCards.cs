using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>Lists of what the player can reach, for games that have it.</summary>
public static class ProgressCards
{
    /// <summary>The quests; the game has a template for their rows.</summary>
    public static SceneObject Quests() => new()
    {
        new WindowQuestsCommon { Pages = { Page.Quests } },
        Listing("quests_title", List().Shows(ReferenceType.Quests, UIItemType.ItemQuest)),
    };

    /// <summary>What the levels of the player's account bring.</summary>
    public static SceneObject LevelRewards(Page page) => new()
    {
        new WindowLevelReward { Pages = { page } },
        Listing("level_rewards_title", List().Shows(ReferenceType.Ranks, UIItemType.ItemLevelReward, CollectionType.Refs)),
    };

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

    static SceneObject Listing(string title, SceneObject rows) => Card(880, 1300, Title(title), rows, CloseButton());
}
