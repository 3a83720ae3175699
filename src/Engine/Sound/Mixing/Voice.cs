namespace Fairground.Engine;

/// <summary>
/// One sound as it is being heard. The game steers it and the sound device's thread plays it, without a lock:
/// only the game takes a free voice, only the device's thread frees it again, and neither waits for the other.
/// </summary>
sealed class Voice
{
    /// <summary>The part of the way to a new volume that each sample goes: a jump would click.</summary>
    public const float Haste = 1 / (0.008f * Synth.Rate);

    public const float Inaudible = 0.0005f;
    const int FadeOut = Synth.Rate / 16;

    /// <summary>A sound that isn't prepared in time comes a little late, or not at all.</summary>
    const int LongestWait = Synth.Rate / 4;

    volatile bool isTaken;
    volatile bool isEnding;
    volatile bool loops;
    volatile float wantedLeft;
    volatile float wantedRight;
    volatile float wantedPitch;

    // The device's thread alone changes these while the voice is taken.
    SoundClip clip = null!;
    double position;
    float left;
    float right;
    float pitch;
    int waited;

    /// <summary>What it plays, or has played last; null before its first sound.</summary>
    public SoundClip? Clip => clip;

    /// <summary>Counts up with each sound, so that whoever had the voice before can tell that it is no longer his.</summary>
    public int Ticket { get; private set; }

    public bool TryBegin(SoundClip sound, double seconds, bool looping, float toLeft, float toRight, float atPitch)
    {
        if (isTaken)
            return false;
        clip = sound;
        position = seconds * Synth.Rate;
        Steer(looping, toLeft, toRight, atPitch);
        // From its beginning a sound is heard as it was made, from anywhere else it must rise out of silence.
        (left, right) = seconds == 0 ? (toLeft, toRight) : (0, 0);
        pitch = atPitch;
        waited = 0;
        isEnding = false;
        Ticket++;
        isTaken = true;
        return true;
    }

    public void Steer(bool looping, float toLeft, float toRight, float atPitch) =>
        (loops, wantedLeft, wantedRight, wantedPitch) = (looping, toLeft, toRight, atPitch);

    public void End() => isEnding = true;

    /// <summary>Adds its next samples. Called by the device's thread only.</summary>
    public void AddTo(Span<float> stereo)
    {
        if (!isTaken)
            return;
        if (clip.Samples is { } samples)
            isTaken = Play(samples, stereo);
        else
            isTaken = !isEnding && (loops || (waited += stereo.Length / 2) < LongestWait);
    }

    /// <summary>False when the sound is over.</summary>
    bool Play(Samples samples, Span<float> stereo)
    {
        var data = samples.Data;
        var again = loops;
        // What was made as a loop has no end of its own: played once, it fades before it would begin again.
        var isLeaving = isEnding || (!again && samples.LoopStart > 0 && position > samples.Frames - samples.LoopStart - FadeOut);
        var (toLeft, toRight) = isLeaving ? (0, 0) : (wantedLeft, wantedRight);
        for (var i = 0; i < stereo.Length; i += 2)
        {
            if (position >= samples.Frames && !again)
                return false;
            while (position >= samples.Frames)
                position -= samples.Frames - samples.LoopStart;
            var at = (int)position;
            var next = at + 1 < samples.Frames ? at + 1 : again ? samples.LoopStart : at;
            var part = (float)(position - at);
            stereo[i] += Between(data[2 * at], data[2 * next], part) * left;
            stereo[i + 1] += Between(data[2 * at + 1], data[2 * next + 1], part) * right;
            left += (toLeft - left) * Haste;
            right += (toRight - right) * Haste;
            pitch += (wantedPitch - pitch) * Haste;
            position += pitch;
        }
        return !isLeaving || left + right > Inaudible;
    }

    static float Between(short from, short to, float part) => (from + (to - from) * part) * (1f / short.MaxValue);
}
