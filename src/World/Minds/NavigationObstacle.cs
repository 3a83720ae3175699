using System.Numerics;

namespace Fairground.World;

/// <summary>Something that can come to stand in people's way: as long as it does, they are led around it.</summary>
public sealed class NavigationObstacle : BehaviourBase
{
    (WalkableGround Ground, Bounds Place)? blocked;

    /// <summary>In the object's own space.</summary>
    public Bounds Shape { get; set; } = Bounds.Around(Vector3.Zero, Vector3.One);

    /// <summary>It stands in the way from the start, for as long as it is there.</summary>
    public bool IsFixed { get; set; }

    /// <summary>It stands where it will stay for a while.</summary>
    public bool Carving
    {
        get => blocked is not null;
        set
        {
            if (value == Carving)
                return;
            if (value)
                Block();
            else
                Free();
        }
    }

    // The ground is known once the level has started. What was broken and is whole again has started long ago.
    protected override void OnStart() => Carving |= IsFixed;

    protected override void OnEnable() => Carving |= IsFixed;

    protected override void OnDisable() => Free();

    void Block()
    {
        if (!IsRunning || WalkableGround.Current is not { Ground: not null } ground)
            return;
        var transform = Matrix4x4.CreateScale(Transform.WorldScale) * Matrix4x4.CreateFromQuaternion(Transform.Rotation)
            * Matrix4x4.CreateTranslation(Transform.Position);
        blocked = (ground, Shape.Transform(transform));
        ground.Block(blocked.Value.Place, isBlocked: true);
    }

    void Free()
    {
        if (blocked is not var (ground, place))
            return;
        blocked = null;
        if (ground.IsAlive())
            ground.Block(place, isBlocked: false);
    }
}
