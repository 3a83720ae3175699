namespace Fairground.Engine;

/// <summary>
/// Brings every sound to the same loudness, so that recipes need no balancing by ear. Measured as broadcasters
/// do it, over the loudest tenth of a second, for most sounds of a game are short.
/// </summary>
static class Loudness
{
    /// <summary>Mean square of both channels together: 14 decibels below full scale.</summary>
    const float Target = 0.045f;

    const float HighestPeak = 0.85f;
    const int Window = Synth.Rate / 10;

    public static void Level(Span<float> stereo)
    {
        var peak = 0f;
        foreach (var sample in stereo)
            peak = Math.Max(peak, MathF.Abs(sample));
        if (peak == 0)
            return;
        var gain = Math.Min(MathF.Sqrt(Target / Loudest(stereo)), HighestPeak / peak);
        foreach (ref var sample in stereo)
            sample *= gain;
    }

    /// <summary>The greatest mean square that a window of the sound has, as ears weigh it.</summary>
    public static float Loudest(ReadOnlySpan<float> stereo)
    {
        var ears = (Left: new Weighting(), Right: new Weighting());
        var energies = new float[stereo.Length / 2];
        double sum = 0, loudest = 0;
        for (var i = 0; i < energies.Length; i++)
        {
            var (left, right) = (ears.Left.Hear(stereo[2 * i]), ears.Right.Hear(stereo[2 * i + 1]));
            energies[i] = (float)(left * left + right * right);
            sum += energies[i] - (i >= Window ? energies[i - Window] : 0);
            loudest = Math.Max(loudest, sum);
        }
        return (float)(loudest / Window);
    }

    /// <summary>Ears hear little of the lows and more of the highs: the two filters of ITU-R BS.1770, for 48 kHz.</summary>
    sealed class Weighting
    {
        double shelf1, shelf2, pass1, pass2;

        public double Hear(double input)
        {
            var held = input + 1.69065929318241 * shelf1 - 0.73248077421585 * shelf2;
            var shelf = 1.53512485958697 * held - 2.69169618940638 * shelf1 + 1.19839281085285 * shelf2;
            (shelf2, shelf1) = (shelf1, held);
            held = shelf + 1.99004745483398 * pass1 - 0.99007225036621 * pass2;
            var heard = held - 2 * pass1 + pass2;
            (pass2, pass1) = (pass1, held);
            return heard;
        }
    }
}
