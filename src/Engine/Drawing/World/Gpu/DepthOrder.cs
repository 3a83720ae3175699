namespace Fairground.Engine;

/// <summary>Sorts what one can see through: each has to be drawn over what lies behind it.</summary>
sealed class DepthOrder
{
    Drawer[] drawers = new Drawer[16];
    (int Order, float Nearness)[] keys = new (int, float)[16];
    int count;

    public void Clear() => count = 0;

    public void Add(Drawer drawer, float depth)
    {
        if (count == drawers.Length)
        {
            Array.Resize(ref drawers, 2 * count);
            Array.Resize(ref keys, 2 * count);
        }
        (drawers[count], keys[count]) = (drawer, (drawer.Order, -depth));
        count++;
    }

    public ReadOnlySpan<Drawer> FarthestFirst()
    {
        keys.AsSpan(0, count).Sort(drawers.AsSpan(0, count));
        return drawers.AsSpan(0, count);
    }
}
