namespace Fairground.Runtime;

/// <summary>Lets several ad networks take turns, each for its quota. No game uses it yet.</summary>
public sealed class AdsContainer : StaticBehaviour, IADS
{
    int current;
    bool isReady;

    /// <summary>In the order of their turns.</summary>
    public List<AdsMediationSettings> Advertisements { get; } = [];

    public List<IdSetting> Ids { get; } = [];

    public override StaticType StaticType => StaticType.AdsManager;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Init();
    }

    /// <summary>Once: the profile tells again when a server's copy was taken over.</summary>
    public void Init()
    {
        if (isReady)
            return;
        isReady = true;
        foreach (var network in Advertisements)
        {
            network.Init();
            Listen(network.OnChangeOrder, Sort);
        }
        Sort();
    }

    public string GetId(string name, PlatformKind platform) => Ids.Find(id => id.Name == name)?.GetId(platform) ?? "";

    /// <summary>Each request reaches one network, also when none has anything to show: that one then says so.</summary>
    public void ShowAds(string placementId, Action<bool>? action)
    {
        if (Advertisements.Count == 0)
        {
            action?.Invoke(false);
            return;
        }
        if (!MoveOn(static network => network.Current > 0, static network => network.Current = network.Count))
            Log.Error("All ads counts is ZERO", this);
        if (!MoveOn(network => network.AdAvailable(placementId)))
            Log.Error("All ads is not AVAILABLE", this);
        var chosen = Advertisements[current];
        chosen.ShowAds(placementId, action);
        if (--chosen.Current > 0)
            return;
        chosen.Current = chosen.Count;
        Next();
    }

    public bool AdAvailable(string placementId)
    {
        if (MoveOn(network => network.AdAvailable(placementId)))
            return true;
        Log.Error("All ads is not AVAILABLE", this);
        return false;
    }

    public void StopAds(string placementId)
    {
        if (Advertisements.Count > 0)
            Advertisements[current].StopAds(placementId);
    }

    protected override void OnStart() => this.Hear(StaticType.ProfileCommon);

    // Those of the same order keep their places.
    void Sort()
    {
        var sorted = Advertisements.OrderBy(network => network.Order).ToList();
        Advertisements.Clear();
        Advertisements.AddRange(sorted);
    }

    /// <summary>Gives the turn to the next network that can have it; false, with the turn where it was, when none can.</summary>
    bool MoveOn(Predicate<AdsMediationSettings> canHaveIt, Action<AdsMediationSettings>? pass = null)
    {
        for (var i = 0; i < Advertisements.Count; i++)
        {
            var network = Advertisements[current];
            if (canHaveIt(network))
                return true;
            pass?.Invoke(network);
            Next();
        }
        return false;
    }

    void Next() => current = (current + 1) % Advertisements.Count;
}
