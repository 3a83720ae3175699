using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>A level: its cells, the ways between them, and the end as soon as the last one is painted.</summary>
public sealed class FieldQuiblo : BehaviourBase
{
    /// <summary>Two centres this near in one coordinate stand in one row or column.</summary>
    const float InLine = 0.1f;

    readonly List<CellQuiblo> keyCells = [];
    CellQuiblo[] cells = [];
    DataLevels? dataLevels;
    DataLong? moves;
    Transform? cameraPosition;

    /// <summary>What a painted cell looks like.</summary>
    public Material? KeyMaterial { get; set; }

    /// <summary>Cells whose centres are no further apart are neighbours.</summary>
    public float Size { get; set; } = 1.01f;

    /// <summary>Who made this level: no service, though it has the name of one.</summary>
    [NotAuthored]
    public new GameControllerQuiblo? GameController { get; set; }

    public bool HasEnded { get; private set; }

    public Transform? CameraPosition => cameraPosition ??= Object.Child("Camera Position")?.Transform;

    /// <summary>All cells, in the order that decides between equals.</summary>
    public IReadOnlyList<CellQuiblo> Cells => cells;

    protected override void OnWake()
    {
        cells = [.. Object.GetAllBelow<CellQuiblo>(alsoInactive: true)];
        StartGame();
    }

    protected override void OnDestroy()
    {
        foreach (var cell in cells)
            cell.OnChange.Remove(OnChangeCell);
    }

    public void StartGame()
    {
        keyCells.Clear();
        foreach (var cell in cells)
        {
            if (cell.Type != CellQuibloType.Key)
                continue;
            keyCells.Add(cell);
            cell.OnChange.Add(OnChangeCell);
        }
        dataLevels = Records.Levels.Data;
        moves = Records.Moves.Data;
        moves?.Set(0);
        dataLevels?.StartLevel();
    }

    /// <summary>Null when no cell is marked as the start.</summary>
    public CellQuiblo? GetStart() => Array.Find(cells, cell => cell.IsStart);

    public CellQuiblo? GetNear(Vector3 position)
    {
        CellQuiblo? nearest = null;
        var least = float.PositiveInfinity;
        foreach (var cell in cells)
        {
            var distance = Vector3.DistanceSquared(cell.Transform.Position, position);
            if (distance >= least)
                continue;
            least = distance;
            nearest = cell;
        }
        return nearest;
    }

    /// <summary>The cells that a slide passes, in order; the ball rests on the last.</summary>
    public List<CellQuiblo> GetPath(CellQuiblo? current, string direction)
    {
        var path = new List<CellQuiblo>();
        var from = current;
        while (current is not null && current.NeightboursDict.TryGetValue(direction, out var next))
        {
            current = next.Cell;
            // Neighbours that lead in a circle would keep the ball sliding for ever.
            if (current is null || current == from || path.Contains(current))
                break;
            path.Add(current);
        }
        return path;
    }

    public List<CellQuiblo> GetPath(Vector3 position, string direction) => GetPath(GetNear(position), direction);

    /// <summary>Once only: the last cell may be painted while an ad that skips the level is on its way back.</summary>
    public void EndGame()
    {
        if (HasEnded)
            return;
        HasEnded = true;
        dataLevels?.EndLevel(false, moves?.Value ?? 0);
        GameController?.EndGame();
    }

    void OnChangeCell(CellQuiblo cell)
    {
        keyCells.Remove(cell);
        cell.OnChange.Remove(OnChangeCell);
        if (keyCells.Count == 0)
            EndGame();
    }

    // What a level's template is prepared with. "up" is towards smaller z and "right" towards smaller x, because the
    // camera looks that way.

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
