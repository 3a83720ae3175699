namespace Fairground.Engine;

/// <summary>
/// The sound of a room: eight delays of unrelated lengths, each of which feeds all others, so that the
/// reflections soon come too dense to be told apart.
/// </summary>
sealed class Reverb
{
    static readonly int[] lengths = [1433, 1601, 1867, 2053, 2251, 2399, 2617, 2797];
    static readonly int[] diffuserLengths = [142, 277, 379, 509];
    const float Dullness = 0.35f;
    const float Diffusion = 0.6f;

    readonly float strength;
    readonly float[][] lines = Array.ConvertAll(lengths, length => new float[length]);
    readonly float[][] diffusers = Array.ConvertAll(diffuserLengths, length => new float[length]);
    readonly float[] keeps;
    readonly float[] heard = new float[lengths.Length];
    readonly float[] dulled = new float[lengths.Length];

    public Reverb(in SoundSpace space)
    {
        strength = space.Reverb * 0.5f;
        var seconds = space.ReverbSeconds;
        // Each way through a line takes away its share of the 60 decibels.
        keeps = Array.ConvertAll(lengths, length => MathF.Pow(10, -3 * length / (seconds * Synth.Rate)));
    }

    public void Add(Span<float> left, Span<float> right)
    {
        for (var i = 0; i < left.Length; i++)
        {
            Step(i, Diffuse(i, (left[i] + right[i]) / 2));
            left[i] += strength * (heard[0] - heard[2] + heard[4] - heard[6]);
            right[i] += strength * (heard[1] - heard[3] + heard[5] - heard[7]);
        }
    }

    void Step(int sample, float input)
    {
        var sum = 0f;
        for (var k = 0; k < lines.Length; k++)
        {
            heard[k] = lines[k][sample % lines[k].Length];
            dulled[k] += (heard[k] * keeps[k] - dulled[k]) * (1 - Dullness);
            sum += dulled[k];
        }
        for (var k = 0; k < lines.Length; k++)
            lines[k][sample % lines[k].Length] = input + dulled[k] - sum * 2 / lines.Length;
    }

    // Smears a click into a breath: without it the first reflections rattle.
    float Diffuse(int sample, float input)
    {
        foreach (var line in diffusers)
        {
            ref var past = ref line[sample % line.Length];
            var output = past - Diffusion * input;
            past = input + Diffusion * output;
            input = output;
        }
        return input;
    }
}
