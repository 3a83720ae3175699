/*
 * Keeps an edge arrow turned, frame by frame, towards the bonus that the game manager finds
 * nearest to a living player, and shows the arrow only while that bonus is away.
 */
namespace Fairground.Rookmere;

/// <summary>Points to whatever lies nearest to a player, with its picture. No game uses it yet.</summary>
public sealed class ItemNearBonus : EdgeArrow, IUIItem
{
    PlayerPellix? player;

    public Image? Icon { get; set; }

    public UIItemType ItemType => UIItemType.ItemNearBonus;

    /// <summary>
    /// Parameters without a group leave the earlier one in place.
    /// </summary>
    public void Initialize(object?[] parameters) => player = parameters.Get<PlayerPellix>() ?? player;

    public void DestroySelf() => Object.Destroy();

    protected override void OnLateUpdate()
    {
        var bonus = player.Alive() is { IsDead: false, Transform.Position: var from }
            ? GameManager?.GetNearBonus(from)?.Get<BonusPellix>()
            : null;
        // The bonus's root is aimed at while it lives, otherwise its own transform. Without a
        // bonus or a camera the arrow is hidden and PointTo is not called.
        DirectionalArrow.Object.Active = bonus is not null && MainCamera is { } view
            && PointTo(bonus.Root.Alive()?.Position ?? bonus.Transform.Position, view, lift: 0).IsAway;
        if (bonus is not null)
            Icon?.Picture = bonus.Sprite;
    }

    [Template("UI/Items/ItemType/ItemNearBonus")]
    static SceneObject Pointer()
    {
        var pointer = HudCards.Pointer(72, out var arrow);
        return pointer.With(new ItemNearBonus { DirectionalArrow = arrow, Rotator = arrow.Rect });
    }
}
