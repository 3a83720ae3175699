namespace Fairground.Engine;

/// <summary>Repeats that wander from one ear to the other and grow duller and softer.</summary>
static class Echo
{
    const float DullHertz = 2800;

    public static void Add(in SoundSpace space, Span<float> left, Span<float> right)
    {
        var delay = Math.Max(1, Synth.Frames(space.EchoSeconds));
        var toLeft = new float[delay];
        var toRight = new float[delay];
        Filter dullLeft = default, dullRight = default;
        dullLeft.Tune(DullHertz, 0.7f);
        dullRight.Tune(DullHertz, 0.7f);
        for (int i = 0, at = 0; i < left.Length; i++, at = (at + 1) % delay)
        {
            var (echoLeft, echoRight) = (toLeft[at], toRight[at]);
            // The sound goes into one side only: its repeats then take turns.
            toLeft[at] = dullLeft.LowPass((left[i] + right[i]) / 2 + echoRight * SoundSpace.EchoKeeps);
            toRight[at] = dullRight.LowPass(echoLeft * SoundSpace.EchoKeeps);
            left[i] += echoLeft * space.Echo;
            right[i] += echoRight * space.Echo;
        }
    }
}
