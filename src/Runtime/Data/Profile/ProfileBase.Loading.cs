namespace Fairground.Runtime;

// How the player's tables come to life, one in each frame, so that the loading screen can draw between them.
public partial class ProfileBase
{
    /// <summary>The file, its good copy, and none at all.</summary>
    const int MostSources = 3;

    bool isLoaded;

    /// <summary>Loads everything at once, without a loading screen.</summary>
    public virtual void Load()
    {
        foreach (var table in Collections)
            Load(table);
        Loaded();
    }

    /// <summary>Takes over a whole profile, as a server keeps it, into the tables that are there.</summary>
    public virtual void Deserealize(Dictionary<string, object?> data)
    {
        foreach (var (key, table) in tables)
            table.Load(key, data);
    }

    protected override void OnStart()
    {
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
        isLoaded = true;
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
            all[i].Save();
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

    // Some editions announce the profile themselves when they have taken one over.
    void Import(Dictionary<string, object?> whole)
    {
        isLoaded = false;
        Deserealize(whole);
        if (!isLoaded)
            Loaded();
    }

    static void Report(object progress) => StaticType.UI.Reaction(Message.LoadingProgress, progress);
}
