using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Takes a roof or a treetop away while the camera follows somebody below or behind it, or somebody near him lies there.</summary>
public sealed class RoofLift : BehaviourBase
{
    /// <summary>What lies just beside a roof is hidden as well, and more of it far from the middle of the picture.</summary>
    const float Beside = 0.5f, FarBeside = 1.8f;

    /// <summary>A wall hides that part of its height of the ground right behind it.</summary>
    const float ByHeight = 0.58f;

    /// <summary>So much can be seen around the middle.</summary>
    const float Seen = 11;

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

    /// <summary>As walls do, it only hides whoever is right behind one: behind the building, or in it by the southern wall.</summary>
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

    bool IsInTheWay()
    {
        if (MainCamera?.Transform.Position is not { } middle)
            return false;
        if (Hides(middle, Beside))
            return true;
        var people = (GameManager as GameManagerNoxhall)?.People;
        for (var i = 0; i < people?.Count; i++)
        {
            if (people[i] is { CurrentState: PlayerState.Knocked, Transform.Position: var place }
                && Vector3.Distance(place, middle) < Seen && Hides(place, FarBeside))
                return true;
        }
        return false;
    }

    // The camera looks to the north.
    bool Hides(Vector3 place, float beside) => place.X > Area.Min.X - beside && place.X < Area.Max.X + beside
        && place.Z > Area.Min.Z - Beside && place.Z < Area.Max.Z + Behind
        && (!OnlyBehind || place.Z > Area.Max.Z - Beside || IsAtSouthernWall(place.Z - Area.Min.Z - Beside));

    bool IsAtSouthernWall(float inside) => inside > 0 && inside < Area.Max.Y * ByHeight;
}
