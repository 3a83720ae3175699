using System.Numerics;

namespace Fairground.Engine;

/// <summary>How a sound grows softer with distance.</summary>
public enum Rolloff
{
    /// <summary>As in the open: twice as far, half as loud.</summary>
    Natural,

    /// <summary>Evenly from the least to the greatest distance.</summary>
    Linear,
}

/// <summary>Plays sounds, heard everywhere or from the place of its object. Silent while that is inactive.</summary>
public sealed class SoundSource : Component
{
    const float HighestPitch = 16;

    /// <summary>In metres a second.</summary>
    const float SpeedOfSound = 343;

    /// <summary>Whatever seems to be faster didn't move but was put somewhere else.</summary>
    const float HighestSpeed = 150;

    static readonly Predicate<Playback> isOver = playback => playback.IsOver;
    static readonly Predicate<Playback> isGoingOn = playback => playback is { IsOver: false, IsPaused: false };

    readonly List<Playback> playbacks = [];
    Playback? main;
    float volume = 1;
    float pitch = 1;
    bool loops;
    float lastDistance;

    public SoundClip? Clip { get; set; }

    /// <summary>Where the options set its volume.</summary>
    public SoundGroup? Group { get; set; }

    public float Volume { get => volume; set => volume = Limit(value, 1); }

    /// <summary>The speed too: 2 is an octave higher and half as long.</summary>
    public float Pitch
    {
        get => pitch;
        set
        {
            pitch = Limit(value, HighestPitch);
            foreach (var playback in playbacks)
                playback.Pitch = pitch;
        }
    }

    public bool Loops
    {
        get => loops;
        set
        {
            loops = value;
            if (main is not null)
                main.Loops = value;
        }
    }

    /// <summary>Begins whenever its object becomes active.</summary>
    public bool PlaysOnEnable { get; set; }

    /// <summary>From 0, heard everywhere, to 1, heard from its place.</summary>
    public float SpatialBlend { get; set; }

    /// <summary>Nearer than this it doesn't grow louder.</summary>
    public float MinDistance { get; set; } = 1;

    /// <summary>Farther than this it isn't heard.</summary>
    public float MaxDistance { get; set; } = 500;

    public Rolloff Rolloff { get; set; }

    /// <summary>Its loudness, from 0 to 1, by the distance: in place of <see cref="Rolloff"/> and its limits.</summary>
    public Curve? Falloff { get; set; }

    /// <summary>How much higher it sounds while it comes nearer, and lower while it leaves: 1 as in nature, 0 not at all.</summary>
    public float Doppler { get; set; }

    /// <summary>Stays true while the whole game's sound is paused, and turns false while this source alone is.</summary>
    public bool IsPlaying => playbacks.Exists(isGoingOn);

    /// <summary>It was paused and can go on.</summary>
    public bool IsPaused => main is { IsPaused: true };

    /// <summary>Seconds from the clip's beginning.</summary>
    [NotAuthored]
    public float TimePosition
    {
        get => (float)(main?.Position ?? 0);
        set
        {
            if (main is not null)
                main.Position = value;
        }
    }

    protected override void OnEnable()
    {
        if (PlaysOnEnable)
            Play();
    }

    protected override void OnDisable() => Stop();

    /// <summary>From the beginning, or from where it was paused.</summary>
    public void Play()
    {
        if (!IsRunning || Clip is null)
            return;
        if (main is { IsPaused: true })
        {
            main.IsPaused = false;
            return;
        }
        if (main is not null)
            End(main);
        main = Begin(Clip, 1);
        main.Loops = loops;
    }

    /// <summary>Plays a sound over whatever plays already. It can't be paused, but stops with the source.</summary>
    public void PlayOnce(SoundClip clip, float atVolume = 1)
    {
        if (IsRunning)
            Begin(clip, atVolume);
    }

    public void Pause()
    {
        if (main is not null)
            main.IsPaused = true;
    }

    public void Stop()
    {
        while (playbacks.Count > 0)
            End(playbacks[^1]);
        main = null;
    }

    /// <summary>The part of its volume that reaches somebody at that distance.</summary>
    internal float LoudnessAt(float distance)
    {
        if (Falloff is not null)
            return Falloff.At(distance);
        if (distance <= MinDistance)
            return 1;
        if (distance >= MaxDistance)
            return 0;
        if (Rolloff == Rolloff.Linear)
            return (MaxDistance - distance) / (MaxDistance - MinDistance);
        // Natural loudness never quite ends: it is lowered so that it does, at the greatest distance.
        var (near, last) = (MinDistance / distance, MinDistance / MaxDistance);
        return (near - last) / (1 - last);
    }

    /// <summary>Once a frame while it plays. False when there is nothing more to hear.</summary>
    internal bool Sound(in Ear ear)
    {
        playbacks.RemoveAll(isOver);
        if (main is { IsOver: true })
            main = null;
        if (Audio.Voices is { } voices)
            Sound(voices, ear);
        return playbacks.Count > 0;
    }

    void Sound(Voices voices, in Ear ear)
    {
        var gain = volume * (Group?.Gain ?? 1);
        var (left, right) = ear.Hear(this);
        var shift = Doppler == 0 ? 1 : ShiftFor(Vector3.Distance(ear.Position, Transform.Position));
        foreach (var playback in playbacks)
            playback.Sound(voices, left * gain, right * gain, shift);
    }

    float ShiftFor(float distance)
    {
        var speed = (distance - lastDistance) / Time.Delta;
        lastDistance = distance;
        // Asked this way round, a game that stands still shifts nothing.
        return MathF.Abs(speed) < HighestSpeed ? SpeedOfSound / (SpeedOfSound + speed * Doppler) : 1;
    }

    Playback Begin(SoundClip clip, float atVolume)
    {
        // Heard everywhere it would be the same once more. From a place of its own it may be the one that matters.
        var isHeard = SpatialBlend > 0 || clip.IsLoop || !Audio.Repeats.ComesTooSoon(clip);
        // One that isn't keeps time all the same.
        var playback = isHeard
            ? new Playback(clip, clip.Loud.Volume * atVolume, Audio.Repeats.Begin(clip)) { Pitch = pitch }
            : new Playback(clip, 0, 1) { Pitch = pitch };
        playbacks.Add(playback);
        Audio.Add(this);
        return playback;
    }

    // What is no number counts as 0.
    static float Limit(float value, float most) => value > 0 ? Math.Min(value, most) : 0;

    void End(Playback playback)
    {
        playback.FallSilent();
        playbacks.Remove(playback);
        Audio.Repeats.End(playback.Clip);
    }
}
