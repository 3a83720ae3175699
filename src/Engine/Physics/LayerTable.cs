namespace Fairground.Engine;

/// <summary>Which layers meet: one bit for each pair.</summary>
sealed class LayerTable
{
    const int Count = 32;

    readonly int[] rows = Enumerable.Repeat(~0, Count).ToArray();

    public bool CanMeet(int layer, int other) => (rows[layer % Count] >> other & 1) != 0;

    /// <summary>All that a layer meets, one bit for each.</summary>
    public int MetBy(int layer) => rows[layer % Count];

    public void LetMeet(int layer, int other, bool meet)
    {
        Set(layer, other, meet);
        Set(other, layer, meet);
    }

    void Set(int row, int column, bool meet) =>
        rows[row] = meet ? rows[row] | 1 << column : rows[row] & ~(1 << column);
}
