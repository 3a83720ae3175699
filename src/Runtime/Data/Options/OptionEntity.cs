namespace Fairground.Runtime;

/// <summary>
/// One line of the settings screen, authored as a resource in the folder of <see cref="Options"/>. Until the player
/// sets something else, its value is the authored default.
/// </summary>
public sealed class OptionEntity : IOptionEntity, IEntity
{
    Clamper? value;

    /// <summary>Its value is kept under this number.</summary>
    public int ID { get; set; } = -1;

    public string Name => $"{Type}";

    public string Title { get; set; } = "";

    public string Icon { get; set; } = "";

    public string Description { get; set; } = "";

    public OptionType Type { get; set; } = OptionType.None;

    public OptionsGroupType GroupType { get; set; } = OptionsGroupType.Empty;

    public UIItemType ItemType { get; set; } = UIItemType.ItemOption;

    /// <summary>With the range in which the value can be set.</summary>
    public Clamper DefaultValue { get; set; } = Clamper.Zero;

    public object?[]? Values { get; set; }

    public Clamper Value
    {
        get => value ??= DefaultValue.Clone();
        set => (this.value, IsChanged) = (value, true);
    }

    public bool IsChanged { get; set; } = true;

    /// <summary>Whether the player has ever confirmed his settings.</summary>
    public bool IsStored => Preferences.Has(Parameter.KeyString);

    SaveParameter Parameter => new SaveFloat(SaveKey.ItemOption, ID).SetDepth(new SaveFloat(SaveKey.OptionValue, Value.Current));

    public void NewOption(int id, OptionType type, OptionsGroupType groupType, object?[]? values, Clamper? value)
    {
        (ID, Type, GroupType, Values) = (id, type, groupType, values);
        Value = value ?? Clamper.Zero;
    }

    public void FillValues() => Values = Type switch
    {
        OptionType.Language => [.. BehaviourBase.Localizator?.GetAvailableLanguages().Cast<object?>() ?? []],
        OptionType.Resolution => [.. Display.Sizes.Select(size => (object)new Resolution(size))],
        OptionType.Quality => [.. Enum.GetValues<Quality>().Cast<object>()],
        OptionType.About => ["About Text"],
        _ => Values,
    };

    public void Load()
    {
        Value = DefaultValue.Clone();
        if (Values is { Length: > 1 })
            Value.Max = Values.Length;
        Value.Current = (float)Parameter.Load();
    }

    public void Save() => Parameter.Save();

    public object? GetValue()
    {
        if (Values is not null && Value.Current >= 0 && Value.Current < Values.Length)
            return Values[(int)Value.Current];
        Value.Clamp();
        return Value.Current;
    }
}
