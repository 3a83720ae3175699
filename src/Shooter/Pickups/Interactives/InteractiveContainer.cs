/*
 * Keeps the things that can be used and the reactors that answer a use, and picks the thing at
 * hand for the chosen unit. OnUpdate takes the nearest thing from GetNear, and SetNewHighlighted
 * moves the highlight and announces the change when it differs from the current one. Uses travel
 * separately: UsedReactor sends out a reactor's id, and Reaction turns an incoming id back into a
 * reactor and calls its Use. A Choose message replaces the unit.
 */
using System.Numerics;

namespace Fairground.Shooter;

/// <inheritdoc cref="IInteractiveContainer"/>
public sealed class InteractiveContainer : StaticBehaviour, IInteractiveContainer
{
    readonly List<IInteractiveBehaviour> interactives = [];
    readonly Dictionary<int, IInteractiveReactor> reactors = [];

    Transform? controller;
    IInteractiveBehaviour? current;
    int lastInteractiveId = -1;

    /// <summary>How far somebody can reach.</summary>
    public float InteractiveDistance { get; set; } = 4;

    /// <summary>What is at hand stays so, wherever the unit goes.</summary>
    [NotAuthored]
    public bool LockCurrent { get; set; }

    /// <summary>What the player can use just now.</summary>
    public IInteractiveBehaviour? Current => current.Alive();

    public override StaticType StaticType => StaticType.InteractiveContainer;

    public void AddInteractive(IInteractiveBehaviour thing)
    {
        interactives.Add(thing);
        TellCount("Add", thing);
    }

    public void RemoveInteractive(IInteractiveBehaviour thing)
    {
        // Lets go of it first, so that its highlight goes out and listeners hear that nothing is
        // at hand.
        if (thing == current)
            SetNewHighlighted(null);
        interactives.Remove(thing);
        TellCount("Remove", thing);
    }

    public void AddReactor(IInteractiveReactor reactor)
    {
        // Ids count up from 0 in order of arrival and are not given again after a removal, so two
        // machines agree on them only if their reactors arrive in the same order.
        reactor.ID = ++lastInteractiveId;
        reactors.Add(reactor.ID, reactor);
    }

    public void RemoveReactor(IInteractiveReactor reactor) => reactors.Remove(reactor.ID);

    public void UsedReactor(int id, int playerId) => Event(Message.UsedReactor, id, playerId);

    /// <summary>The unit that would have to reach a thing.</summary>
    public void SetController(Transform? unit) => controller = unit ?? controller;

    /// <summary>Null when nothing is near enough.</summary>
    public IInteractiveBehaviour? GetNear(Vector3 point)
    {
        var (nearest, smallest) = (default(IInteractiveBehaviour), float.PositiveInfinity);
        foreach (var thing in interactives)
        {
            // With a reach of 4, things at 3, 2 and 5 give first 3, then 2, and 5 is passed over.
            // Exactly 4 still counts, and of two equally near the earlier in the list wins.
            var distance = Vector3.Distance(thing.Transform.Position, point);
            if (distance < smallest && distance <= InteractiveDistance)
                (nearest, smallest) = (thing, distance);
        }
        return nearest;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Choose)
            SetController(parameters.Get<Transform>());
        else if (message == Message.UsedReactor)
            reactors.GetValueOrDefault(parameters.Int()).Alive()?.Use(parameters.Get<int>(1));
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.Input);
        this.Hear(StaticType.GameManager);
        this.Hear(StaticType.Master);
        SetController(GameManager?.CurrentTransform);
        if (StaticType.Master.Instance() is ISubscriber master)
            AddSubscriber(master);
    }

    protected override void OnUpdate()
    {
        if (!LockCurrent && controller.Alive() is { } unit)
            SetNewHighlighted(GetNear(unit.Position));
    }

    void SetNewHighlighted(IInteractiveBehaviour? thing)
    {
        if (thing == current)
            return;
        Log.Info($"Set New: [{NameOf(thing).Color("green")}] was: [{NameOf(current).Color("yellow")}]", this);
        // The former thing may have been destroyed meanwhile, so it is asked for life before it is
        // touched.
        current.Alive()?.SetHighlighted(false);
        current = thing;
        current?.SetHighlighted(true);
        // Without a transform the message means that nothing is at hand.
        if (current is null)
            Event(Message.SetCurrentInteract);
        else
            Event(Message.SetCurrentInteract, current.Transform);
    }

    void TellCount(string change, IInteractiveBehaviour thing) =>
        Log.Info($"{change} interactive: [{NameOf(thing).Color("green")}] now: [{$"{interactives.Count}".Color("white")}]", this);

    static string NameOf(IInteractiveBehaviour? thing) => thing.Alive()?.Name ?? "NULL";
}
