namespace Fairground.Runtime;

/// <summary>A row of the settings screen.</summary>
public interface IItemOption
{
    void Active(bool enable);

    float GetOptionValue();

    void SetOptionValue(float value);

    OptionsGroupType GroupType { get; }

    OptionType OptionItemType { get; }

    string Name { get; set; }
}
