namespace Fairground.Runtime;

public enum AudioSourceType
{
    None = -1,
    Interface = 0,
    Music = 1,
    Speech = 2,
    Sound3D = 3,
}

/// <summary>Sources of one kind, whose volume is set together. No game uses it yet.</summary>
public sealed class AudioSourceContainer : BehaviourBase
{
    public AudioSourceType Type { get; set; } = AudioSourceType.None;

    public List<SoundSource> AudioSources { get; } = [];

    public void SetVolume(float volume)
    {
        foreach (var source in AudioSources)
            source.Volume = volume;
    }
}

public interface IItemAudioSource
{
    AudioSourceType Type { get; }

    SoundSource? Audio { get; }
}

/// <summary>Tells its subscribers of a source that a scene brings with it. No game uses it yet.</summary>
public sealed class ItemAudioSource : BehaviourBase, IItemAudioSource, ISender
{
    public AudioSourceType Type { get; set; } = AudioSourceType.None;

    public SoundSource? Audio { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[ItemAudioSource] {Name}"; set { } }

    public void Init() => Subscribers.Tell(Message.SetAudioSource, [Audio, Type, this]);

    protected override void OnStart() => Init();
}
