namespace Fairground.Runtime;

/// <summary>What the player has set in the settings screen.</summary>
public interface IOptions
{
    /// <summary>Tells the present value of each option of a group.</summary>
    void RequestOptions(OptionsGroupType group);

    /// <summary>0 when the game has no such option.</summary>
    float GetValue(OptionType type);
}

/// <summary>One thing that can be set.</summary>
[Shared]
public interface IOptionEntity
{
    void NewOption(int id, OptionType type, OptionsGroupType groupType, object[]? values, Clamper? value);

    /// <summary>Finds out what this machine offers to choose from.</summary>
    void FillValues();

    void Load();

    void Save();

    bool IsChanged { get; set; }

    OptionsGroupType GroupType { get; }

    string Title { get; set; }

    /// <summary>The chosen one of <see cref="Values"/>, else the number itself.</summary>
    object GetValue();

    OptionType Type { get; set; }

    /// <summary>The choices, where the value is the number of one of them.</summary>
    object[]? Values { get; set; }

    Clamper Value { get; set; }
}
