/*
 * Hangs a flat coloured ring under a unit's interpolator when the unit is built, and switches it
 * off at its death. Both handlers find the ring by its name there, so no list of rings is kept.
 * The meshes and the material are shared, and only the tint differs from unit to unit.
 */
namespace Fairground.Rookmere;

/// <summary>A ring around the feet says whose somebody is: the player's own is the thickest. The dead lose theirs.</summary>
public sealed class FootRingSystem : SceneSystem
{
    const string Ring = "FootRing";

    /// <summary>Just above the paving, or the two would flicker.</summary>
    const float Height = 0.09f;

    static readonly Mesh other = Circle(1.15f, 0.2f), own = Circle(1.4f, 0.32f);

    static readonly Material bright = new() { Look = Look.Unlit };

    protected override void Join()
    {
        Hear(UnitComponent.OnInit, OnInit);
        Hear(UnitComponent.OnDeath, OnDeath);
    }

    void OnInit(UnitComponent unit)
    {
        // A unit announced twice keeps its first ring.
        if (unit.PController is not { } controller || controller.Interpolator.Child(Ring) is not null)
            return;
        controller.Interpolator.Add(new SceneObject(Ring, new(0, Height, 0))
        {
            new MeshDrawer { Mesh = controller.IsMine ? own : other, Material = bright, Tint = ColorOf(controller.Team), CastsShadow = false },
        });
    }

    /// <summary>
    /// The colour for nobody's team goes first, then the game manager's, and the player's own
    /// colour is the last resort.
    /// </summary>
    static Color ColorOf(int team) => TeamColors.OfNobody(team) ?? GameManager?.GetColor(team) ?? TeamColors.Own;

    void OnDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? kind) =>
        dead.PController?.Interpolator.Child(Ring)?.Active = false;

    static Mesh Circle(float radius, float width)
    {
        const int pieces = 24;
        var ring = new MeshBuilder();
        for (var i = 0; i < pieces; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / pieces);
            // Pieces stand 0.26 of the radius apart and are 0.29 long, so they overlap and leave
            // no gaps; the turn keeps their width pointing outwards.
            ring.Add(MeshShapes.Plane(width, radius * 0.29f), Color.White, new(radius * cos, 0, radius * sin), new(0, -i * 360f / pieces, 0));
        }
        return ring.Build();
    }
}
