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
    int team = -1;

    public InteractiveWithKey? MainInteractable { get; set; }

    /// <summary>These come first, as long as they can be used.</summary>
    public List<InteractiveWithKey> Interactables { get; } = [];

    /// <summary>For when it isn't time for the main thing.</summary>
    public string InactiveKey { get; set; } = "";

    public override void OnEnter(IPlayer player)
    {
        team = player.Team;
        Activated = true;
        Run(ShowNextFrame());
    }

    protected override string ChooseKey()
    {
        foreach (var row in Interactables)
        {
            if (row.Interactable is { } thing && thing.Team == team && thing.GetAvailable())
                return row.Key;
        }
        if (MainInteractable?.Interactable is not { } main || main.Team != team)
            return "";
        // What is done, or keeps somebody else busy, has no button either.
        if (main.Completed || main.IsBeingUsed(null))
            return "";
        return main.Available ? MainInteractable.Key : InactiveKey;
    }

    protected override void OnStart()
    {
        MainInteractable?.Interactable?.OnComplete += Refresh;
        MainInteractable?.Interactable?.OnStartInteract += OnStartInteract;
        MainInteractable?.Interactable?.OnStopInteract += OnStopInteract;
        Interactables.ForEach(row => row.Interactable?.OnComplete += Refresh);
    }

    protected override void OnDestroy()
    {
        MainInteractable?.Interactable?.OnComplete -= Refresh;
        MainInteractable?.Interactable?.OnStartInteract -= OnStartInteract;
        MainInteractable?.Interactable?.OnStopInteract -= OnStopInteract;
        Interactables.ForEach(row => row.Interactable?.OnComplete -= Refresh);
    }

    // Whoever does it already has understood, and while another one does it there is nothing to press.
    void OnStartInteract(IActor? actor) => Hide();

    void OnStopInteract(IActor? actor) => Refresh();

    IEnumerator<Wait> ShowNextFrame()
    {
        yield return Wait.Frame;
        Refresh();
    }
}
