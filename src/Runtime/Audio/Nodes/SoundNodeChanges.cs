using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Plays its output and changes each of the sources that this starts.</summary>
public abstract class SoundNodeChange : SoundNodeSimple
{
    public override List<SoundSource>? Play(Vector3 position)
    {
        Sources = Output?.Play(position);
        foreach (var source in Sources ?? [])
            Change(source);
        return Sources;
    }

    protected abstract void Change(SoundSource source);
}

/// <summary>Goes on and on.</summary>
public sealed class SoundNodeLoop : SoundNodeChange
{
    protected override void Change(SoundSource source) => source.Loops = true;
}

/// <summary>Plays in another group, whose volume then counts. No game uses it yet.</summary>
public sealed class SoundNodeMixer : SoundNodeChange
{
    public SoundGroup? AudioMixerGroup { get; set; }

    protected override void Change(SoundSource source) => source.Group = AudioMixerGroup;
}

/// <summary>Each time a little louder or softer. No game uses it yet.</summary>
public sealed class SoundNodeVolume : SoundNodeChange
{
    public MinMaxRandomize Volume { get; set; } = new(0.9f, 1);

    protected override void Change(SoundSource source) => source.Volume = Volume.Random;
}

/// <summary>Each time a little higher or lower. No game uses it yet.</summary>
public sealed class SoundNodeRandomPitch : SoundNodeChange
{
    public MinMaxRandomize Pitch { get; set; } = new(0.95f, 1.05f);

    protected override void Change(SoundSource source) => source.Pitch = Pitch.Random;
}

/// <summary>Sounds from where this node is, also when that moves.</summary>
public sealed class SoundNodeTranform : SoundNodeChange
{
    protected override void Change(SoundSource source)
    {
        if (!source.IsAlive())
        {
            Log.Error($"Source is null! {Name}", this);
            return;
        }
        if (source.Clip is null)
        {
            Log.Error($"Source clip is null! {Name}", this);
            return;
        }
        source.Stop();
        source.Object.SetParent(Object, keepWorldPlace: false);
        source.Transform.LocalPosition = Vector3.Zero;
        source.Play();
    }
}
