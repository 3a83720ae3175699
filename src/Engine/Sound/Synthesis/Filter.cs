/*
 * Filters a signal one sample at a time: Tune must come first, then each LowPass or HighPass call
 * moves the shared state on by one sample.
 */
namespace Fairground.Engine;

/// <summary>A state-variable filter of two poles: stays stable while its edge moves.</summary>
struct Filter
{
    float edge;
    float damping;
    float scale;
    float band;
    float low;

    public void Tune(float hertz, float resonance)
    {
        // The tangent grows without bound towards half the rate, so the edge stops at 0.45 of it.
        edge = MathF.Tan(MathF.PI * Math.Clamp(hertz, 10, 0.45f * Synth.Rate) / Synth.Rate);
        damping = 1 / resonance;
        scale = 1 / (1 + edge * (edge + damping));
    }

    public float LowPass(float input)
    {
        Step(input, out _, out var lowPart);
        return lowPart;
    }

    public float HighPass(float input)
    {
        Step(input, out var bandPart, out var lowPart);
        return input - damping * bandPart - lowPart;
    }

    void Step(float input, out float bandPart, out float lowPart)
    {
        var rest = input - low;
        bandPart = scale * (band + edge * rest);
        lowPart = low + edge * bandPart;
        // Trapezoidal integration: the state mirrors the old value about the output, so 0 and 0.3
        // give 0.6.
        band = 2 * bandPart - band;
        low = 2 * lowPart - low;
    }
}
