using System.Numerics;

namespace Fairground.Runtime;

/// <summary>All short sounds of the game, by number. They play on sources that are used again and again.</summary>
public sealed class Sounds : ResourcesContainer, ISounds
{
    const float SecondsBetweenLooks = 1;

    /// <summary>For ears, nothing.</summary>
    const float Silence = 0.0001f;

    readonly Queue<SoundSource> dynamicSources = [];
    Dictionary<string, AudioMixerSource>? sourcesByMixer;

    readonly HashSet<Data> heard = [];

    /// <summary>Logs every sound.</summary>
    public bool Debug { get; set; } = true;

    /// <summary>Of several with one name the first counts.</summary>
    public List<AudioMixerSource> Sources { get; } = [];

    /// <summary>Of several with one number the first counts.</summary>
    public List<SFXEffect> Records { get; } = [];

    public override StaticType StaticType => StaticType.Sounds;

    protected override IReadOnlyList<IResource> GetResources => Records;

    Dictionary<string, AudioMixerSource> SourcesByMixer
    {
        get
        {
            if (sourcesByMixer is not null)
                return sourcesByMixer;
            sourcesByMixer = [];
            foreach (var source in Sources)
            {
                if (sourcesByMixer.TryAdd(source.Mixer, source))
                    source.Init();
            }
            return sourcesByMixer;
        }
    }

    public SoundClip? GetClip(int id) => Find(id)?.Clip;

    public SoundSource? Play(int id, Vector3 position = default)
    {
        if (Find(id) is not { } effect)
        {
            Log.Warning($"There is no sound '{id}': add it to the library's records.".Color("magenta"), this);
            return null;
        }
        if (Debug)
            Log.Told($"Play Sound: {effect.Path}; Id: {id}", this);
        return effect.Clip is null ? null : Play(effect.Clip, effect.Mixer, position);
    }

    /// <summary>For a clip without a number: the parameters hold the name of its mixer and its place.</summary>
    public void Play(SoundClip clip, params object?[] parameters) =>
        Play(clip, parameters.Get<string>() ?? SFXEffect.Usual, parameters.Get<Vector3>());

    SoundSource? Play(SoundClip clip, string mixer, Vector3 position)
    {
        if (FindSettings(mixer) is not { } settings)
            return null;
        var source = Take(clip.Name);
        settings.ApplyTo(source);
        source.Clip = clip;
        source.Transform.Position = position;
        source.Play();
        if (clip.Loud.Hush > 0)
            Master?.Group(SoundLibrary.AllMusic)?.StepBack(clip.Loud.Hush);
        Run(TakeBack(source));
        return source;
    }

    SFXEffect? Find(int id) => Dictionary.GetValueOrDefault(id) as SFXEffect;

    AudioMixerSource? FindSettings(string mixer)
    {
        if (SourcesByMixer.TryGetValue(mixer, out var settings))
            return settings;
        if (Debug)
            Log.Error($"Source with mixer '{mixer}' - not found", this);
        if (SourcesByMixer.TryGetValue(SFXEffect.Usual, out settings))
            return settings;
        Log.Error("No default mixer \"None\" is assigned: add a source with that name to the library.".Color("magenta"), this);
        return null;
    }

    SoundSource Take(string name)
    {
        while (dynamicSources.TryDequeue(out var source))
        {
            if (source.IsLeaving)
                continue;
            source.Object.Active = true;
            return source;
        }
        var made = new SoundSource();
        Scenes.Main.Add(new SceneObject(name) { made });
        // The click that opens another scene is heard to its end.
        made.Object.SurviveSceneChanges();
        return made;
    }

    // By the clock of sounds: they go on while the game is slowed or paused.
    IEnumerator<Wait> TakeBack(SoundSource source)
    {
        while (source is { IsDestroyed: false, IsPlaying: true })
            yield return Wait.RealSeconds(SecondsBetweenLooks);
        if (source.IsLeaving)
            yield break;
        source.Object.Active = false;
        source.Object.SetParent(Object, keepWorldPlace: false);
        dynamicSources.Enqueue(source);
    }

    // How loud everything is: as the player's settings say, from the moment that they are loaded and whenever they change.

    public SoundMixer? Master { get; set; }

    public List<MixerSetting> Settings { get; } = [];

    /// <summary>On or off, for games without a volume of sounds.</summary>
    public ReferenceGetter DataSoundBool { get; set; } = CommonRecords.Sounds;

    public ReferenceGetter DataSoundVolume { get; set; } = CommonRecords.SoundVolume;

    public ReferenceGetter DataMusicVolume { get; set; } = CommonRecords.MusicVolume;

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
        if (DataSoundBool.GetData<DataBool>() is not { } data)
            return;
        var decibels = Decibels(data.Value ? 1 : 0);
        Log.Told($"Set sounds volume to: {decibels}", this);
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
        this.Hear(StaticType.UI);
        this.Hear(StaticType.ProfileCommon);
        if (Master?.Group("UI") is { } group)
            UiLook.Current = UiLook.Current with { SoundGroup = group };
        Audio.Prepare(Records.Select(record => record.Clip).OfType<SoundClip>());
    }

    static float Decibels(float value) => 20 * MathF.Log(Math.Clamp(value, Silence, 1));

    void Set(OptionType option, float value)
    {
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
        apply();
    }
}
