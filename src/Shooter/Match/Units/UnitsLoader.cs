namespace Fairground.Shooter;

/// <summary>
/// Has the models of all units. Between the matches it shows the player's own on a stand; when a battle begins, that one gets
/// all that it needs to fight, and so does every other that somebody asks for.
/// </summary>
public partial class UnitsLoader : SceneObjectsLoader, IUnitsLoader
{
    IReadOnlyCollection<Texture> skinsContainer = [];
    SceneObject? currentUnit;
    bool isInBattle;

    /// <summary>How the unit moves on the stand; null for as its model does.</summary>
    public AnimatorStates? BaseController { get; set; }

    /// <summary>Below it the player's unit is shown.</summary>
    public Transform? UnitPointBase { get; set; }

    /// <summary>Looks with the eyes of the player's unit.</summary>
    public SceneObject? CameraTemplate { get; set; }

    /// <summary>Of the model that is shown; -1 before there is one.</summary>
    [NotAuthored]
    public int CurrentIndex { get; private set; } = -1;

    /// <summary>The player's unit, on the stand or in the battle.</summary>
    public SceneObject? CurrentUnit => currentUnit.Alive();

    /// <summary>The camera that the player's unit has in a battle.</summary>
    protected SceneObject? Rig { get => field.Alive(); private set; }

    public override StaticType StaticType => StaticType.UnitsLoader;

    [NotAuthored]
    public override string Description { get => $"[UnitsLoader] {Name}"; set => Object.Name = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.LevelLoaded: SetStartPoint(); break;
            // A battle is ordered first, and then again with the name of its map.
            case Message.ToBattle when !isInBattle && parameters.Get<IMapEntity>() is not null: Select(); break;
            case Message.SetPage when isInBattle && parameters.Get<Page>() == Page.Base: ReturnToBase(); break;
        }
    }

    public override void Load()
    {
        base.Load();
        skinsContainer = StaticType.AssetBundlesLoader.Instance<IAssetBundlesLoader>()?.GetAll<Texture>(AssetBundleType.SkinsUnits) ?? [];
        ShowChosen();
    }

    /// <summary>Makes the unit on the stand the player's.</summary>
    public void Select()
    {
        isInBattle = true;
        // The place of the battle may come later than its order: until then the unit stands beside the stand.
        CurrentUnit?.SetParent(null);
        UnitPointBase?.Object.Active = false;
        if (CurrentUnit is not { } unit)
            return;
        SetStartPoint();
        PrepareUnitModelToControl(unit);
        InitController(unit, isMine: true);
        SetMine(unit);
    }

    /// <summary>Where the player begins in the present level; null if it doesn't say so.</summary>
    public static Transform? UnitPointBattle =>
        Scenes.All<Transform>().Find(static thing => thing.Name == "_StartPoints")?.Object is { ChildCount: > 0 } root
        && root.ChildAt(0) is { ChildCount: > 0 } side
            ? side.ChildAt(0).Transform
            : null;

    /// <summary>Puts the player's unit there.</summary>
    public virtual void SetStartPoint()
    {
        if (UnitPointBattle is not { } point || CurrentUnit is not { } unit)
            return;
        unit.SetParent(null);
        unit.Transform.Position = point.Position;
    }

    /// <param name="parent">Null for a unit that stands by itself.</param>
    public SceneObject? InstantiateUnit(int index, Transform? parent, bool isMine)
    {
        if (FindModel(index) is not { } template)
            return null;
        var unit = template.Copy(parent?.Object);
        Log.Info($"Instantiated asset '{template}'", this);
        Dress(unit, isMine);
        return unit;
    }

    protected virtual void Dress(SceneObject unit, bool isMine)
    {
        var look = new CustomizationToon();
        unit.Add(look);
        // All others wear the colours of their side.
        look.SetValues(isMine ? skinsContainer : [], isMine);
    }

    /// <summary>Shows a unit on the stand in place of the former one, and remembers it.</summary>
    public void PrepareUnitModelToBase(int index, SceneObject? unit)
    {
        if (unit is null)
            return;
        CurrentUnit?.Destroy();
        (CurrentIndex, currentUnit) = (index, unit);
        Saves.Set(SaveKey.Unit, index);
        Obey(unit, BaseController);
    }

    /// <summary>Opens the page on which one dresses it.</summary>
    public void Customize() => StaticType.UI.Reaction(Message.RequestPage, Page.Equipment);

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    void ShowChosen()
    {
        var index = Runtime.Profile.SavedUnit;
        if (index >= Container.Count)
            index = 0;
        PrepareUnitModelToBase(index, InstantiateUnit(index, UnitPointBase, isMine: true));
    }

    // After a battle nothing is left of the unit that has fought.
    void ReturnToBase()
    {
        isInBattle = false;
        Rig?.Destroy();
        CurrentUnit?.Destroy();
        UnitPointBase?.Object.Active = true;
        ShowChosen();
    }

    static void Obey(SceneObject unit, AnimatorStates? controller)
    {
        if (controller is not null && unit.GetBelow<Animator>() is { } animator)
            animator.States = controller;
    }
}
