namespace Fairground.Runtime;

/// <summary>
/// All that the player has. Every game has these five tables; an edition's profile adds its own with
/// <see cref="Own"/>, in the order in which they load.
/// </summary>
public class ProfileBase : StaticBehaviour, IProfileCommon, IPayer
{
    /// <summary>The file, that of the save before, and none at all.</summary>
    const int MostSources = 3;

    readonly List<(string Key, DataCollection Table)> tables = [];
    bool isUrgent;

    public ProfileBase()
    {
        Own("resources", Resources);
        Own("strings", Strings);
        Own("purchases", Purchases);
        Own("bools", Bools);
        Own("longs", Longs);
    }

    /// <summary>The resource that holds when the player came first, in seconds since 1970.</summary>
    public ReferenceGetter RegistrationDate { get; set; } = CommonRecords.RegistrationDate;

    /// <summary>Seconds between two looks for changes.</summary>
    public float AutoSaveInterval { get; set; } = 10;

    /// <summary>Seconds before loading begins, for what the first screen wants to show.</summary>
    public float PreLoadingInterval { get; set; }

    /// <summary>How much of the progress bar stands for loading; the rest is the first save.</summary>
    public float LoadingProgressDivider { get; set; } = 0.5f;

    /// <summary>Tables that the server gets no copy of, unless the game has a sender for them.</summary>
    public List<string> IgnoreKeys { get; } =
        ["actions", "timeWarps", "roulettes", "features", "randomBonuses", "timeBonuses", "longs", "bools"];

    public DataResources Resources { get; } = new();

    public DataStrings Strings { get; } = new();

    public DataPurchases Purchases { get; } = new();

    public DataBools Bools { get; } = new();

    public DataLongs Longs { get; } = new();

    public bool IsLoaded { get; private set; }

    /// <summary>What has changed before a match is kept, however that ends.</summary>
    [NotAuthored]
    public virtual bool AllowSave
    {
        get;
        set
        {
            if (field && !value)
                SaveChanges();
            field = value;
        }
    } = true;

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

    // How the player's tables come to life, one in each frame, so that the loading screen can draw between them.

    /// <summary>Loads everything at once, without a loading screen.</summary>
    public virtual void Load()
    {
        foreach (var table in Collections)
            Load(table);
        Loaded();
    }

    /// <summary>Takes over a whole profile, as a server keeps it, into the tables that are there.</summary>
    [MustCallBase]
    public virtual void Deserealize(Dictionary<string, object?> data)
    {
        foreach (var (key, table) in tables)
            TakeOver(table, key, data);
    }

    // What one table can't bear costs no other its part. It goes on with what the player has, and with what everybody has.
    void TakeOver(DataCollection table, string key, Dictionary<string, object?> whole)
    {
        try
        {
            table.Load(key, whole);
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
            table.Load(null);
        }
    }

    protected override void OnStart()
    {
        // Until the files themselves end: some services still change something in their goodbye.
        StaticType.Files.AddSubscriber(this);
        if (UI is ISubscriber hub)
            AddSubscriber(hub);
        Report(0);
        Run(StartUp());
    }

    /// <summary>The moment that everybody waits for. It comes again when a copy from the server is taken over.</summary>
    protected virtual void Loaded() => TellLoaded();

    protected void TellLoaded(params object?[] parameters)
    {
        IsLoaded = true;
        Event(Message.ProfileLoaded, parameters);
        if (RegistrationDate.Data is { AmountValue: 0 } date)
            date.Set([ExtensionsBase.CurrentTime]);
    }

    protected virtual IEnumerator<Wait> LoadingRoutine()
    {
        Report(0);
        var all = Collections.ToList();
        for (var i = 0; i < all.Count; i++)
        {
            Load(all[i]);
            Report(LoadingProgressDivider * (i + 1) / all.Count);
            yield return Wait.FrameEnd;
        }
        for (var i = 0; i < all.Count; i++)
        {
            Write(all[i]);
            Report(LoadingProgressDivider + (i + 1f) / all.Count * (1 - LoadingProgressDivider));
            yield return Wait.FrameEnd;
        }
        Report(1f);
        yield return Wait.FrameEnd;
        Loaded();
    }

    // However well a file reads, what its table can't bear is damaged. The player must get past the loading screen.
    void Load(DataCollection table)
    {
        for (var source = 0; source < MostSources; source++)
        {
            try
            {
                table.Load();
                return;
            }
            catch (Exception e)
            {
                Log.Exception(e, this);
                Files?.SetAside(table.ReferenceType, e.Message);
            }
        }
    }

    IEnumerator<Wait> StartUp()
    {
        yield return Wait.FrameEnd;
        if (FileToImport() is { } whole)
        {
            Import(whole);
        }
        else
        {
            yield return Wait.Seconds(PreLoadingInterval);
            yield return Run(LoadingRoutine());
        }
        BeginSaving();
    }

    // An older version kept everything in one file. It counts until there is a newer one.
    static Dictionary<string, object?>? FileToImport() =>
        Files is { } files && files.Exists(FileType.Profile) && !files.Exists(ReferenceType.Resources)
            ? files.GetFromFile(FileType.Profile)
            : null;

    // Games announce the profile themselves when they have taken one over.
    void Import(Dictionary<string, object?> whole)
    {
        IsLoaded = false;
        Deserealize(whole);
        if (!IsLoaded)
            Loaded();
    }

    static void Report(object progress) => StaticType.UI.Reaction(Message.LoadingProgress, progress);

    // When the player's tables are written. Each remembers itself whether it has changed.

    /// <summary>With the next autosave all tables are written, also those that haven't changed.</summary>
    public void Save()
    {
        foreach (var table in Collections)
            table.Changed = true;
    }

    /// <summary>
    /// Writes all changes with this frame, allowed or not. Not inside the call: it often comes from the midst of a
    /// purchase, and half a purchase must never reach a file.
    /// </summary>
    public virtual void SaveImmediate() => isUrgent = true;

    [MustCallBase]
    public virtual Dictionary<string, object?> Serialize()
    {
        var whole = new Dictionary<string, object?>();
        foreach (var (key, table) in tables)
        {
            // Without its design table a table looks empty, and a server would take that for the truth.
            if (table.Reference is not null)
                whole[key] = table.Serialize();
        }
        return whole;
    }

    public virtual string GetJSON() => JsonHelper.ToJSON(Serialize());

    public virtual Dictionary<string, string> GetJSONValues() => Serialize()
        .Where(entry => !IgnoreKeys.Contains(entry.Key) && entry.Value is Dictionary<string, object?>)
        .ToDictionary(entry => entry.Key, entry => JsonHelper.ToJSON((Dictionary<string, object?>)entry.Value!));

    [MustCallBase]
    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // The last moment in which something can be written.
        if (message == Message.DestroyStatic && parameters.Get<StaticType>() == StaticType.Files)
            SaveChanges(isLast: true);
    }

    protected override void OnLateUpdate()
    {
        if (isUrgent)
            SaveChanges();
    }

    protected override void OnDestroy() => SaveChanges(isLast: true);

    void BeginSaving()
    {
        Listen(GetDatas<DataCollection>(ReferenceType.Purchases)!.OnChangedCollection, SaveImmediate);
        Listen(Game.FocusChanged, isFocused => SaveChanges());
        Listen(Game.Rested, () => SaveChanges(isLast: true));
        Run(AutoSave());
    }

    IEnumerator<Wait> AutoSave()
    {
        while (true)
        {
            // Of real time: a game that is slowed down or paused is no less worth keeping.
            yield return Wait.RealSeconds(AutoSaveInterval);
            SaveChanges();
        }
    }

    // Before the tables are loaded they know less than their files. Who closes the game in a match keeps what he has and how
    // he has set it.
    void SaveChanges(bool isLast = false)
    {
        if (!IsLoaded || !(AllowSave || isUrgent || isLast))
            return;
        isUrgent = false;
        foreach (var table in Collections)
            Write(table);
    }

    // One table that fails costs no other its file, and is tried again the next time.
    void Write(DataCollection table)
    {
        try
        {
            table.Save();
        }
        catch (Exception e)
        {
            Log.Exception(e, this);
        }
    }
}
