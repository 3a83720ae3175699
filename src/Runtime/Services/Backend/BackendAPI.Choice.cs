namespace Fairground.Runtime;

// Whoever has played on two devices chooses himself which progress he keeps: nothing is overwritten unasked.
public sealed partial class BackendAPI
{
    const string AskedKey = "server.asked";

    /// <summary>Which game goes on. Whoever leaves before he has chosen is asked again at the next start.</summary>
    static bool IsAsking
    {
        get => Preferences.Get(AskedKey, 0) != 0;
        set
        {
            if (value != IsAsking)
                Preferences.Set(AskedKey, value ? 1 : 0);
        }
    }

    /// <summary>The resource that a summary names besides the level.</summary>
    public string HardCurrency { get; set; } = CommonRecords.Gems;

    /// <summary>More was earned in the copy that the server had when it was last asked.</summary>
    internal bool IsAhead => !ResetDataInBuild && ServerProgressComparerBase.Create(Game)?.Compare(profile) == true;

    /// <summary>Queues the page that shows both summaries. Its answer is ServerClick or LocalClick.</summary>
    public void Send(Dictionary<string, object?> onServer, Dictionary<string, object?> local) =>
        EventsQueue?.AddForHome(priority: 0, Page.ServerData, onServer, local);

    /// <summary>What tells two copies of one player apart at a glance.</summary>
    public Dictionary<string, object?> GetData(DataCollection? dataResources, DataCollection? dataStrings)
    {
        var experience = dataResources?.GetItem<DataResource>(CommonRecords.Experience)?.Value ?? 0;
        return new()
        {
            ["login"] = dataStrings?.GetItem<DataString>(CommonRecords.Login)?.Value ?? "",
            ["level"] = RankSystem?.GetRank(experience)?.Level ?? 0L,
            ["hard"] = dataResources?.GetItem<DataResource>(HardCurrency)?.Value ?? 0,
        };
    }

    /// <summary>Another page has taken the place of the question, and nobody has answered it.</summary>
    internal void AskAgain()
    {
        var isLeft = UI?.CurrentPage is not (Page.ServerData or Page.LoadingScreen) && EventsQueue?.Awaits(Page.ServerData) == false;
        // After a start the server's copy has to come first.
        if (isLeft && IsAsking && profile.Count > 0)
            OfferServer();
    }

    /// <param name="isOvertaken">Another device has gone on: its game isn't replaced unasked, even if it has earned no more.</param>
    void AskOrAttach(bool isOvertaken)
    {
        IsAsking = IsAhead || isOvertaken && !ResetDataInBuild && !LooksAlike;
        if (IsAsking)
            OfferServer();
        else
            Attach();
    }

    void OfferServer() => Send(There, Here);

    /// <summary>He couldn't tell the two copies apart.</summary>
    bool LooksAlike => There.SequenceEqual(Here);

    Dictionary<string, object?> There
    {
        get
        {
            var (resources, strings) = (new DataResources(), new DataStrings());
            resources.Load("resources", profile);
            strings.Load("strings", profile);
            return GetData(resources, strings);
        }
    }

    Dictionary<string, object?> Here =>
        GetData(ReferenceType.Resources.GetDatas<DataCollection>(), ReferenceType.Strings.GetDatas<DataCollection>());
}
