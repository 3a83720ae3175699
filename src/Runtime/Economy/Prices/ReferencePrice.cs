namespace Fairground.Runtime;

/// <summary>
/// The base of all prices and rewards. What is charged decides itself what paying means for it, so one kind of price
/// works for currencies, units and bonuses alike.
/// </summary>
public abstract class ReferencePrice : ReferenceName, IPrice
{
    DataPermanentBonus? discount;

    string textRight = "";

    protected ReferencePrice() { }

    protected ReferencePrice(ReferenceGetter resource, double amount)
    {
        Resource = resource;
        Amount = amount;
    }

    public ReferenceGetter Resource { get; private set; } = new(ReferenceType.Resources, "");

    [Saved("amount")]
    public virtual double Amount { get; set; }

    /// <summary>What analysts count the expense under. Without it they don't hear of it.</summary>
    [Saved("category")]
    public string Category { get; set; } = "";

    /// <summary>The permanent bonus that makes it cheaper.</summary>
    public string DiscountId
    {
        get;
        set
        {
            field = value;
            discount = null;
        }
    } = "";

    /// <summary>Decimals that the amount keeps.</summary>
    public int Round { get; set; }

    public virtual int Level { get; set; }

    /// <summary>The word for its kind.</summary>
    public abstract string PriceType { get; }

    public override ReferenceType Type { get => ReferenceType.Prices; set { } }

    public virtual string ResourceId { get => Resource.ReferenceId; set => Resource = new(ResourceType, value); }

    public virtual ReferenceType ResourceType { get => Resource.ReferenceType; set => Resource = new(value, ResourceId); }

    public DataPermanentBonus? Discount =>
        DiscountId.Length == 0 ? null : discount ??= ReferenceType.PermatentBonuses.GetNamed<DataPermanentBonus>(DiscountId);

    public virtual ReferenceType GetResourceType(IPayer payer) => ResourceType;

    public virtual string GetResourceId(IPayer payer) => ResourceId;

    /// <summary>What the payer has of the resource.</summary>
    public virtual Data? GetData(IPayer payer)
    {
        var id = GetResourceId(payer);
        var data = payer.GetDatas<DataCollection>(GetResourceType(payer))?.GetItem<Data>(id);
        if (data is null)
            Log.Error($"Resource ID: {id} was not found!");
        return data;
    }

    public virtual double GetAmount(IPayer payer, long count = 1) =>
        (Amount * (1 - (Discount?.GetBonus(SettingName.Discount) ?? 0))).Round(Round);

    public virtual long GetMaximumCount(IPayer payer) => 0;

    public virtual bool Check(IPayer payer, long count = 1) => true;

    public virtual bool Pay(IPayer payer, Action<bool>? callback = null, long count = 1)
    {
        if (!Check(payer, count))
            return false;
        Analitycs(payer);
        Do(payer, callback, count);
        return true;
    }

    public virtual List<IPrice> PayResult(IPayer payer, Action<bool>? callback = null, long count = 1)
    {
        if (OtherPrice is { } other)
            return other.PayResult(payer, callback, count);
        return Pay(payer, callback, count) ? [Clone()] : [];
    }

    public virtual void Do(IPayer payer, Action<bool>? callback = null, long count = 1)
    {
        if (OtherPrice is { } other)
            other.PayResult(payer, callback, count);
        else
            GetData(payer)?.Pay(this, payer, count);
    }

    /// <summary>Takes back what it gave.</summary>
    public virtual void Return(IPayer payer) { }

    public abstract IPrice Clone();

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("icon", base.Icon)
        .With("resourceType", (long)ResourceType)
        .With("resourceId", ResourceId)
        .With("priceType", PriceType)
        .With("discountId", DiscountId);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        var type = (ReferenceType)data.Extract<long>("resourceType");
        Resource = new(type == ReferenceType.None ? ReferenceType.Resources : type, data.Extract<string>("resourceId") ?? "");
        DiscountId = data.Extract<string>("discountId") ?? "";
    }

    /// <summary>A price can name another one, which is then paid in its place.</summary>
    protected IPrice? OtherPrice => ResourceId.Length == 0 ? null : ResourceType.GetRef<IPrice>(ResourceId);

    // What analysts hear of expenses: only of the currencies that they follow, and only by category.

    public virtual void Analitycs(IPayer payer)
    {
        if (EventOf(ResourceId) is not { } name)
            return;
        if (Category.Length == 0)
        {
            Log.Error($"The price '{Id}' has no category, so nobody counts it: set one.");
            return;
        }
        BehaviourBase.Analytics?.SendEvent(name, new()
        {
            ["category"] = Category,
            ["item_id"] = Id,
            ["value"] = GetAmount(payer),
        });
    }

    static string? EventOf(string resourceId) =>
        resourceId == CommonRecords.Gold ? "soft_currency"
        : resourceId == CommonRecords.Gems ? "hard_currency"
        : resourceId == CommonRecords.Premium ? "upgrade_point_currency"
        : null;

    // What players see of a price. Where it has no looks of its own, it looks like its resource.

    public virtual string TextLeft { get; set; } = "";

    /// <summary>A key when it is written, the player's text when it is read.</summary>
    public virtual string TextRight { get => textRight.Translate(); set => textRight = value; }

    public virtual Color Color { get; set; } = Color.White;

    public virtual ReferenceName? ReferenceResource => ResourceId.Length == 0 ? null : Resource.GetRef<ReferenceName>();

    public override string Icon { get => base.Icon.Length > 0 ? base.Icon : ReferenceResource?.Icon ?? ""; set => base.Icon = value; }

    public override string GetIcon(params string[] additionals) =>
        base.Icon.Length > 0 ? base.GetIcon(additionals) : ReferenceResource?.GetIcon(additionals) ?? "";

    public override Picture? GetSprite(params string[] additionals) =>
        base.GetSprite(additionals) ?? ReferenceResource?.GetSprite(additionals);

    public override string GetString(params string[] parts) => ReferenceResource?.GetString(parts) ?? base.GetString(parts);

    public virtual string GetAmountString(IPayer payer) => GetAmount(payer).ToFormatNumber();
}
