namespace Fairground.Grovil;

/// <summary>What the player can be asked to do, and how often at least and at most. All of it is counted in what never falls.</summary>
static class QuestTable
{
    /// <summary>These two ask for a part of what the player has ever earned.</summary>
    public const string Gold = "quests.gold";
    public const string Seeds = "quests.seeds";

    public static ReferenceQuestsGrovil Table => new()
    {
        [Gold] = Raise(GardenIcons.PathOf(Icons.Coin), Records.GoldTotal, 0, 0),
        [Seeds] = Raise(GardenIcons.PathOf(GardenIcons.Seed), Records.SeedsTotal, 0, 0),
        ["quests.goldSpend"] = Raise(GardenIcons.PathOf(Icons.Cart), Records.ShopGold, 3, 10),
        ["quests.cat"] = Raise(GardenIcons.PathOf(GardenIcons.Cat), Records.Cat, 3, 8),
        ["quests.doghouse"] = Raise($"{YardPictures.Elements}/doghouse", Records.Doghouse, 5, 15),
        ["quests.market"] = Raise($"{YardPictures.Elements}/Cart_Full", Records.Market, 1, 1),
        ["quests.rain"] = Raise($"{YardPictures.Elements}/cloud", Records.RainActivated, 1, 2),
        ["quests.sun"] = Raise($"{YardPictures.Elements}/sun", Records.SunActivated, 1, 1),
        ["quests.weather"] = Raise(GardenIcons.PathOf(GardenIcons.Rainbow), Records.WeatherActivated, 1, 2),
    };

    // What it pays is drawn when it begins.
    static ReferenceQuestResourceRandomized Raise(string icon, Record<DataResource> resource, long least, long most) => new()
    {
        Icon = icon,
        Resource = resource,
        MinValue = least,
        MaxValue = most,
        Grades = { new ReferenceQuestGrade { Rewards = { Gives.Gems(0), Gives.Experience(0) } } },
    };
}

public sealed class ReferenceQuestsGrovil : ReferenceResourceQuests<ReferenceQuestResourceRandomized>;
