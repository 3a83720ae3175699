/*
 * Carries the player's volumes to the mixer along two ways. When the profile is loaded, its
 * records are applied and then listened to, so that later changes arrive by themselves. Option
 * messages instead go to the settings made for that option. OnStart has to subscribe first, since
 * both ways begin in Reaction.
 */
namespace Fairground.Runtime;

// How loud everything is: as the player's settings say, from the moment that they are loaded and whenever they change.
public sealed partial class Sounds
{
    /// <summary>For ears, nothing.</summary>
    const float Silence = 0.0001f;

    /// <summary>
    /// Records that already have a listener, so that a repeated load adds no second one.
    /// </summary>
    readonly HashSet<Data> heard = [];

    public SoundMixer? Master { get; set; }

    public List<MixerSetting> Settings { get; } = [];

    /// <summary>On or off, for games without a volume of sounds.</summary>
    public ReferenceGetter DataSoundBool { get; set; } = new(ReferenceType.Bools, CommonRecords.Sounds);

    public ReferenceGetter DataSoundVolume { get; set; } = new(ReferenceType.Resources, "resources.settings.sounds.volume");

    public ReferenceGetter DataMusicVolume { get; set; } = new(ReferenceType.Resources, CommonRecords.MusicVolume);

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            FollowRecords();
        // Applied ones come at the start, and when the player thinks better of a change.
        else if (message is Message.OptionChanged or Message.OptionApply)
            Set(parameters.Get<OptionType>(), parameters.Get<float>());
    }

    public void SetSoundsVolume() => SetVolume("SoundVolume", DataSoundVolume.GetData<DataResource>());

    public void SetMusicVolume() => SetVolume("MusicVolume", DataMusicVolume.GetData<DataResource>());

    public void SetSounds()
    {
        // Without a record the mixer keeps the volumes it has.
        if (DataSoundBool.GetData<DataBool>() is not { } data)
            return;
        // Off gives 0, which Decibels raises to Silence, as the logarithm of 0 would be minus
        // infinity. On gives 1, whose logarithm is 0.
        var decibels = Decibels(data.Value ? 1 : 0);
        Log.Warning($"Set sounds volume to: {decibels}", this);
        // Both groups lie below "Sounds", whose own "SoundVolume" stays untouched.
        Set("UI Volume", decibels);
        Set("SFX Volume", decibels);
    }

    public void SetVolume(string parameter, DataResource? data)
    {
        if (data is not null)
            Set(parameter, Decibels((float)data.Value));
    }

    protected override void OnStart()
    {
        StaticType.UI.AddSubscriber(this);
        StaticType.ProfileCommon.AddSubscriber(this);
        if (Master?.Group("UI") is { } group)
            UiLook.Current = UiLook.Current with { SoundGroup = group };
        // OfType also drops the nulls of records that have no clip.
        Audio.Prepare(Records.Select(record => record.Clip).OfType<SoundClip>());
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        StaticType.ProfileCommon.RemoveSubscriber(this);
    }

    static float Decibels(float value) => 20 * MathF.Log(Math.Clamp(value, Silence, 1));

    void Set(OptionType option, float value)
    {
        // There is no early exit: several settings may share one option.
        foreach (var setting in Settings)
        {
            if (setting.Parameter == option)
                setting.Set(value);
        }
    }

    void Set(string parameter, float decibels)
    {
        if (Master is null)
            Log.Error("No volume can be set: assign the mixer's master to the library.", this);
        else
            Master.Set(parameter, decibels);
    }

    void FollowRecords()
    {
        // The volume wins: the switch is followed only when the profile has no volume record.
        // Music is looked up apart from both.
        if (DataSoundVolume.Data is { } volume)
            Follow(volume, SetSoundsVolume);
        else if (DataSoundBool.Data is { } isOn)
            Follow(isOn, SetSounds);
        if (DataMusicVolume.Data is { } music)
            Follow(music, SetMusicVolume);
    }

    // The profile tells more than once that it is loaded.
    void Follow(Data record, Action apply)
    {
        if (heard.Add(record))
            Listen(record.OnChangedItem, apply);
        // Runs on repeated loads too, so the mixer gets the present value without waiting for a
        // change.
        apply();
    }
}
