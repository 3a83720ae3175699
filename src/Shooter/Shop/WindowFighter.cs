namespace Fairground.Shooter;

/// <summary>Who the player wants to be.</summary>
public sealed class WindowFighter : Window
{
    const string Folder = "Entities/Units";

    readonly Rows<IUIItem> rows = new();

    /// <summary>A row for each fighter that there is, and not only those that are there already.</summary>
    public bool Dynamic { get; set; }

    /// <summary>Where the rows go.</summary>
    public SceneObject? Root { get; set; }

    /// <summary>Keeps the choice.</summary>
    public ToggleContainer? ToggleContainer { get; set; }

    [NotAuthored]
    public override string Description { get => $"[{nameof(WindowFighter)}] {Name}"; set => base.Description = value; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.EntitiesInited && UI is { } hub && Pages.Contains(hub.CurrentPage))
            Show(true, parameters);
        base.Reaction(message, parameters);
    }

    public void InstantiateAll(IReadOnlyList<IUnitEntity> units)
    {
        Log.Info($"Units: {units.Count}", this);
        foreach (var (index, unit) in units.Index())
            rows.Add(unit.ItemType, Root, index, unit.Name, unit.Icon);
        ToggleContainer?.ReInit();
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Log.Info($"Parameters: {parameters.Length}", this);
        if (Dynamic && rows.Count == 0)
            InstantiateAll(Resources.LoadAll<Unit>(Folder));
        StaticType.UI.Reaction(Message.InitSlots);
    }
}
