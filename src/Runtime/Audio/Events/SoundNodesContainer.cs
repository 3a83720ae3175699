/*
 * Looks up designed sounds by name and passes plays, stops and parameters on to the setting it
 * finds. Calls that name a sound go through the Settings dictionary, while those meant for all
 * sounds walk SettingsList. An unknown name is logged as an error and has no other effect.
 */
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Designed sounds by name, for one kind of thing or for a whole game.</summary>
public sealed class SoundNodesContainer : SoundNodeBase
{
    Dictionary<string, SoundNodeSetting>? settings;

    /// <summary>Of several with one name the last counts.</summary>
    public List<SoundNodeSetting> SettingsList { get; } = [];

    public Dictionary<string, SoundNodeSetting> Settings
    {
        get
        {
            if (settings is not null)
                return settings;
            // Filled once, at the first lookup. A setting that is added to SettingsList or renamed
            // later isn't found under its new name, though the loops over the list still reach it.
            settings = [];
            foreach (var setting in SettingsList)
                settings[setting.Id] = setting;
            return settings;
        }
    }

    /// <summary>Nothing: a container plays its sounds by name.</summary>
    public override List<SoundSource>? Play(Vector3 position) => null;

    public override List<SoundSource>? Play(string id, Transform? transform, Vector3 position)
    {
        if (Settings.TryGetValue(id, out var setting))
            return setting.Play(transform, position);
        Log.Error($"{Name} has no sound event '{id}'!".Color("magenta"), this);
        return null;
    }

    /// <summary>For all its sounds that listen to that name.</summary>
    public override void UpdateParameter(string id, float value)
    {
        foreach (var setting in SettingsList)
            setting.UpdateParameter(id, value);
    }

    public override void UpdateParameter(string soundId, string id, float value) => Find(soundId)?.UpdateParameter(id, value);

    public override void Stop(string soundId, params object?[] parameters) => Find(soundId)?.Stop(parameters);

    public override void Stop(params object?[] parameters)
    {
        foreach (var setting in SettingsList)
            setting.Stop(parameters);
    }

    internal override void Forget(SoundSource source)
    {
        // The caller gives no sound name, so each living copy is asked; settings that aren't
        // playing are passed over.
        foreach (var setting in SettingsList)
            setting.Playing.Alive()?.Forget(source);
    }

    SoundNodeSetting? Find(string id)
    {
        if (!Settings.TryGetValue(id, out var setting))
            Log.Error($"{Name} event '{id}' is not found!", this);
        return setting;
    }
}
