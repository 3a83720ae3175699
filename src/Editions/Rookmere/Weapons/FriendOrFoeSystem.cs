using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Everybody who fights stands in a ring of his team's colour, and loses the ring with his life.</summary>
public sealed class FriendOrFoeSystem : SceneSystem
{
    public const string RingName = "TeamRing";

    /// <summary>Up to its outer edge.</summary>
    public const float RingRadius = 1.35f;

    static readonly Material material = new() { Glow = 0.9f };

    static readonly Mesh ring = Circle(RingRadius - 0.1f, 0.2f), ownRing = Circle(1.5f, 0.34f);

    protected override void Join()
    {
        Hear(UnitComponent.OnInit, Add);
        Hear(UnitComponent.OnDeath, (dead, _, _) => dead.ModelNode.Alive()?.Object.Child(RingName)?.Active = false);
    }

    static void Add(UnitComponent unit)
    {
        if (unit.ModelNode.Alive()?.Object is not { } model)
            return;
        model.Child(RingName)?.DestroyNow();
        model.Add(new SceneObject(RingName, new(0, 0.09f, 0))
        {
            new MeshDrawer
            {
                Mesh = unit.IsAi ? ring : ownRing,
                Material = material,
                Tint = GameManager?.GetColor(unit.PController?.Team ?? 0) ?? Color.White,
                CastsShadow = false,
            },
        });
    }

    // Flat, of as many pieces as it takes to look round from above.
    static Mesh Circle(float radius, float width)
    {
        const int pieces = 24;
        var circle = new MeshBuilder();
        for (var i = 0; i < pieces; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / pieces);
            var at = new Vector3(radius * cos, 0, radius * sin);
            circle.Add(MeshShapes.Plane(width, radius * 0.28f), Color.White, at, new(0, -i * 360f / pieces, 0));
        }
        return circle.Build();
    }
}
