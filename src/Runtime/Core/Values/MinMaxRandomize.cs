namespace Fairground.Runtime;

/// <summary>A range that gives another number each time. No game uses it yet.</summary>
public sealed class MinMaxRandomize(float min, float max)
{
    public MinMaxRandomize() : this(0, 1) { }

    public float Min { get; set; } = min;

    public float Max { get; set; } = max;

    public float Random => Chance.Range(Min, Max);
}
