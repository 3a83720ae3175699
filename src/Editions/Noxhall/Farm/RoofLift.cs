namespace Fairground.Noxhall;

/// <summary>Takes a roof or a treetop away while the camera follows somebody below or behind it.</summary>
public sealed class RoofLift : BehaviourBase
{
    /// <summary>What lies just beside a roof is hidden as well.</summary>
    const float Beside = 0.5f;

    const float Speed = 8, Nothing = 0.04f, Whole = 0.97f;

    /// <summary>Leaves out more and more pixels: that costs less than to see through it.</summary>
    static readonly Look lifting = new("lifting roof", """
        const float steps[16] = float[](0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5);
        ivec2 at = ivec2(gl_FragCoord.xy) & 3;
        if (steps[at.y * 4 + at.x] / 16 >= numbers.x) discard;
        """, "left");

    MeshDrawer roof = null!;
    float left = 1;

    /// <summary>How far it hides the ground behind it.</summary>
    public float Behind { get; set; } = 4.5f;

    /// <summary>Only hides whoever stands behind the building, as a wall does, and nobody in it.</summary>
    public bool OnlyBehind { get; set; }

    /// <summary>The part that stays to be seen.</summary>
    public float Rest { get; set; }

    /// <summary>Of the building or tree, in the world.</summary>
    public Bounds Area { get; set; }

    protected override void OnWake() => roof = Get<MeshDrawer>()!;

    protected override void OnUpdate()
    {
        var goal = IsInTheWay() ? Rest : 1;
        if (left == goal)
            return;
        left = MathF.Abs(goal - left) < 0.01f ? goal : Easing.Towards(left, goal, Speed);
        roof.Enabled = left > Nothing;
        roof.OwnMaterial.Look = left < Whole ? lifting : Look.Lit;
        roof.OwnMaterial["left"] = left;
    }

    // The camera looks to the north.
    bool IsInTheWay() => MainCamera?.Transform.Position is { } middle
        && middle.X > Area.Min.X - Beside && middle.X < Area.Max.X + Beside
        && middle.Z > (OnlyBehind ? Area.Max.Z - Beside : Area.Min.Z - Beside) && middle.Z < Area.Max.Z + Behind;
}
