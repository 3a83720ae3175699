namespace Fairground.Runtime;

/// <summary>Has the numbers of one object in a scene.</summary>
public interface ISettingsContainer
{
    Clamper GetSetting(SettingName name);

    Settings GetSettings();

    void SetSettings(Settings? settings);
}

/// <inheritdoc cref="ISettingsContainer"/>
public sealed class SettingsContainer : BehaviourBase, ISettingsContainer
{
    public Settings Settings { get; set; } = new();

    public Settings GetSettings() => Settings;

    public Clamper GetSetting(SettingName name) => Settings[name];

    public void SetSetting(SettingName name, Clamper value) => Settings[name] = value;

    /// <summary>Takes the numbers over; the other table stays as it is, whatever happens here.</summary>
    public void SetSettings(Settings? settings)
    {
        if (settings is not null)
            Settings = settings.Clone();
    }

    // Until now all copies of a template have shared the numbers that it was authored with.
    protected override void OnWake() => Settings = Settings.Clone();
}
