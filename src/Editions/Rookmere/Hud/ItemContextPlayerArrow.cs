using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Stands at the edge of the screen and points to somebody who is out of sight.</summary>
public sealed class ItemContextPlayerArrow : UIBase, IUIItem
{
    const float Lift = 64;

    /// <summary>What the numbers and the pause button need above.</summary>
    const float Top = 184;

    /// <summary>The weapon has the lower right corner.</summary>
    static readonly Vector2 weapon = new(350, 226);

    PlayerPellix? player;

    public Image DirectionalArrow { get; set; } = null!;

    /// <summary>The part that turns. At rest it points up.</summary>
    public RectTransform Rotator { get; set; } = null!;

    /// <summary>Whoever is this near to an edge counts as out of sight.</summary>
    public Vector2 Margin { get; set; } = new(128);

    public UIItemType ItemType => UIItemType.ItemContextPlayerArrow;

    public void Initialize(object?[] parameters)
    {
        if (parameters.Get<PlayerPellix>() is not { } group)
            return;
        player = group;
        Object.Name = $"{group.Object.Name}Arrow";
        DirectionalArrow.Tint = group.Color;
        OnLateUpdate();
    }

    public void DestroySelf() => Object.Destroy();

    protected override void OnLateUpdate()
    {
        if (player.Alive() is not { IsDead: false, Root: { } root } || MainCamera is not { } view)
        {
            Object.Destroy();
            return;
        }
        var area = Object.Parent?.Rect?.Size ?? Vector2.Zero;
        var wanted = root.Position.From3DToUI(view) * area + new Vector2(0, Lift);
        // On the way from the middle to him: two who are away in other directions don't meet in a corner.
        var (middle, way) = (area / 2, wanted - area / 2);
        var reach = (middle - Margin) / Vector2.Max(Vector2.Abs(way), Vector2.One);
        var part = MathF.Min(reach.X, reach.Y);
        var isAway = part < 1;
        DirectionalArrow.Object.Active = isAway;
        if (!isAway)
            return;
        var place = middle + way * part;
        place.Y = MathF.Min(place.Y, area.Y - Top);
        if (place.X > area.X - weapon.X)
            place.Y = MathF.Max(place.Y, weapon.Y);
        way = wanted - place;
        Rotator.LocalEulerAngles = new(0, 0, float.RadiansToDegrees(MathF.Atan2(-way.X, way.Y)));
        Rect.AnchoredPosition = place;
    }
}
