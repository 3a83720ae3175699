using System.Numerics;

namespace Fairground.Engine;

/// <summary>Children in cells of one size, row by row from the top.</summary>
public sealed class GridLayout : LayoutGroup
{
    Vector2 cellSize = new(100, 100);
    Vector2 spacing;
    int columns;

    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }

    public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Cells in a row; 0 stands for as many as fit.</summary>
    public int Columns { get => columns; set => Set(ref columns, value); }

    private protected override LayoutSize MeasureMembers(int axis)
    {
        if (axis == 1)
        {
            var height = Length(1, Rows);
            return new(height, height, 0);
        }
        // Without a number of columns it would rather be a square, but one column is enough.
        var preferred = columns > 0 ? columns : (int)MathF.Ceiling(MathF.Sqrt(Members.Count));
        return new(Length(0, columns > 0 ? columns : 1), Length(0, preferred), 0);
    }

    internal override void Arrange(int axis)
    {
        var spare = MathF.Max(0, Rect.Size[axis] - Length(axis, axis == 0 ? UsedColumns : Rows));
        var first = PaddingBefore(axis) + spare * AlignBefore(axis);
        for (var i = 0; i < Members.Count; i++)
        {
            var cell = axis == 0 ? i % UsedColumns : i / UsedColumns;
            Put(Members[i], axis, first + cell * (cellSize[axis] + spacing[axis]), cellSize[axis]);
        }
    }

    internal override bool Sizes(int axis) => true;

    int Rows => (Members.Count + UsedColumns - 1) / UsedColumns;

    // A hair more room than there is, so that rounding never costs a column.
    int UsedColumns => Math.Clamp(
        columns > 0 ? columns : (int)((Rect.Width - Padding.Size.X + spacing.X + 0.01f) / (cellSize.X + spacing.X)),
        1,
        Math.Max(1, Members.Count));

    float Length(int axis, int cells) =>
        Padding.Size[axis] + cells * cellSize[axis] + Math.Max(0, cells - 1) * spacing[axis];
}
