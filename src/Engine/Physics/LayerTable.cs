namespace Fairground.Engine;

/// <summary>Which layers meet: one bit for each pair.</summary>
sealed class LayerTable
{
    const int Count = 32;

    readonly int[] rows = Enumerable.Repeat(~0, Count).ToArray();

    /// <summary>What the lines of the games' own tables name, where there is one.</summary>
    readonly LayerMask?[] named = new LayerMask?[Count];

    public bool CanMeet(int layer, int other) => (rows[layer % Count] >> other & 1) != 0;

    /// <summary>All that a layer meets, one bit for each.</summary>
    public int MetBy(int layer) => rows[layer % Count];

    public void LetMeet(int layer, int other, bool meet)
    {
        Set(layer, other, meet);
        Set(other, layer, meet);
    }

    public void LetMeet(ReadOnlySpan<(Layer Layer, LayerMask Met)> lines)
    {
        foreach (var (layer, met) in lines)
            named[layer] = met;
        foreach (var (layer, _) in lines)
        {
            for (var other = 0; other < Count; other++)
                LetMeet(layer, other, named[layer]!.Value.Has(other) || named[other]?.Has(layer) == true);
        }
    }

    void Set(int row, int column, bool meet) =>
        rows[row] = meet ? rows[row] | 1 << column : rows[row] & ~(1 << column);
}
