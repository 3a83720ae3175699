using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Points to a rival who is out of sight.</summary>
public sealed class ItemContextPlayerArrow : EdgeArrow, IUIItem
{
    const float Lift = 64, Small = 0.55f, Pale = 0.5f, Haste = 6;

    PlayerPellix? player;

    public UIItemType ItemType => UIItemType.ItemContextPlayerArrow;

    /// <summary>How far away he is, as a square; infinite while one sees him.</summary>
    public float Distance { get; private set; } = float.PositiveInfinity;

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<PlayerPellix>() is not { } group)
            return;
        player = group;
        Object.Name = $"{group.Object.Name}Arrow";
        DirectionalArrow.Tint = group.Color;
        Follow();
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>False when he is dead, and his arrow gone.</summary>
    public bool Follow()
    {
        if (player.Alive() is not { IsDead: false, Root: { } root } || MainCamera is not { } view)
        {
            Object.Destroy();
            return false;
        }
        var isAway = PointTo(root.Position, view, Lift).IsAway;
        DirectionalArrow.Object.Active = isAway;
        Distance = isAway ? Vector3.DistanceSquared(root.Position, GameComponent.MyPosition) : float.PositiveInfinity;
        return true;
    }

    /// <summary>Whoever matters less is small, and pale while something else matters more.</summary>
    public void Stress(bool isFull, bool isPale)
    {
        Transform.LocalScale = new Vector3(Easing.Towards(Transform.LocalScale.X, isFull ? 1 : Small, Haste, 0.01f));
        if (DirectionalArrow.Tint.A != (isPale ? Pale : 1))
            DirectionalArrow.Tint = DirectionalArrow.Tint.WithAlpha(isPale ? Pale : 1);
    }
}
