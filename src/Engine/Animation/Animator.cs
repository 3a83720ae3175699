namespace Fairground.Engine;

/// <summary>
/// Plays states: short movements of its object's parts, with calls to others on the way. Triggers and values choose
/// the state; names that no state asks for do nothing. While its object is inactive it stands still, and then goes on.
/// It is for what a template does by itself, always in the same way: a window that opens, a chest that jumps.
/// </summary>
public sealed class Animator : Component
{
    readonly Dictionary<AnimatorKey, float> values = [];
    // Plain numbers: the code for a list of keys would be made only when the game's first window opens.
    readonly List<int> fired = [];
    AnimatorStates states = [];
    AnimatorPlay[]? layers;
    bool isAsked;

    /// <summary>What it can play. Another set of states begins anew, with the same values.</summary>
    public AnimatorStates States
    {
        get => states;
        set
        {
            states = value;
            layers = null;
        }
    }

    /// <summary>Goes on while the game is paused or slowed, as windows do.</summary>
    public bool IsUnscaled { get; set; }

    /// <summary>Parts that moves can name though they aren't below the animator's object.</summary>
    public Dictionary<string, SceneObject>? Parts { get; set; }

    protected override void OnEnable()
    {
        foreach (var layer in Layers)
            layer.Appear();
        isAsked = true;
    }

    protected internal override void OnAnimate()
    {
        if (isAsked)
            Choose();
        var delta = IsUnscaled ? Time.UnscaledDelta : Time.Delta;
        foreach (var layer in Layers)
            layer.Run(delta);
    }

    /// <summary>Enters the state that waits for this trigger. Of several ones the last has its way.</summary>
    public void Fire(AnimatorKey trigger)
    {
        fired.Remove(trigger.Hash);
        fired.Add(trigger.Hash);
        isAsked = true;
    }

    /// <summary>Takes a trigger back that no state has answered yet. False when there is none.</summary>
    public bool Reset(AnimatorKey trigger) => fired.Remove(trigger.Hash);

    public void Set(AnimatorKey name, float value)
    {
        isAsked |= Get(name) != value;
        values[name] = value;
    }

    public void Set(AnimatorKey name, bool value) => Set(name, value ? 1 : 0);

    /// <summary>0 for what was never set.</summary>
    public float Get(AnimatorKey name) => values.GetValueOrDefault(name);

    public bool Is(AnimatorKey name) => Get(name) != 0;

    /// <summary>Enters a state at once, whatever it waits for.</summary>
    public void Play(string state)
    {
        if (states.Find(state) is { } found)
            Layers[found.Layer].Enter(found);
    }

    /// <summary>Whether a state is the present one of its layer, also after its movements have ended.</summary>
    public bool IsIn(string state) => states.Find(state) is { } found && Layers[found.Layer].State == found;

    /// <summary>Names that its states want to move and nobody has.</summary>
    internal IEnumerable<string> MissingParts =>
        states.SelectMany(state => state.Moves).Select(move => move.Part).Distinct().Where(part => FindPart(part) is null);

    internal SceneObject? FindPart(string name) =>
        name.Length == 0 ? Object : Parts?.GetValueOrDefault(name).Alive() ?? Object.Descendant(name);

    AnimatorPlay[] Layers => layers ??= [.. Enumerable.Range(0, states.LayerCount).Select(layer => new AnimatorPlay(this, layer))];

    void Choose()
    {
        isAsked = false;
        // Those that are fired meanwhile, as by a state that is left, have to wait for the next frame.
        var next = 0;
        for (var left = fired.Count; left > 0 && next < fired.Count; left--)
        {
            var trigger = fired[next];
            fired.RemoveAt(next);
            var isAnswered = false;
            foreach (var layer in Layers)
                isAnswered |= layer.Answer(new AnimatorKey(trigger));
            if (!isAnswered)
                fired.Insert(next++, trigger);
        }
        foreach (var layer in Layers)
            isAsked |= layer.Choose();
    }
}
