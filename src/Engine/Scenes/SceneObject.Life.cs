namespace Fairground.Engine;

// How objects come into a scene, move within it, sleep and leave.
public sealed partial class SceneObject
{
    bool isLive;

    /// <summary>Stays when the scene changes, with all that hangs below it. It moves to the top of the tree.</summary>
    public void SurviveSceneChanges()
    {
        if (Scene is not null)
            SetParent(null, keepWorldPlace: true, Scenes.Lasting);
    }

    /// <summary>
    /// Hangs the object below another one, or on top of the scene. Either its place in the world or its local
    /// values stay as they are. A loose tree comes to life inside this call.
    /// </summary>
    public void SetParent(SceneObject? parent, bool keepWorldPlace = true)
    {
        parent = parent.Alive();
        SetParent(parent, keepWorldPlace, parent is not null ? parent.Scene : Scene ?? Scenes.Main);
    }

    internal void SetParent(SceneObject? parent, bool keepWorldPlace, Scene? scene)
    {
        if (!CanHangBelow(parent))
            return;
        var (formerParent, place) = (Parent, keepWorldPlace ? Transform.WorldPlace : default);
        Siblings?.Remove(this);
        Parent = parent;
        if (Scene != scene)
            JoinScene(scene);
        Siblings?.Add(this);
        if (keepWorldPlace)
            Transform.WorldPlace = place;
        Transform.TellMoved();
        if (isLive)
            Physics.MarkAllChanged(this);
        Layout.TellRearranged(formerParent);
        Layout.TellRearranged(this);
        if (Scene is not null || isLive)
            SpreadActivity();
    }

    bool CanHangBelow(SceneObject? parent)
    {
        if (IsDestroyed)
        {
            Log.Error($"'{this}' was destroyed and has no place in a scene any more: ask for IsAlive() first.", this);
            return false;
        }
        for (var above = parent; above is not null; above = above.Parent)
        {
            if (above == this)
                throw new InvalidOperationException($"{this} can't hang below its own child {parent}.");
        }
        return true;
    }

    private protected override SceneThing? Holder => Parent;

    void JoinScene(Scene? scene)
    {
        Scene = scene;
        foreach (var child in children)
            child.JoinScene(scene);
    }

    // All switches of the tree are set before the first component hears of it, and all wakes come before the
    // first enable: a component may then rely on everything around it.
    void SpreadActivity()
    {
        var changed = Lists<SceneObject>.Rent();
        Collect(Scene is { IsLoaded: true } && (Parent?.isLive ?? true), changed);
        if (changed.Count > 0)
        {
            if (isLive)
                Rise(changed);
            else
                Rest(changed);
            Layout.TellRearranged(this);
        }
        Lists<SceneObject>.Return(changed);
    }

    void Collect(bool parentIsLive, List<SceneObject> changed)
    {
        var live = parentIsLive && active;
        if (live == isLive)
            return;
        isLive = live;
        changed.Add(this);
        foreach (var child in children)
            child.Collect(live, changed);
    }

    static void Rise(List<SceneObject> objects)
    {
        foreach (var thing in objects)
        {
            for (var i = 0; thing.isLive && i < thing.components.Count; i++)
                thing.components[i].WakeOnce();
        }
        foreach (var thing in objects)
        {
            for (var i = 0; thing.isLive && i < thing.components.Count; i++)
                thing.components[i].BecomeReady();
        }
    }

    static void Rest(List<SceneObject> objects)
    {
        foreach (var thing in objects)
        {
            for (var i = 0; !thing.isLive && i < thing.components.Count; i++)
            {
                thing.components[i].RefreshRunning();
                thing.components[i].StopRoutines();
            }
        }
    }

    static void Awaken(Component component)
    {
        component.WakeOnce();
        component.BecomeReady();
    }

    /// <summary>Everything below hears disable, then everything hears destroy, then all of it reads as absent.</summary>
    internal override void Leave()
    {
        if (IsDestroyed)
            return;
        MarkLeaving();
        active = false;
        if (isLive)
            SpreadActivity();
        var parts = Lists<SceneThing>.Rent();
        CollectParts(parts);
        foreach (var part in parts)
            (part as Component)?.SayGoodbye();
        foreach (var part in parts)
            part.IsDestroyed = true;
        foreach (var part in parts)
        {
            // A goodbye may have hung some of it elsewhere.
            if (part is SceneObject { Parent: not { IsDestroyed: true } } top)
                top.Detach();
        }
        Lists<SceneThing>.Return(parts);
    }

    void Detach()
    {
        Siblings?.Remove(this);
        Layout.TellRearranged(Parent);
        Parent = null;
        Scene = null;
    }

    void CollectParts(List<SceneThing> parts)
    {
        parts.Add(this);
        parts.AddRange(components);
        foreach (var child in children)
            child.CollectParts(parts);
    }
}
