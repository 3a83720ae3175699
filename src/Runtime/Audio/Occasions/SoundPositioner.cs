using System.Numerics;

namespace Fairground.Runtime;

/// <summary>What is heard on one occasion: one of several sounds, not too often and perhaps a moment later.</summary>
public sealed class SoundPositioner
{
    readonly List<int> denySounds = [];
    double lastTime;

    public EffectTarget Target { get; set; }

    /// <summary>Numbers of the sound library.</summary>
    public List<int> RandomSounds { get; set; } = [];

    /// <summary>How many picks in a row differ; see <see cref="RandomPick"/>.</summary>
    public int UniqueRandomElementsCount { get; set; } = 1;

    /// <summary>Seconds.</summary>
    public float Delay { get; set; }

    /// <summary>The least seconds between two plays.</summary>
    public float Offset { get; set; } = 0.25f;

    /// <summary>From 0 to 1.</summary>
    public float Probability { get; set; } = 1;

    public void Play(ISounds sounds, Vector3 position)
    {
        if (Time.Now - lastTime < Offset)
            return;
        lastTime = Time.Now;
        if (Chance.Range(0f, 1f) <= Probability)
            PlayAlways(sounds, position);
    }

    /// <summary>0 when there are none to choose from.</summary>
    public int GetTrueRandom() => RandomPick.Draw(RandomSounds, denySounds, UniqueRandomElementsCount);

    internal void PlayAlways(ISounds sounds, Vector3 position)
    {
        if (RandomSounds.Count > 0)
            sounds.Play(GetTrueRandom(), position);
    }
}
