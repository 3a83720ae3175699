namespace Fairground.Noxhall;

/// <summary>What is said while something can be done with a thing.</summary>
public sealed class InteractiveWithKey
{
    public string Key { get; set; } = "";

    public InteractiveSimpleBehaviour? Interactable { get; set; }
}

/// <summary>The hints of a thing.</summary>
public sealed class SimpleHintSystem : HintSystemBase
{
    public InteractiveWithKey? MainInteractable { get; set; }

    /// <summary>These come first, as long as they can be used.</summary>
    public List<InteractiveWithKey> Interactables { get; } = [];

    /// <summary>For when it isn't time for the main thing.</summary>
    public string InactiveKey { get; set; } = "";

    /// <summary>For when a friend is at the main thing, and there is no button.</summary>
    public string BusyKey { get; set; } = "";

    /// <summary>The player himself is at the main thing.</summary>
    bool isMine;

    public override void OnEnter(IPlayer player)
    {
        base.OnEnter(player);
        Run(ShowNextFrame());
    }

    protected override string ChooseKey(IPlayer actor)
    {
        foreach (var row in Interactables)
        {
            if (row.Interactable is { } thing && thing.Team == actor.Team && thing.GetAvailable())
                return row.Key;
        }
        if (MainInteractable?.Interactable is not { } main || main.Team != actor.Team)
            return "";
        if (main.Completed)
            return "";
        if (main.IsBeingUsed(null))
            return isMine ? "" : BusyKey;
        return main.Available ? MainInteractable.Key : InactiveKey;
    }

    protected override void OnStart()
    {
        MainInteractable?.Interactable?.OnComplete += Refresh;
        MainInteractable?.Interactable?.OnInteractable += OnInteractable;
        MainInteractable?.Interactable?.OnStartInteract += OnStartInteract;
        MainInteractable?.Interactable?.OnStopInteract += OnStopInteract;
        Interactables.ForEach(row => row.Interactable?.OnComplete += Refresh);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        MainInteractable?.Interactable?.OnComplete -= Refresh;
        MainInteractable?.Interactable?.OnInteractable -= OnInteractable;
        MainInteractable?.Interactable?.OnStartInteract -= OnStartInteract;
        MainInteractable?.Interactable?.OnStopInteract -= OnStopInteract;
        Interactables.ForEach(row => row.Interactable?.OnComplete -= Refresh);
    }

    // It may become its turn while he stands there.
    void OnInteractable(bool canBePressed)
    {
        if (canBePressed)
            Refresh();
    }

    // Whoever does it himself has understood.
    void OnStartInteract(IActor? actor)
    {
        isMine = actor is { IsMine: true };
        Hide();
        if (!isMine)
            Refresh();
    }

    void OnStopInteract(IActor? actor)
    {
        isMine = false;
        // What was said before may have been read, and won't be replaced.
        Hide();
        Refresh();
    }

    IEnumerator<Wait> ShowNextFrame()
    {
        yield return Wait.Frame;
        Refresh();
    }
}
