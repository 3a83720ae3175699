namespace Fairground.Rookmere;

/// <summary>Shows where the ring is: a white border, and beyond it the street turns violet.</summary>
public sealed class RingView : Component
{
    // The ground is crossed out rather than tinted: what one can see through has to be sorted, and this has not.
    static readonly Look outside = new("ring", """
        vec2 way = world.xz - numbers.yz;
        float beyond = length(way) - sqrt(numbers.x);
        if (beyond < 0) discard;
        bool isBorder = beyond < 1.2;
        bool isStripe = fract((world.x + world.z) * 0.06 - time * 0.1) > 0.5;
        ivec2 pixel = ivec2(gl_FragCoord.xy);
        if (!isBorder && (((pixel.x + pixel.y) & 1) == 0 || (!isStripe && (pixel.x & 1) == 0))) discard;
        color = isBorder ? vec4(1) : vec4(0.78, 0.32, 1, 1);
        glow = 1;
        """, "range", "x", "z");

    /// <summary>Lies over the whole map.</summary>
    public MeshDrawer? Ground { get; set; }

    public static SceneObject Make()
    {
        var ground = new MeshDrawer { Mesh = MeshShapes.Plane(900, 900), Material = new() { Look = outside }, CastsShadow = false };
        SceneObject place = new("Ring", new(0, 0.4f, 0)) { ground };
        place.Active = false;
        return new("RingView") { new RingView { Ground = ground }, place };
    }

    protected override void OnLateUpdate()
    {
        if (Ground is not { } ground)
            return;
        ground.Object.Active = BattleRoyalSystem.Active && BattleRoyalSystem.Constricting;
        if (!ground.Object.Active)
            return;
        var look = ground.OwnMaterial;
        (look["range"], look["x"], look["z"]) = (BattleRoyalSystem.CurrentRangeSq, BattleRoyalSystem.Center.X, BattleRoyalSystem.Center.Y);
    }
}
