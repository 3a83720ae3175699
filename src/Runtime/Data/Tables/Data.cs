namespace Fairground.Runtime;

/// <summary>
/// A runtime record: what the player has of the thing that a design record describes. Whoever changes it ends with
/// <see cref="Send"/>: that is how tables, files and screens hear of it.
/// </summary>
[Shared]
public abstract class Data
{
    /// <summary>Most records have no more: their dictionaries needn't grow.</summary>
    const int UsualKeys = 7;

    IReference? reference;
    ReferenceCollection? referenceCollection;
    DataCollection? dataCollection;
    Beyond? beyond;

    public Signal OnChangedItem { get; } = new();

    /// <summary>Its own within the table; several records can stand for one design record.</summary>
    public string Id { get; set; } = "";

    /// <summary>The id of the design record.</summary>
    public string ReferenceId { get; set; } = "";

    public ReferenceType Type { get; set; }

    /// <summary>Whether each change is logged.</summary>
    public bool DebugEnabled { get; set; }

    public string? ClearVersion { get; set; }

    /// <summary>What leaderboards go by.</summary>
    public virtual double Score { get; set; }

    public virtual double AmountValue { get => 0; set { } }

    public virtual string AmountString => AmountValue.ToString();

    /// <summary>The count that growing prices go by.</summary>
    public virtual long PriceDependenceValue => 0;

    public virtual ReferenceCollection? ReferenceCollection
    {
        get => referenceCollection ??= Type.GetRefs<ReferenceCollection>();
        set => referenceCollection = value;
    }

    public virtual DataCollection? DataCollection
    {
        get => dataCollection ??= Type.GetDatas<DataCollection>();
        set => dataCollection = value;
    }

    /// <summary>The design record; null once a new version of the game has no such thing any more.</summary>
    public virtual IReference? Reference => reference?.Id == ReferenceId ? reference : reference = FindReference();

    public virtual void Reset(IPayer payer) => Send();

    /// <summary>Takes a new state from the parameters of a message.</summary>
    public virtual void Set(params object?[] parameters) { }

    public virtual float GetBonus(SettingName setting) => 0;

    public virtual long GetMaximumCount(IPrice price, IPayer payer) => 0;

    /// <summary>Whether the player has as much of this as the price asks.</summary>
    public virtual bool CheckPay(IPrice price, IPayer payer, long count) => true;

    /// <summary>Takes what the price asks. It was checked before.</summary>
    public virtual bool Pay(IPrice price, IPayer payer, long count) => true;

    /// <summary>Gives what the price names.</summary>
    public virtual bool Reward(IPrice price, IPayer payer, long count) => true;

    public void Send()
    {
        OnChangedItem.Raise();
        if (DebugEnabled)
            Log.Info($"Data {Type} => {ReferenceId} is changed!".Color("green"));
    }

    [MustCallBase]
    public virtual Dictionary<string, object?> Serialize()
    {
        var data = new Dictionary<string, object?>(UsualKeys) { ["id"] = Id, ["refId"] = ReferenceId, ["type"] = (long)Type };
        SavedMembers.Write(this, data);
        beyond?.Restore(data);
        return data;
    }

    [MustCallBase]
    public virtual void Deserealize(Dictionary<string, object?>? data)
    {
        Id = data.Extract<string>("id") ?? "";
        ReferenceId = StoredReferenceId(data);
        Type = (ReferenceType)data.Extract<long>("type");
        if (data is not null)
            beyond = SavedMembers.Read(this, data);
    }

    public override string ToString() => $"{Type} {ReferenceId}";

    /// <summary>Older files have another name for it.</summary>
    internal static string StoredReferenceId(Dictionary<string, object?>? data) =>
        data.Extract<string>(data?.ContainsKey("refId") == false ? "referenceId" : "refId") ?? "";

    /// <summary>Makes this the player's first record of a thing.</summary>
    internal Data Begin(string id, IReference design)
    {
        Id = id;
        ReferenceId = design.Id;
        reference = design;
        SetDefaults();
        return this;
    }

    /// <summary>Takes over what the designers want new players to have.</summary>
    protected virtual void SetDefaults() { }

    IReference? FindReference()
    {
        if (ReferenceCollection is not { } table)
            Log.Error($"Reference collection '{Type}' was not found!");
        else if (table.ItemsDict.TryGetValue(ReferenceId, out var found))
            return found;
        else
            Log.Error($"{Type} with id '{ReferenceId}' was not found!");
        return null;
    }
}
