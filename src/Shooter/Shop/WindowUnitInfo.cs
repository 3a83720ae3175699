namespace Fairground.Shooter;

/// <summary>All that a fighter can do, or his weapon, in numbers.</summary>
public sealed class WindowUnitInfo : Window
{
    readonly Rows<IUIItem> items = new();

    public Label? Title { get; set; }

    /// <summary>Where the rows go.</summary>
    public SceneObject? Root { get; set; }

    /// <summary>The fighter himself; anything else stands for his weapon.</summary>
    public SaveKey Key { get; set; } = SaveKey.Unit;

    /// <summary>Numbers that say nothing to players.</summary>
    public List<SettingName> SkipSettings { get; } = [];

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // Whose weapon somebody else chooses says nothing about it.
        if (message == Message.EntityUpdated && parameters.Get<IUnitEntity>() is { } unit
            && (Key == SaveKey.Unit || unit.PrimaryWeapon is not null))
            ReFill(unit);
    }

    public void ReFill(IUnitEntity unit)
    {
        items.Clear();
        var (name, settings) = Key == SaveKey.Unit ? (unit.Name, unit.Settings) : (unit.PrimaryWeapon?.Name, unit.PrimaryWeapon?.Settings);
        Title?.ShowKey(name);
        foreach (var setting in settings?.List ?? [])
        {
            if (!SkipSettings.Contains(setting.SettingName) && setting.Value.Current != 0)
                Add(setting.SettingName, setting.Value);
        }
        if (Key != SaveKey.Unit)
            return;
        Add("iFront", "iBig");
        Add("iSide", "iMedium");
        Add("iRear", "iSmall");
    }

    void Add(params object[] what) => items.Add(UIItemType.ItemSetting, Root, [items.Count, .. what]);
}
