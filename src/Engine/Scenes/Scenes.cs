namespace Fairground.Engine;

/// <summary>
/// The scenes of the running game. Changes happen at the start of the next frame, never inside the call that
/// asks for them.
/// </summary>
public static class Scenes
{
    sealed class State
    {
        public Scene Main = new("Main") { IsLoaded = true };
        public readonly Scene Lasting = new("Lasting") { IsLoaded = true };
        /// <summary>The lasting one, the main one, then those that were added to it.</summary>
        public readonly List<Scene> All = [];
        public readonly List<Action> Requests = [];
        public readonly List<Scene> Arrived = [];
    }

    static readonly PerRun<State> state = new(() =>
    {
        var first = new State();
        first.All.Add(first.Lasting);
        first.All.Add(first.Main);
        return first;
    });

    /// <summary>Told after the scene's starts, for the first scene too.</summary>
    public static readonly Signal<Scene> Loaded = new();

    /// <summary>Where things without a parent go.</summary>
    public static Scene Main => state.Value.Main;

    /// <summary>Holds what survives scene changes.</summary>
    internal static Scene Lasting => state.Value.Lasting;

    /// <summary>Replaces the main scene, and all that were added to it, by a new one.</summary>
    public static SceneLoad Load(string path) => Request(path, replaces: true);

    /// <summary>Adds a scene to the present ones.</summary>
    public static SceneLoad Add(string path) => Request(path, replaces: false);

    /// <summary>Removes an added scene at the start of the next frame.</summary>
    public static void Remove(Scene scene)
    {
        var now = state.Value;
        now.Requests.Add(() =>
        {
            if (scene != now.Lasting && scene != now.Main && now.All.Remove(scene))
                scene.Leave();
        });
    }

    /// <summary>The first component of that kind in any scene, the main one first.</summary>
    public static T? First<T>(bool alsoInactive = false) where T : class
    {
        if (Main.First<T>(alsoInactive) is { } found)
            return found;
        foreach (var scene in state.Value.All)
        {
            if (scene != Main && scene.First<T>(alsoInactive) is { } elsewhere)
                return elsewhere;
        }
        return null;
    }

    public static List<T> All<T>(bool alsoInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in state.Value.All)
        {
            foreach (var root in scene.RootList)
            {
                if (alsoInactive || root.Active)
                    root.GetAllBelow(alsoInactive, found);
            }
        }
        return found;
    }

    /// <summary>All active objects with a tag, in any scene. It looks at everything: keep what it finds.</summary>
    public static List<SceneObject> Tagged(string tag)
    {
        var found = new List<SceneObject>();
        foreach (var scene in state.Value.All)
        {
            foreach (var root in scene.RootList)
            {
                if (root.Active)
                    root.GetTagged(tag, found);
            }
        }
        return found;
    }

    internal static void ApplyRequests()
    {
        var now = state.Value;
        if (now.Requests.Count == 0)
            return;
        var requests = Lists<Action>.Rent();
        requests.AddRange(now.Requests);
        now.Requests.Clear();
        foreach (var request in requests)
            request();
        Lists<Action>.Return(requests);
    }

    /// <summary>After the starts of the frame in which a scene arrived.</summary>
    internal static void TellLoaded()
    {
        var arrived = state.Value.Arrived;
        for (var i = 0; i < arrived.Count; i++)
            Loaded.Raise(arrived[i]);
        arrived.Clear();
    }

    /// <summary>Everything leaves; what survives scene changes is last, because the others may need it.</summary>
    internal static void LeaveAll() => LeaveFrom(state.Value, 0);

    static SceneLoad Request(string path, bool replaces)
    {
        var now = state.Value;
        var load = new SceneLoad(path);
        now.Requests.Add(() =>
        {
            if (Resources.Load<SceneObject>(path) is { } content)
                Arrive(now, load, content, replaces);
            else
                Log.Error($"There is no scene '{path}': register a method under that path with [Template].");
            load.IsDone = true;
        });
        return load;
    }

    static void Arrive(State now, SceneLoad load, SceneObject content, bool replaces)
    {
        var scene = new Scene(content.Name) { Path = load.Path };
        if (replaces)
        {
            LeaveFrom(now, 1);
            now.All.RemoveRange(1, now.All.Count - 1);
            now.Main = scene;
        }
        now.All.Add(scene);
        scene.IsLoaded = true;
        load.Scene = scene;
        content.CopyInto(scene);
        now.Arrived.Add(scene);
    }

    // The last one first: what a goodbye still makes goes to the main scene, and leaves with it.
    static void LeaveFrom(State now, int first)
    {
        for (var i = now.All.Count - 1; i >= first; i--)
            now.All[i].Leave();
    }
}
