namespace Fairground.Engine;

/// <summary>
/// Things of one kind go to the graphics card together. This finds the earliest batch that a thing may join
/// without changing what covers what: none of those after it has painted where the thing lies.
/// </summary>
sealed class PaintOrder
{
    const int Cells = 64;

    readonly List<int> kinds = [];

    /// <summary>For each cell of the painting, how many batches there are up to the last one that painted in it.</summary>
    readonly int[] covers = new int[Cells * Cells];

    Rect area;

    public int KindOf(int batch) => kinds[batch];

    public void Begin(Rect paintedArea)
    {
        area = paintedArea;
        kinds.Clear();
        Array.Clear(covers);
    }

    public int Place(Rect bounds, int kind)
    {
        var (left, right) = (ColumnOf(bounds.X), ColumnOf(bounds.Right));
        var (bottom, top) = (RowOf(bounds.Y), RowOf(bounds.Top));
        var last = 0;
        for (var row = bottom; row <= top; row++)
        {
            foreach (var cover in covers.AsSpan(row * Cells + left, right - left + 1))
                last = Math.Max(last, cover);
        }
        var batch = Math.Max(0, last - 1);
        while (batch < kinds.Count && kinds[batch] != kind)
            batch++;
        if (batch == kinds.Count)
            kinds.Add(kind);
        for (var row = bottom; row <= top; row++)
            covers.AsSpan(row * Cells + left, right - left + 1).Fill(batch + 1);
        return batch;
    }

    int ColumnOf(float x) => Math.Clamp((int)((x - area.X) / area.Width * Cells), 0, Cells - 1);

    int RowOf(float y) => Math.Clamp((int)((y - area.Y) / area.Height * Cells), 0, Cells - 1);
}
