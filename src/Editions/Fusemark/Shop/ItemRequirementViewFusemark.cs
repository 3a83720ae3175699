namespace Fairground.Fusemark;

/// <summary>The ship that the player needs first, in outline. The last ones are never sold: there is only a lock.</summary>
public sealed class ItemRequirementViewFusemark : UIBase, IUIItem
{
    public Label? LevelText { get; set; }

    /// <summary>What the level is written on.</summary>
    public SceneObject? LevelHolder { get; set; }

    public Image? UnitIcon { get; set; }

    public UIItemType ItemType => UIItemType.ItemRequirement;

    public void Initialize(params object?[] parameters)
    {
        var requirement = parameters.Get<RequirementUnitLevel>();
        var ship = requirement?.ReferenceUnit;
        Object.Name = $"ItemRequirement[{ship?.Id}]";
        UnitIcon.Show(ship?.GetSprite("hidden", "hr") ?? Icons.Lock);
        LevelHolder?.Active = ship is not null;
        SetValue($"{requirement?.UnitLevel}");
    }

    public void SetValue(string value) => LevelText?.Text = value;

    public void DestroySelf() => Object.Destroy();
}
