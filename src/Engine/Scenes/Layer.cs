namespace Fairground.Engine;

/// <summary>
/// One of the 32 kinds of things that cameras, physics and rays tell from each other. A family of games lists its own in
/// one class, so that each number stands in one place.
/// </summary>
public readonly record struct Layer(int Number, string Name)
{
    public static implicit operator int(Layer layer) => layer.Number;

    public static LayerMask operator |(Layer one, Layer other) => (LayerMask)one | other;

    public override string ToString() => Name;
}

/// <summary>Some layers: all of them unless told otherwise.</summary>
public readonly record struct LayerMask
{
    readonly int leftOut;

    LayerMask(int bits) => leftOut = ~bits;

    public static LayerMask All => default;

    public static LayerMask None => new(0);

    /// <summary>One bit for each.</summary>
    internal int Bits => ~leftOut;

    public bool Has(int layer) => (Bits >> layer & 1) != 0;

    public static implicit operator LayerMask(Layer layer) => new(1 << layer.Number);

    public static implicit operator LayerMask(int bits) => new(bits);

    public static LayerMask operator |(LayerMask one, LayerMask other) => new(one.Bits | other.Bits);

    /// <summary>All others.</summary>
    public static LayerMask operator ~(LayerMask mask) => new(~mask.Bits);
}
