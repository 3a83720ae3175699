namespace Fairground.Engine;

/// <summary>
/// One playing of a clip. It keeps time by the game's clock, whether anybody hears it or not, and takes a voice
/// only while it can be heard.
/// </summary>
/// <param name="tuning">What the source's pitch is multiplied by for this play.</param>
sealed class Playback(SoundClip clip, float volume, float tuning)
{
    const float Inaudible = 0.0002f;

    // Where it was at a moment of the clock; where it is now follows from that and from how it plays since.
    double position;
    double since = Audio.Now;
    float pitch = 1;
    bool loops;
    bool isPaused;
    Voice? voice;
    int ticket;

    public SoundClip Clip => clip;

    public float Pitch { set => Change(ref pitch, value * tuning); }

    public bool Loops { set => Change(ref loops, value); }

    public bool IsPaused { get => isPaused; set => Change(ref isPaused, value); }

    public bool IsOver => !loops && Position >= clip.Length;

    /// <summary>Seconds from the clip's beginning.</summary>
    public double Position
    {
        get
        {
            var reached = isPaused ? position : position + (Audio.Now - since) * pitch;
            return loops ? reached % clip.Length : Math.Min(reached, clip.Length);
        }
        set
        {
            FallSilent();
            position = Math.Clamp(value, 0, clip.Length);
            since = Audio.Now;
        }
    }

    /// <summary>Once a frame: how loud each ear hears it from now on, and how far motion shifts its pitch.</summary>
    public void Sound(Voices voices, float left, float right, float shift)
    {
        (left, right) = (left * volume, right * volume);
        // Asked this way round, what came out of a division by zero is silent too.
        var isHeard = left + right > Inaudible;
        if (isPaused || Audio.IsPaused || !isHeard)
            FallSilent();
        else if (voice is null)
            Begin(voices, left, right);
        else if (voice.Ticket == ticket)
            voice.Steer(loops, left, right, pitch * shift);
    }

    public void FallSilent()
    {
        if (voice?.Ticket == ticket)
            voice.End();
        voice = null;
    }

    void Begin(Voices voices, float left, float right)
    {
        clip.Prepare();
        voice = voices.TryBegin(clip, Position, loops, left, right, pitch);
        ticket = voice?.Ticket ?? 0;
    }

    void Change<T>(ref T setting, T value)
    {
        position = Position;
        since = Audio.Now;
        setting = value;
    }
}
