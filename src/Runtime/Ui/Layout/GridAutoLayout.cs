using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Gives the cells of a grid the size at which its columns fill it. No game uses it yet.</summary>
public sealed class GridAutoLayout : BehaviourBase
{
    float size = float.NaN;

    public GridLayout? GridLayout { get; set; }

    /// <summary>So many rows have to fit as well; -1 for no limit.</summary>
    public int MaxRows { get; set; } = -1;

    /// <summary>Cells are as high as they are wide.</summary>
    public bool AutoHeight { get; set; } = true;

    protected override void OnUpdate()
    {
        if (GridLayout is null || GridLayout.Rect.Width == size)
            return;
        size = GridLayout.Rect.Width;
        SetSize();
    }

    // The padding counts twice, and so does the gap where there is no limit: the designs leave that much air.
    public void SetSize()
    {
        if (GridLayout is not { } grid)
            return;
        var (room, padding, gap) = (grid.Rect.Size, grid.Padding.Size, grid.Spacing);
        var width = (room.X - 2 * padding.X - gap.X * (MaxRows - 1)) / Math.Max(1, grid.Columns);
        if (MaxRows > 0 && AutoHeight)
            width = MathF.Min(width, (room.Y - padding.Y) / MaxRows - (gap.Y / MaxRows - 1));
        grid.CellSize = new Vector2(width, AutoHeight ? width : grid.CellSize.Y);
    }
}
