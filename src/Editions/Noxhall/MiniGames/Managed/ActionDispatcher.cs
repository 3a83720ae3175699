/*
 * Links things that are used with the small games that decide their outcome. Things register here,
 * and their OnStart and OnProgress signals then drive everything. A start opens a page for the
 * player's own actor and calls Simulate for another one; progress completes objectives and sets
 * the chance of dependent things. The ManagedAction of the same type holds the rules for both, so
 * Actions has to be filled before things register. Loading the hangar level clears the
 * registrations.
 */
namespace Fairground.Noxhall;

/// <summary>
/// Opens the small game that belongs to a use, or lets a bot play it by dice, and watches what comes of it: objectives are
/// completed, and other things get a better chance.
/// </summary>
public sealed class ActionDispatcher : StaticBehaviour, IActionDispatcher
{
    readonly Dictionary<ActionType, List<IManagedActionObject>> managedObjects = [];
    /// <summary>
    /// One thing for each kind: TryAdd keeps the first, and later ones are only logged.
    /// </summary>
    readonly Dictionary<ActionType, IManagedDependentActionObject> dependentObjects = [];

    /// <summary>The kinds of uses that a thing's chance depends on.</summary>
    readonly Dictionary<ActionType, HashSet<ActionType>> dependences = [];

    public bool DebugEnabled { get; set; }

    /// <summary>Of two for one kind the first counts.</summary>
    public List<ManagedAction> Actions { get; init; } = [];

    public override StaticType StaticType => StaticType.ActionDispatcher;

    /// <summary>
    /// Null when no action has this type; callers have to expect that.
    /// </summary>
    public ManagedAction? GetActionByType(ActionType type) => Actions.Find(action => action.Type == type);

    public void AddManagedObject(IManagedActionObject thing)
    {
        if (thing.Type == ActionType.None)
        {
            Log.Error("AddManagedObject with type NONE", this);
            return;
        }
        if (!managedObjects.TryGetValue(thing.Type, out var known))
            managedObjects.Add(thing.Type, known = []);
        Debug(known.Contains(thing) ? $"AddManagedObject already exists {thing.Type}" : $"AddManagedObject {thing.Type}");
        if (known.Contains(thing))
            return;
        known.Add(thing);
        // Notes which kinds feed each chance, for the division in OnObjectProgress. It is a set,
        // so three things of one kind still count as one. An action added to the list later isn't
        // noted here.
        foreach (var affected in GetActionByType(thing.Type)?.AffectsChance ?? [])
        {
            if (!dependences.TryGetValue(affected, out var kinds))
                dependences.Add(affected, kinds = []);
            kinds.Add(thing.Type);
        }
        // Reached once per thing, thanks to the check above; a second subscription would open the
        // page twice.
        thing.OnStart += OnObjectStart;
        thing.OnProgress += OnObjectProgress;
    }

    public void AddDependentObject(IManagedDependentActionObject thing)
    {
        // The thing is added within the argument of Debug, which is evaluated whether or not
        // debugging is on.
        if (thing.Type == ActionType.None)
            Log.Error("AddManagedDependentObject with type NONE", this);
        else
            Debug(dependentObjects.TryAdd(thing.Type, thing)
                ? $"AddManagedDependentObject {thing.Type}"
                : $"AddManagedDependentObject already exists {thing.Type}");
    }

    /// <summary>The match is over: nothing of it may reach into the next one.</summary>
    public void Clear()
    {
        // Signals are let go before the lists are emptied, as the lists are the only record of
        // whom to leave.
        foreach (var thing in managedObjects.Values.SelectMany(static things => things))
        {
            thing.OnStart -= OnObjectStart;
            thing.OnProgress -= OnObjectProgress;
        }
        managedObjects.Clear();
        dependentObjects.Clear();
        // The actions outlive the match, so their marks are reset to let objectives complete
        // again.
        Actions.ForEach(static action => action.Triggered = false);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.LevelLoaded && parameters.Get<DataSceneNoxhall>() is { MapType: MapType.Hangar })
            Clear();
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    void OnObjectStart(IManagedActionObject thing, IActor actor)
    {
        Debug($"Managed action {thing.Type};   ME: {actor.IsMine}");
        if (GetActionByType(thing.Type) is not { } action)
        {
            Log.Error($"Managed action is missing in ActionDispatcher {thing.Type}", this);
            return;
        }
        // Null stands for two cases, no ability needed or none unlocked, and the next check tells
        // them apart by the name. The search starts at the parent of the actor's object.
        var ability = action.Ability.Length == 0
            ? null
            : actor.Transform.Object.Parent?.GetAbove<IUnitController>()?.GetUnlockedAbility(action.Ability);
        if (action.Ability.Length > 0 && ability is null)
        {
            // Whoever hasn't learned it yet just waits until the time is up.
            Log.Told($"Managed action requires missing ability {action.Ability}", this);
            return;
        }
        // Without a page nothing is simulated either, so this also holds for bots.
        if (action.Page == Page.None)
            return;
        if (actor.IsMine)
        {
            StaticType.UI.Reaction(Message.RequestPage, action.Page, action, actor, actor.CurrentInteractive, thing, GameManager?.Current);
            return;
        }
        Debug($"Bot action start {thing.Type}");
        thing.Simulate(ability);
    }

    void OnObjectProgress(IManagedActionObject thing, float value)
    {
        Debug($"Managed action progress {thing.Type} {value}");
        if (GetActionByType(thing.Type) is not { } action)
            return;
        // Triggered lets this happen once until Clear, however often progress is reported. One
        // thing that gets far enough completes the objectives of all things of its kind.
        if (!action.Triggered && value >= action.CompletionPercent)
        {
            action.Triggered = true;
            // Goes over a copy, so the list may change during a completion.
            foreach (var other in managedObjects[thing.Type].ToList())
                other.Transform.Object.GetBelow<IQuestObject>()?.ForceCompletion(changeAvailable: false);
        }
        foreach (var affected in action.AffectsChance)
        {
            // The value is divided by the number of kinds noted for this chance: 0.8 with two
            // kinds is passed on as 0.4. A dependent thing may be gone by now, hence IsAlive.
            if (dependentObjects.TryGetValue(affected, out var dependent) && dependent.IsAlive())
                dependent.SetChance(value / dependences[affected].Count);
        }
    }

    void Debug(string line)
    {
        if (DebugEnabled)
            Log.Told(line, this);
    }
}
