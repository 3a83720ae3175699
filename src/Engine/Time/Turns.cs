namespace Fairground.Engine;

/// <summary>
/// Lets things take turns of a sixtieth of a second each. At 60 frames a second every frame is one turn, on other
/// machines everybody comes as often.
/// </summary>
public struct Turns(int count)
{
    int last;

    /// <summary>Once in each frame.</summary>
    public void Next() => last = (last + Time.Sixtieths) % count;

    /// <summary>Whether the turn of the thing with that number has come with this frame.</summary>
    public readonly bool Has(int number) => (last + count - number % count) % count < Time.Sixtieths;
}
