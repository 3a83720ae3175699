namespace Fairground.Shooter;

/// <summary>Scatters things over the places of a level: a new choice each time, and not everywhere.</summary>
public class SceneObjectsLoader : StaticBehaviour
{
    bool loaded, isSpawning;

    /// <summary>The places are the active things right below the one of this name.</summary>
    public string SpawnsParentName { get; set; } = "";

    /// <summary>Where the things come from.</summary>
    public AssetBundleType AssetBundleType { get; set; }

    /// <summary>From 0 to 1, for each place.</summary>
    public float Probability { get; set; } = 0.5f;

    /// <summary>What makes it scatter things anew.</summary>
    public List<Message> SpawnMessages { get; set; } = [Message.LevelLoaded, Message.FighterChase];

    /// <summary>All things that it can choose from.</summary>
    [NotAuthored]
    public IReadOnlyList<SceneObject> Container { get; protected set; } = [];

    public override void Reaction(Message message, params object?[] parameters)
    {
        // It may hear of one thing from several.
        if (SpawnMessages.Contains(message) && !isSpawning)
            Run(SpawnLater());
        if (message != Message.SetPage || parameters.Get<Page>() != Page.Base || loaded)
            return;
        loaded = true;
        Load();
    }

    public virtual void Load() =>
        Container = StaticType.AssetBundlesLoader.Instance<IAssetBundlesLoader>()?.GetAll<SceneObject>(AssetBundleType) ?? [];

    /// <summary>Null where there are no places.</summary>
    public Transform? GetRandomSpawn() => FindSpawns().RandomElement();

    public virtual void Spawn()
    {
        foreach (var place in FindSpawns())
        {
            if (Chance.Value <= Probability && Container.RandomElement() is { } template)
                PrepareModelToSpawn(InstantiateModel(template, place));
        }
    }

    /// <summary>Makes of a thing what it is to be in the match.</summary>
    public virtual void PrepareModelToSpawn(SceneObject model) { }

    /// <summary>Null for -1; for a number that is too high, the first one.</summary>
    public virtual SceneObject? InstantiateModel(int index, Transform parent) =>
        FindModel(index) is { } template ? InstantiateModel(template, parent) : null;

    /// <summary>At a place, and gone with the scene that the place belongs to.</summary>
    public virtual SceneObject InstantiateModel(SceneObject template, Transform parent)
    {
        var model = template.CopyLoose();
        (model.Transform.LocalPosition, model.Transform.LocalRotation) = (parent.Position, parent.Rotation);
        model.Transform.LocalScale = parent.LocalScale;
        (parent.Object.Scene ?? Scenes.Main).Add(model);
        Log.Info($"[{template.Name.Color("yellow")}] instantiated asset", this);
        return model;
    }

    /// <inheritdoc cref="InstantiateModel(int, Transform)"/>
    protected SceneObject? FindModel(int index)
    {
        if (index >= 0 && index < Container.Count)
            return Container[index];
        Log.Error($"Try to choose incorrect unit model '{index}{(index < 0 ? "" : $"/{Container.Count}")}'", this);
        return index < 0 ? null : Container.FirstOrDefault();
    }

    protected virtual List<Transform> FindSpawns()
    {
        var found = new List<Transform>();
        if (SpawnsParentName.Length == 0 || Scenes.All<Transform>().Find(thing => thing.Name == SpawnsParentName) is not { } parent)
            return found;
        foreach (var place in parent.Object.Children)
        {
            if (place.Active)
                found.Add(place.Transform);
        }
        return found;
    }

    [MustCallBase]
    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.UnitsContainer);
        this.Hear(StaticType.ScenesManager);
    }

    IEnumerator<Wait> SpawnLater()
    {
        isSpawning = true;
        yield return Wait.Frame;
        isSpawning = false;
        Spawn();
    }
}
