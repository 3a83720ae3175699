/*
 * Pairs a SettingName with its Clamper, and derives id and default icon from the name.
 */
namespace Fairground.Runtime;

/// <summary>One tunable number of a thing.</summary>
public sealed class Setting : Reference
{
    string icon = "";

    public Setting() { }

    public Setting(SettingName name, Clamper value) => (SettingName, Value) = (name, value);

    /// <summary>Follows from the name alone.</summary>
    public override string Id { get => IdOf(SettingName); set { } }

    public SettingName SettingName { get; set; } = SettingName.None;

    public Clamper Value { get; set; } = new();

    public override ReferenceType Type { get => ReferenceType.Settings; set { } }

    public override string Icon
    {
        // Built at the first read and then kept, so it follows the name of that moment: HP gives
        // "UI/Icons/Settings/settings.hp.icon". Setting an empty text makes the next read build it
        // again.
        get => icon.Length > 0 ? icon : icon = $"UI/Icons/Settings/settings.{$"{SettingName}".ToLowerInvariant()}.icon";
        set => icon = value;
    }

    /// <summary>A part of 1 as players read it.</summary>
    public string ToPercent() => $"{(Value.Current * 100).Round(1)}";

    internal static string IdOf(SettingName name) => $"settings.{name}";

    /// <summary>
    /// The name is stored as its number, so renumbering SettingName would change what stored tables
    /// mean.
    /// </summary>
    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("settingName", (long)SettingName)
        .With("value", Value.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        SettingName = NameIn(data);
        // This is a new Clamper: whoever holds the earlier one no longer sees this setting's
        // changes.
        Value = new Clamper(data.Extract<Dictionary<string, object?>>("value"));
    }

    internal static SettingName NameIn(Dictionary<string, object?> data) => (SettingName)data.Extract<long>("settingName");
}
