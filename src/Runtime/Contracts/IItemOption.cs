namespace Fairground.Runtime;

/// <summary>A row of the settings screen.</summary>
public interface IItemOption
{
    OptionType OptionItemType { get; }

    OptionsGroupType GroupType { get; }

    float GetOptionValue();
}
