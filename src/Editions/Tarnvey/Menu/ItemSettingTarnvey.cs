namespace Fairground.Tarnvey;

/// <summary>What a weapon can do in one respect, beside the best of all rifles.</summary>
public sealed class ItemSettingTarnvey : UIBase, IUIItem
{
    /// <summary>A bar that is nearly empty would look like none.</summary>
    const float Least = 0.06f;

    public int ID { get; set; }

    public Label? Key { get; set; }

    public Label? Value { get; set; }

    public Gauge? Part { get; set; }

    public UIItemType ItemType => UIItemType.ItemSetting;

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<Clamper>() is not { } number)
            return;
        var setting = parameters.Get<SettingName>();
        Key?.ShowKey($"i{setting}");
        Value?.Text = Write(setting, number);
        Part?.Value = Math.Max(Least, PartOf(setting, number.Max));
    }

    public void DestroySelf() => Object.Destroy();

    static string Write(SettingName setting, Clamper number) => setting switch
    {
        SettingName.Damage => $"{number.Min:0}-{number.Max:0}",
        SettingName.Cooldown => string.Format("camp_seconds".Translate(), $"{number.Max:0.0}"),
        SettingName.Scope => string.Format("camp_meters".Translate(), $"{number.Max:0}"),
        _ => $"{number.Max:0}",
    };

    // Who loads quickest has a full bar.
    static float PartOf(SettingName setting, float value)
    {
        var all = Rifles.All.Select(rifle => rifle.Config.Settings[setting].Max);
        return setting == SettingName.Cooldown ? all.Min() / value : value / all.Max();
    }
}
