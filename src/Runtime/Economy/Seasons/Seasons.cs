namespace Fairground.Runtime;

/// <summary>A season of the city: its own look, bought or earned.</summary>
public sealed class ReferenceSeason : Reference
{
    /// <summary>A quest that opens it.</summary>
    public RequirementQuestComplete Requirement { get; set; } = new();

    /// <summary>Its number in the gallery.</summary>
    [Saved("galleryId")]
    public long GalleryId { get; set; }

    /// <summary>Everybody has it, and begins with it.</summary>
    [Saved("isDefault")]
    public bool IsDefault { get; set; }

    /// <summary>The product that it comes with.</summary>
    [Saved("purchaseId")]
    public string PurchaseId { get; set; } = "";
}

public sealed class ReferenceSeasons() : ReferenceTable<ReferenceSeason>(ReferenceType.Seasons);

/// <inheritdoc cref="ReferenceSeason"/>
public sealed class DataSeason : Data
{
    DataPurchase? dataPurchase;

    /// <summary>The one that is played.</summary>
    [Saved("current")]
    public bool Current { get; private set; }

    [Saved("bought")]
    public bool Bought { get; private set; }

    public override ReferenceSeason? Reference => base.Reference as ReferenceSeason;

    public DataPurchase? DataPurchase => dataPurchase ??= Reference is { PurchaseId.Length: > 0 } season
        ? ReferenceType.Purchases.GetData<DataPurchase>(season.PurchaseId)
        : null;

    public bool Available(IPayer payer)
    {
        if (Reference is not { } season)
            return Bought;
        if (Bought || season.IsDefault || DataPurchase?.Count > 0)
            return true;
        // What is sold and has no quest can only be bought.
        return !(DataPurchase is not null && season.Requirement.Id.Length == 0) && season.Requirement.Check(payer);
    }

    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        Bought = true;
        Send();
        return true;
    }

    public void SetCurrent(bool value)
    {
        if (Current == value)
            return;
        Current = value;
        Send();
    }

    public string GetFullPrice()
    {
        if (DataPurchase is { } purchase)
            return purchase.FullPrice;
        Log.Error($"Failed to get price for {Id}");
        return "";
    }

    protected override void SetDefaults() => Current = Reference?.IsDefault ?? false;
}

public sealed class DataSeasons() : DataTable<DataSeason>(ReferenceType.Seasons)
{
    public DataSeason? Current
    {
        get => Seasons.FirstOrDefault(season => season.Current);
        set
        {
            foreach (var season in Seasons.ToList())
                season.SetCurrent(season == value);
        }
    }

    public DataSeason? Random => GetRandom([]);

    /// <summary>One that isn't in the scene yet; null when all of them are.</summary>
    public DataSeason? GetRandom(IReadOnlyCollection<DataSeason> inScene) => Seasons.Except(inScene).RandomElement();

    public DataSeason? GetById(long galleryId)
    {
        Log.Info($"In Items with length {Items.Count} get elem by id = {galleryId}");
        var season = Seasons.FirstOrDefault(season => season.Reference?.GalleryId == galleryId);
        if (season is not null)
            Log.Info($"Check id: {galleryId} galleryId: {galleryId}");
        return season;
    }

    /// <summary>Only one that the player has bought.</summary>
    public void TrySetCurrent(long galleryId)
    {
        if (GetById(galleryId) is { Bought: true } season)
            Current = season;
    }

    IEnumerable<DataSeason> Seasons => Items.OfType<DataSeason>();
}
