using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>
/// The wet paint on a level: one skin over all painted cells that flows out from where the ball has come, thick in
/// the middle and thin at its rim. It is worked out anew only while some of it still flows.
/// </summary>
public sealed class PaintSheet : Component
{
    const float SecondsToFlow = 0.18f;

    readonly List<(CellQuiblo Cell, Vector2 From, double Since)> flowing = [];
    readonly Mesh mesh = new();
    PaintSurface? surface;
    MeshDrawer drawer = null!;

    /// <summary>Where the top of the tiles is, above the middle of a cell.</summary>
    public float Height { get; set; } = 0.5f;

    protected override void OnStart()
    {
        var cells = Object.Parent!.GetAllBelow<CellQuiblo>();
        surface = new PaintSurface(cells.ConvertAll(cell => Flat(cell.Transform.LocalPosition)), Height);
        surface.Reserve(mesh);
        drawer = Get<MeshDrawer>()!;
        foreach (var cell in cells)
        {
            if (cell.Marked)
                Flow(cell);
            else
                Listen(cell.OnChange, Flow);
        }
    }

    protected override void OnLateUpdate()
    {
        if (flowing.Count == 0 || surface is null)
            return;
        for (var i = flowing.Count - 1; i >= 0; i--)
        {
            var (cell, from, since) = flowing[i];
            var part = Math.Min(1, (float)(Time.Now - since) / SecondsToFlow);
            surface.Cover(Flat(cell.Transform.LocalPosition), from, Easing.At(Ease.OutCubic, part));
            if (part >= 1)
                flowing.RemoveAt(i);
        }
        surface.Write(mesh);
        // Set anew, it is measured anew.
        drawer.Mesh = mesh;
    }

    void Flow(CellQuiblo cell)
    {
        // The ball comes from a painted neighbour, and the paint with it.
        var place = Flat(cell.Transform.LocalPosition);
        var from = place;
        foreach (var neighbour in cell.NeightBours)
        {
            if (neighbour.Cell is { Marked: true } painted)
                from = (place + Flat(painted.Transform.LocalPosition)) / 2;
        }
        flowing.Add((cell, from, Time.Now));
    }

    static Vector2 Flat(Vector3 place) => new(place.X, place.Z);
}
