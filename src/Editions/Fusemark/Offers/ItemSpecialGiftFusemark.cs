/*
 * Shows one gift of an offer as a small panel with an icon and a caption. The template builds the
 * panel and hands both parts to the component; Initialize fills them from the reward among its
 * parameters, and leaves them alone if there is none.
 */
namespace Fairground.Fusemark;

/// <summary>Something that lasts as long as an offer does.</summary>
public sealed class ItemSpecialGiftFusemark : UIBase, IUIItem
{
    public Image? Icon { get; set; }

    public Label? BoostInfoText { get; set; }

    public UIItemType ItemType => UIItemType.ItemSpecialGift;

    public void Initialize(params object?[] parameters)
    {
        if (parameters.Get<ReferenceRewardUniversal>() is not { } reward)
            return;
        Icon.Show(reward.Icon);
        BoostInfoText?.Text = reward.TextRight;
    }

    public void DestroySelf() => Object.Destroy();

    [Template("UI/Items/ItemType/ItemSpecialGift")]
    static SceneObject Gift() => Column(Picture(null, 120).As(out Image icon), Text("", 32).As(out Label text))
        .Gathered(Spot.Top).OnPanel().Size(230, 230)
        .With(new ItemSpecialGiftFusemark { Icon = icon, BoostInfoText = text });
}
