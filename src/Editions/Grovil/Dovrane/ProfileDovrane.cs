namespace Fairground.Dovrane;

/// <summary>What the player has here. It is kept under the garden's name: both faces of the game share their files' form.</summary>
public sealed class ProfileDovrane : GameProfile
{
    readonly DataDovrane dovrane = new();

    public ProfileDovrane() => Own("grovil", dovrane);

    public override T? GetDatas<T>(ReferenceType type) where T : class =>
        type == ReferenceType.Grovil ? dovrane as T : base.GetDatas<T>(type);
}

/// <summary>The root of what the player has: from here everything else is found.</summary>
public sealed class DataDovrane : DataCollection, ISubscriber
{
    DataTutorial? tutorial;
    DataPurchases? purchases;
    DataResources? resources;
    DataResource? gold;

    public override ReferenceType ReferenceType => ReferenceType.Dovrane;

    public string Description { get; set; } = "";

    /// <summary>There is none yet.</summary>
    public DataTutorial? Tutorial => tutorial ??= ReferenceType.Tutorials.GetDatas<DataTutorials>()?.Items.FirstOrDefault() as DataTutorial;

    public DataPurchases? Purchases => purchases ??= ReferenceType.Purchases.GetDatas<DataPurchases>();

    public DataResources? Resources => resources ??= ReferenceType.Resources.GetDatas<DataResources>();

    public DataResource? Gold => gold ??= CommonRecords.Gold.Data;

    public static IRankSystem? Ranks => BehaviourBase.RankSystem;

    public override void Init()
    {
        base.Init();
        StaticType.UI.AddSubscriber(this);
        StaticType.DailyBonus.AddSubscriber(this);
    }

    public override void Extract(Dictionary<string, object?>? data)
    {
        base.Extract(data);
        StaticType.RankSystem.AddSubscriber(this);
    }

    /// <summary>Nothing here changes with the news.</summary>
    public void Reaction(Message message, params object?[] parameters) { }
}
