namespace Fairground.Rookmere;

/// <summary>What the game counts and remembers, by the ids under which it is saved.</summary>
static class Records
{
    public static readonly Table<DataUnitsPellix> Skins = new(ReferenceType.Units);
    public static readonly Table<DataEffectsPellix> Effects = new(ReferenceType.Effects);
    public static readonly Table<DataGameEvents> Events = new(ReferenceType.GameEvents);
    public static readonly Table<DataQuests> Quests = new(ReferenceType.Quests);
    public static readonly Table<DataSeasons> Seasons = new(ReferenceType.Seasons);
    public static readonly Table<DataTops> Tops = new(ReferenceType.Tops);

    // The player's group.

    /// <summary>Who stands behind the leader.</summary>
    public static readonly Record<DataLong> Peoples = new(ReferenceType.Longs, "longs.peoples");

    /// <summary>Further ones, for the next match only.</summary>
    public static readonly Record<DataLong> PeoplesBonus = new(ReferenceType.Longs, "longs.peoples.bonus");

    /// <summary>The largest group so far.</summary>
    public static readonly Record<DataLong> PeoplesMax = new(ReferenceType.Longs, "longs.peoples.max");

    // What he has done in all matches, in the present one, and for the leaderboards.

    public static readonly Record<DataLong> Kills = new(ReferenceType.Longs, "longs.kills");
    public static readonly Record<DataLong> KillsSession = new(ReferenceType.Longs, "longs.kills.session");
    public static readonly Record<DataLong> KillsTournament = new(ReferenceType.Longs, "longs.kills.tournament");
    public static readonly Record<DataLong> Recruits = new(ReferenceType.Longs, "longs.recruits");
    public static readonly Record<DataLong> RecruitsSession = new(ReferenceType.Longs, "longs.recruits.session");
    public static readonly Record<DataLong> RecruitsTournament = new(ReferenceType.Longs, "longs.recruits.tournament");
    public static readonly Record<DataLong> Steals = new(ReferenceType.Longs, "longs.steals");
    public static readonly Record<DataLong> StealsSession = new(ReferenceType.Longs, "longs.steals.session");
    public static readonly Record<DataLong> Wins = new(ReferenceType.Longs, "longs.wins");
    public static readonly Record<DataLong> WinsDaily = new(ReferenceType.Longs, "longs.wins.daily");
    public static readonly Record<DataLong> WinsTournament = new(ReferenceType.Longs, "longs.wins.tournament");

    /// <summary>Wins in a row.</summary>
    public static readonly Record<DataLong> WinsContinuous = new(ReferenceType.Longs, "longs.wins.continuous");

    /// <summary>Matches, to the end or not.</summary>
    public static readonly Record<DataLong> Battles = new(ReferenceType.Longs, "longs.battles");

    /// <summary>Matches since he last left one.</summary>
    public static readonly Record<DataLong> BattlesContinuous = new(ReferenceType.Longs, "longs.battles.continuous");

    public static readonly Record<DataLong> Bonuses = new(ReferenceType.Longs, "longs.bonuses.all");
    public static readonly Record<DataLong> Statuettes = new(ReferenceType.Longs, "longs.statuette.all");
    public static readonly Record<DataLong> Cars = new(ReferenceType.Longs, "longs.crash.cars");

    /// <summary>Matches on the day of the present event.</summary>
    public static readonly Record<DataLong> EventScore = new(ReferenceType.Longs, "longs.events.score");

    /// <summary>The day of the year of the last match.</summary>
    public static readonly Record<DataLong> LastPlayDay = new(ReferenceType.Longs, "longs.lastPlayDay");

    /// <summary>What this machine can bear, from 0 to 1.</summary>
    public static readonly Record<DataResource> Performance = new(ReferenceType.Resources, "resources.perfomance");

    // What comes by the day.

    public static readonly Record<DataRewardCounter> Daily = new(ReferenceType.RewardsCounter, "rewards.counter.daily");
    public static readonly Record<DataLong> DailyCount = new(ReferenceType.Longs, "longs.daily");
    public static readonly Record<DataLong> Months = new(ReferenceType.Longs, "longs.months");

    /// <summary>The day on which a touch breaks everything.</summary>
    public static readonly Record<DataGameEvent> DayOfForce = new(ReferenceType.GameEvents, "events.dayOfForce");

    /// <summary>Everybody runs faster.</summary>
    public static readonly Record<DataGameEvent> DayOfSpeed = new(ReferenceType.GameEvents, "events.dayOfSpeed");

    // What is sold.

    public static readonly Record<DataPurchase> RemoveAds = new(ReferenceType.Purchases, "rookmere.removeads");

    /// <summary>For a while only. It removes ads as well.</summary>
    public static readonly Record<DataPurchase> Vip = new(ReferenceType.Purchases, "rookmere.vip");

    public static readonly Record<DataBool> Vibration = new(ReferenceType.Bools, "bools.settings.vibration");

    /// <summary>He was on our page in a social network.</summary>
    public static readonly Record<DataBool> SocialOpened = new(ReferenceType.Bools, "bools.instagramOpen");

    /// <summary>Newcomers learn to play before they are given anything.</summary>
    public static readonly Record<DataFeatureLong> Gifts = new(ReferenceType.Features, "features.gifts");

    public static readonly Record<DataFeatureLong> Social = new(ReferenceType.Features, "features.social");

    // The moments in which timers began.

    public static readonly Record<DataResource> VipTimer = new(ReferenceType.Resources, "resources.timeVip");
    public static readonly Record<DataResource> ChestTimer = new(ReferenceType.Resources, "resources.timeChest");
    public static readonly Record<DataResource> RateUsTimer = new(ReferenceType.Resources, "resources.timeRateUs");

    /// <summary>What the places of a match earn.</summary>
    public const string SessionPlaces = "rewards.place.session";

    /// <summary>What a match earns.</summary>
    public const string MatchReward = "rewards.result";

    /// <summary>Two friends come along to the first match.</summary>
    const long FirstPeoples = 2;

    /// <summary>More would find no room beside him.</summary>
    const long MostPeoples = 10;

    public static IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceResources
        {
            [CommonRecords.Money] = new() { Icon = "UI/Icons/coin" },
            [CommonRecords.Experience] = new() { Icon = "UI/Icons/star", IsVisible = false },
            [Performance] = new() { DefaultValue = 1, IsVisible = false },
            [VipTimer] = new() { IsVisible = false },
            [ChestTimer] = new() { IsVisible = false },
            [RateUsTimer] = new() { IsVisible = false },
        },
        new ReferenceStrings
        {
            [CommonRecords.Login] = new() { DefaultValue = "Player" },
            [CommonRecords.PlayerId] = new(),
        },
        new ReferenceBools
        {
            [Vibration] = new() { DefaultValue = true },
            [SocialOpened] = new(),
        },
        new ReferenceLongs
        {
            [CommonRecords.Sessions] = new(),
            [Peoples] = new() { DefaultValue = FirstPeoples, MaxValue = MostPeoples },
            [PeoplesBonus] = new() { MaxValue = MostPeoples },
            [PeoplesMax] = new(),
            [Kills] = new(),
            [KillsSession] = new(),
            [KillsTournament] = new(),
            [Recruits] = new(),
            [RecruitsSession] = new(),
            [RecruitsTournament] = new(),
            [Steals] = new(),
            [StealsSession] = new(),
            [Wins] = new(),
            [WinsDaily] = new(),
            [WinsTournament] = new(),
            [WinsContinuous] = new(),
            [Battles] = new(),
            [BattlesContinuous] = new(),
            [Bonuses] = new(),
            [Statuettes] = new(),
            [Cars] = new(),
            [EventScore] = new(),
            [LastPlayDay] = new(),
            [DailyCount] = new(),
            [CommonRecords.DailyDay] = new(),
            [CommonRecords.BreaksBeforeAds] = new() { DefaultValue = 3 },
            [CommonRecords.BreaksPerAd] = new() { DefaultValue = 3 },
            [CommonRecords.Breaks] = new(),
            [CommonRecords.NoAdsDay] = new(),
            [CommonRecords.Banner] = new(),
            [Months] = new(),
        },
    ];
}
