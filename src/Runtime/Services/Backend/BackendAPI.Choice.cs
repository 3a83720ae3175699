namespace Fairground.Runtime;

// Whoever has played on two devices chooses himself which progress he keeps: nothing is overwritten unasked.
public sealed partial class BackendAPI
{
    bool isAsking;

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
        if (isAsking && UI?.CurrentPage != Page.ServerData && EventsQueue?.Awaits(Page.ServerData) == false)
            OfferServer();
    }

    void OfferServer()
    {
        isAsking = true;
        Send(There, Here);
    }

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
