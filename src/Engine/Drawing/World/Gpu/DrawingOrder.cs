namespace Fairground.Engine;

/// <summary>Sorts what has to be drawn by how far away it is.</summary>
sealed class DrawingOrder
{
    Drawer[] drawers = new Drawer[16];
    (int Order, float Place)[] keys = new (int, float)[16];
    int count;

    public void Clear() => count = 0;

    /// <param name="order">Of two, the one with the lower number comes first, else the one with the lower place.</param>
    public void Add(Drawer drawer, int order, float place)
    {
        if (count == drawers.Length)
        {
            Array.Resize(ref drawers, 2 * count);
            Array.Resize(ref keys, 2 * count);
        }
        (drawers[count], keys[count]) = (drawer, (order, place));
        count++;
    }

    public ReadOnlySpan<Drawer> Sort()
    {
        keys.AsSpan(0, count).Sort(drawers.AsSpan(0, count));
        return drawers.AsSpan(0, count);
    }
}
