namespace Fairground.Quiblo;

// What a level's template is prepared with. "up" is towards smaller z and "right" towards smaller x, because the
// camera looks that way.
public sealed partial class FieldQuiblo
{
    /// <summary>Two centres this near in one coordinate stand in one row or column.</summary>
    const float InLine = 0.1f;

    /// <summary>Finds out which cells are neighbours. Copies of the level know it from then on.</summary>
    public void Init()
    {
        cells = [.. Object.GetAllBelow<CellQuiblo>(alsoInactive: true)];
        foreach (var cell in cells)
        {
            cell.NeightBours.Clear();
            foreach (var other in cells)
            {
                if (other != cell && DirectionTo(cell, other) is { } direction)
                    cell.NeightBours.Add(new CellNeightBour { Direction = direction, Cell = other });
            }
        }
    }

    string? DirectionTo(CellQuiblo cell, CellQuiblo other)
    {
        var way = cell.Transform.Position - other.Transform.Position;
        if (way.Length() > Size)
            return null;
        if (MathF.Abs(way.X) < InLine)
            return way.Z > 0 ? "up" : "down";
        if (MathF.Abs(way.Z) < InLine)
            return way.X > 0 ? "right" : "left";
        return null;
    }
}
