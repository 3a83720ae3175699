namespace Fairground.Runtime;

/// <summary>An option of the settings screen: a number in a range, or the index of a choice.</summary>
[Shared]
public interface IOptionEntity
{
    /// <summary>Since it was last shown.</summary>
    bool IsChanged { get; set; }

    OptionsGroupType GroupType { get; }

    string Title { get; set; }

    OptionType Type { get; set; }

    /// <summary>The choices; null for a plain number.</summary>
    object?[]? Values { get; set; }

    Clamper Value { get; set; }

    void NewOption(int id, OptionType type, OptionsGroupType groupType, object?[]? values, Clamper? value);

    /// <summary>Finds out what can be chosen on this machine.</summary>
    void FillValues();

    void Load();

    void Save();

    /// <summary>The choice itself, else the number within its range.</summary>
    object? GetValue();
}
