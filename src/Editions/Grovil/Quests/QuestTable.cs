namespace Fairground.Grovil;

/// <summary>What the player can be asked to do, and how often at least and at most. All of it is counted in what never falls.</summary>
static class QuestTable
{
    /// <summary>These two ask for a part of what the player has ever earned.</summary>
    public const string Gold = "quests.gold";
    public const string Seeds = "quests.seeds";

    public static ReferenceQuestsGrovil Table => new()
    {
        [Gold] = Raise(Records.GoldTotal, 0, 0),
        [Seeds] = Raise(Records.SeedsTotal, 0, 0),
        ["quests.goldSpend"] = Raise(Records.ShopGold, 3, 10),
        ["quests.cat"] = Raise(Records.Cat, 3, 8),
        ["quests.doghouse"] = Raise(Records.Doghouse, 5, 15),
        ["quests.market"] = Raise(Records.Market, 1, 1),
        ["quests.rain"] = Raise(Records.RainActivated, 1, 2),
        ["quests.sun"] = Raise(Records.SunActivated, 1, 1),
        ["quests.weather"] = Raise(Records.WeatherActivated, 1, 2),
    };

    // What it pays is drawn when it begins.
    static ReferenceQuestResourceRandomized Raise(Record<DataResource> resource, long least, long most) => new()
    {
        Resource = resource,
        MinValue = least,
        MaxValue = most,
        Grades = { new ReferenceQuestGrade { Rewards = { Gives.Gems(0), Gives.Experience(0) } } },
    };
}

public sealed class ReferenceQuestsGrovil() : ReferenceTable<ReferenceQuestResourceRandomized>(ReferenceType.Quests);
