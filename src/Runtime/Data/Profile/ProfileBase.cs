namespace Fairground.Runtime;

/// <summary>
/// All that the player has. Every game has these five tables; an edition's profile adds its own with
/// <see cref="Own"/>, in the order in which they load.
/// </summary>
public partial class ProfileBase : StaticBehaviour, IProfileCommon, IPayer
{
    readonly List<(string Key, DataCollection Table)> tables = [];

    public ProfileBase()
    {
        Own("resources", Resources);
        Own("strings", Strings);
        Own("purchases", Purchases);
        Own("bools", Bools);
        Own("longs", Longs);
    }

    /// <summary>The resource that holds when the player came first, in seconds since 1970.</summary>
    public ReferenceGetter RegistrationDate { get; set; } = new(ReferenceType.Resources, CommonRecords.RegistrationDate);

    /// <summary>Seconds between two looks for changes.</summary>
    public float AutoSaveInterval { get; set; } = 10;

    /// <summary>Seconds before loading begins, for what the first screen wants to show.</summary>
    public float PreLoadingInterval { get; set; }

    /// <summary>How much of the progress bar stands for loading; the rest is the first save.</summary>
    public float LoadingProgressDivider { get; set; } = 0.5f;

    /// <summary>Tables that the server gets no copy of.</summary>
    public List<string> IgnoreKeys { get; } =
        ["actions", "timeWarps", "roulettes", "features", "randomBonuses", "timeBonuses", "tops", "longs", "bools"];

    public DataResources Resources { get; } = new();

    public DataStrings Strings { get; } = new();

    public DataPurchases Purchases { get; } = new();

    public DataBools Bools { get; } = new();

    public DataLongs Longs { get; } = new();

    [NotAuthored]
    public virtual bool AllowSave { get; set; } = true;

    public override StaticType StaticType => StaticType.ProfileCommon;

    /// <summary>In the order of loading and saving.</summary>
    public virtual IEnumerable<DataCollection> Collections => tables.Select(own => own.Table);

    public virtual double LifeTime =>
        RegistrationDate.GetData<DataResource>() is { } date ? ExtensionsBase.CurrentTime - date.Value : 0;

    public virtual long GetDependence(ReferenceType dependenceReferenceType, string dependenceReferenceId) =>
        GetDatas<DataCollection>(dependenceReferenceType)?.GetItem<Data>(dependenceReferenceId)?.PriceDependenceValue ?? 0;

    /// <summary>Of two tables of one type the later.</summary>
    public virtual T? GetDatas<T>(ReferenceType type) where T : class
    {
        // Screens check prices in every frame: nothing is allocated here.
        for (var i = tables.Count - 1; i >= 0; i--)
        {
            if (tables[i].Table.ReferenceType == type)
                return tables[i].Table as T;
        }
        return null;
    }

    /// <summary>Makes a table part of the profile: its files, its server copy and its lookups.</summary>
    protected T Own<T>(string key, T table) where T : DataCollection
    {
        tables.Add((key, table));
        return table;
    }
}
