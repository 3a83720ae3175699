using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// The hands of a unit: they use one thing at a time. The player's own also know what lies within their reach, and have the
/// buttons of these things shown.
/// </summary>
public sealed class InteractiveActor : BehaviourBase, IActor
{
    readonly List<Neighbour> currentInteractives = [];
    IInteractive? usedObject;

    /// <summary>Where the unit meets things; when none is set, the nearest one from here on up.</summary>
    public CollidersProcessor? CollidersProcessor { get; set; }

    [NotAuthored]
    public bool IsMine { get; set; }

    [NotAuthored]
    public int Team { get; set; }

    public IInteractive? CurrentInteractive => usedObject.Alive();

    /// <summary>
    /// What he uses, as the keys of a small game must begin nothing else, or the nearest thing within reach that nobody else uses.
    /// What is done, or has to wait, comes after all others.
    /// </summary>
    public IInteractive? Near { get; private set; }

    public Action<IInteractive>? OnStartUse { get; set; }

    public Action? OnStopUse { get; set; }

    public Action<IInteractive>? OnCompleteInteractCallback { get; set; }

    public Action? OnSuddenDeath { get; set; }

    public Action<IMoveToCage>? OnMoveToCageStart { get; set; }

    public bool StartUse(IInteractive? thing, Clamper? multiplier)
    {
        thing ??= Near.Alive();
        if (!Enabled || thing is null)
            return false;
        if (thing == usedObject)
        {
            thing.RepeatInteract(this);
            return false;
        }
        StopUseCurrentObject();
        usedObject = thing;
        thing.OnComplete += OnCompleteInteract;
        thing.StartInteract(this, multiplier);
        OnStartUse?.Invoke(thing);
        return true;
    }

    public void StopUseCurrentObject()
    {
        if (usedObject is not { } thing)
            return;
        thing.OnComplete -= OnCompleteInteract;
        if (thing.IsAlive())
            thing.StopInteract(this);
        usedObject = null;
        OnStopUse?.Invoke();
    }

    public void RepeatedUseCurrentObject() => CurrentInteractive?.RepeatInteract(this);

    public void SetEnabled(bool enabled) => Enabled = enabled;

    protected override void OnStart()
    {
        CollidersProcessor ??= GetAbove<CollidersProcessor>();
        if (CollidersProcessor is null)
            return;
        Listen(CollidersProcessor.TriggerEntered, OnTriggerEnter);
        Listen(CollidersProcessor.TriggerLeft, OnTriggerExit);
    }

    protected override void OnEnable() => currentInteractives.ForEach(Offer);

    protected override void OnUpdate()
    {
        if (usedObject is not null && !usedObject.IsAlive())
            StopUseCurrentObject();
        Near = usedObject;
        var best = (IsIdle: true, Distance: float.MaxValue);
        for (var i = 0; i < currentInteractives.Count; i++)
        {
            var neighbour = currentInteractives[i];
            if (!neighbour.Thing.IsAlive())
            {
                currentInteractives.RemoveAt(i--);
                continue;
            }
            Offer(neighbour);
            var rank = (
                IsIdle: !neighbour.Thing.GetAvailable(),
                Distance: Vector3.DistanceSquared(neighbour.Thing.Transform.Position, Transform.Position));
            if (usedObject is null && neighbour.IsFree && rank.CompareTo(best) < 0)
                (Near, best) = (neighbour.Thing, rank);
        }
    }

    protected override void OnDisable()
    {
        StopUseCurrentObject();
        currentInteractives.ForEach(Offer);
    }

    void OnTriggerEnter(Collider other)
    {
        if (!IsMine || other.Object.Get<IInteractive>() is not { } thing || (thing.Team != -1 && thing.Team != Team))
            return;
        var neighbour = new Neighbour(thing);
        currentInteractives.Insert(0, neighbour);
        Offer(neighbour);
    }

    void OnTriggerExit(Collider other)
    {
        if (other.Object.Get<IInteractive>() is not { } thing)
            return;
        if (IsMine)
            Show(thing, false);
        if (thing == usedObject)
            StopUseCurrentObject();
        var index = currentInteractives.FindIndex(neighbour => neighbour.Thing == thing);
        if (index >= 0)
            currentInteractives.RemoveAt(index);
    }

    void OnCompleteInteract()
    {
        var thing = usedObject!;
        OnCompleteInteractCallback?.Invoke(thing);
        StopUseCurrentObject();
        // It has hidden its button. Where there will be more to do, the button must find back to who still stands there.
        if (!thing.Completed)
            currentInteractives.FindAll(neighbour => neighbour.Thing == thing).ForEach(neighbour => neighbour.IsOffered = false);
    }

    /// <summary>Shows the button of what is free, and hides it as long as somebody else is busy there.</summary>
    void Offer(Neighbour neighbour)
    {
        neighbour.IsFree = neighbour.Thing == usedObject || neighbour.Thing.GetAvailable(this);
        var isOffered = neighbour.IsFree && IsRunning;
        if (neighbour.IsOffered == isOffered)
            return;
        neighbour.IsOffered = isOffered;
        Show(neighbour.Thing, isOffered);
    }

    static void Show(IInteractive thing, bool isOffered)
    {
        thing.SetVisible(isOffered);
        thing.SetInteractable(isOffered);
    }

    /// <summary>Something within reach.</summary>
    sealed class Neighbour(IInteractive thing)
    {
        public IInteractive Thing => thing;

        public bool IsFree { get; set; }

        public bool IsOffered { get; set; }
    }
}
