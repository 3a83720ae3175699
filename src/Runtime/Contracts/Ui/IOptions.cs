namespace Fairground.Runtime;

/// <summary>What the player has set in the settings screen.</summary>
public interface IOptions
{
    /// <summary>Tells the present value of each option of a group.</summary>
    void RequestOptions(OptionsGroupType group);

    /// <summary>0 when the game has no such option.</summary>
    float GetValue(OptionType type);
}
