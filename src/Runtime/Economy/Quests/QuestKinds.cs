namespace Fairground.Runtime;

/// <summary>Units of a kind, as quests count them.</summary>
public interface IOwnedUnits
{
    /// <summary>How many the player ever had.</summary>
    long OwnNumber { get; }

    long Level { get; }
}

/// <summary>Have so many units of a kind.</summary>
public sealed class ReferenceQuestUnit : ReferenceQuest
{
    Data? dataUnit;

    [Saved("unitId")]
    public string UnitId { get; set; } = "";

    public override string QuestType => "quest.unit";

    protected override object?[] NameValues => [CurrentGrade?.Amount, (DataUnit as IOwnedUnits)?.Level];

    Data? DataUnit => dataUnit ??= ReferenceType.Units.GetNamed<Data>(UnitId);

    public override void Init(IPayer payer)
    {
        Watch(DataUnit);
        Check();
        base.Init(payer);
    }

    public override void Check()
    {
        if (DataUnit is IOwnedUnits units)
            Data?.SetAmount(units.OwnNumber);
        base.Check();
    }
}

/// <summary>Watch so many advertisements. The quest adds up what comes in after it began.</summary>
public sealed class ReferenceQuestAds : ReferenceQuest
{
    DataResource? dataResource;

    public string ResourceId { get; set; } = "resources.ads";

    public override string QuestType => "quest.ads";

    public override bool Counts => true;

    protected override object?[] NameValues => [CurrentGrade?.Amount];

    DataResource? DataResource => dataResource ??= ReferenceType.Resources.GetNamed<DataResource>(ResourceId);

    public override void Init(IPayer payer)
    {
        Watch(DataResource);
        // What was watched before belongs to the round before.
        if (Renew())
            Data!.SetLastAmount(DataResource?.Value ?? 0);
        Check();
    }

    public override void Check()
    {
        // The film with which a round begins counts in it.
        Renew();
        if (DataResource is { } watched && Data is { } data)
        {
            var gained = watched.Value - data.LastAmount;
            data.SetLastAmount(watched.Value);
            data.IncrementAmount(gained);
        }
        base.Check();
    }
}

/// <summary>Bring a counter so far.</summary>
public sealed class ReferenceQuestLong : ReferenceQuest
{
    DataLong? dataLong;

    [Saved("longId")]
    public string LongId { get; set; } = "";

    public override string QuestType => "quest.long";

    protected override object?[] NameValues => [CurrentGrade?.Amount];

    DataLong? DataLong => dataLong ??= ReferenceType.Longs.GetNamed<DataLong>(LongId);

    public override void Init(IPayer payer)
    {
        Watch(DataLong);
        Check();
        base.Init(payer);
    }

    public override void Check()
    {
        if (DataLong is { } counter)
            Data?.SetAmount(counter.Value);
        base.Check();
    }
}

/// <summary>Reach a rank.</summary>
public sealed class ReferenceQuestRank : ReferenceQuest
{
    public override string QuestType => "quest.rank";

    protected override object?[] NameValues => [CurrentGrade?.Amount];

    public override void Init(IPayer payer)
    {
        Watch(CommonRecords.Experience.Data);
        Check();
        base.Init(payer);
    }

    // The rank system may hear of the same experience later than this.
    public override void Check()
    {
        if (CommonRecords.Experience.Data is { } experience && BehaviourBase.RankSystem?.GetRank(experience.Value) is { } rank)
            Data?.SetAmount(rank.Level);
        base.Check();
    }
}
