/*
 * Lets SimpleAlert roll with a raised chance, but only while HP is below its peak and Life above
 * its minimum.
 */
namespace Fairground.Noxhall;

/// <summary>Who is hurt cries now and then.</summary>
public sealed class SimplePain : SimpleAlert
{
    const float WhenHurt = 0.15f;

    public SimplePain()
    {
        (Text, MyText, Icon) = ("alert.pain.text", "alert.pain.text.my", "alerts.pain.icon");
        AdditionProbability.Current = WhenHurt;
    }

    public override AlertSource Source => AlertSource.Pain;

    /// <summary>
    /// base.Check comes last because it changes the alert gate.
    /// </summary>
    public override bool Check() =>
        SettingsContainer?.GetSetting(SettingName.HP) is { Peaked: false }
        && SettingsContainer.GetSetting(SettingName.Life) is { Minimum: false } && base.Check();
}
