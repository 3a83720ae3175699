namespace Fairground.Runtime;

/// <summary>How the sounds of one mixer name are played: all take over the settings of its source.</summary>
public sealed class AudioMixerSource
{
    /// <summary>For log lines only.</summary>
    public string Name { get; set; } = "Source";

    public string Mixer { get; set; } = "UI";

    public SoundSource? Source { get; set; }

    public SoundGroup? MixerGroup { get; set; }

    public void Init()
    {
        if (Source is null)
            Log.Error($"Source of mixer settings '{Name}' was not found! Mixer: {MixerGroup}");
        else
            Source.Group = MixerGroup;
    }

    /// <summary>Without a source of its own it leaves all but the group as it is.</summary>
    internal void ApplyTo(SoundSource taken)
    {
        var from = Source ?? new SoundSource { Group = MixerGroup };
        taken.Volume = from.Volume;
        taken.Loops = from.Loops;
        taken.Group = from.Group;
        taken.MaxDistance = from.MaxDistance;
        taken.MinDistance = from.MinDistance;
        taken.SpatialBlend = from.SpatialBlend;
        taken.Rolloff = from.Rolloff;
        taken.Falloff = from.Falloff;
        taken.Doppler = from.Doppler;
        taken.Pitch = from.Pitch;
    }
}
