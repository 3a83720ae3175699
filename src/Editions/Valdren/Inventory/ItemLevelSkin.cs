/*
 * Shows one hero in the grid and redraws him when his data reports a change. A click and a call of
 * Select both end in OnClick, which announces the hero through ItemClick and makes him the current
 * one if the player has him. Other cells hear the same message and drop their mark, so no cell
 * needs to know its neighbours.
 */
namespace Fairground.Valdren;

/// <summary>A hero among the others. A click shows him closer and, if the player has him, puts him on.</summary>
public sealed class ItemLevelSkin : UIBase, IUIItem, ISubscriber
{
    const int VibrationMilliseconds = 60;

    DataUnitValdren? skin;

    public Image? SkinIcon { get; set; }

    /// <summary>The same picture darkened, over whoever is still missing.</summary>
    public Image? DarkIcon { get; set; }

    public SceneObject? Selection { get; set; }

    public SceneObject? LockedBG { get; set; }

    public SceneObject? UsedSkinCheckIcon { get; set; }

    /// <summary>The light of a draw.</summary>
    public SceneObject? SpinSwitchImage { get; set; }

    public Button? SkinButton { get; set; }

    public UIItemType ItemType => UIItemType.ItemLevelSkin;

    [NotAuthored]
    public string Description { get => $"[ItemLevelSkin] {Name}"; set { } }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        SkinButton?.OnPress(OnClick);
    }

    protected override void OnDestroy() => skin?.OnChangedItem.Remove(UpdateData);

    public void Initialize(params object?[] parameters)
    {
        // Unhooked before the field changes, or the former hero would go on redrawing this cell.
        skin?.OnChangedItem.Remove(UpdateData);
        skin = parameters.Get<DataUnitValdren>();
        skin?.OnChangedItem.Add(UpdateData);
        UpdateData();
    }

    public void DestroySelf() => Object.Destroy();

    public void Reaction(Message message, params object?[] parameters)
    {
        // Weapons send ItemClick as well; without a hero among the parameters the mark stays where
        // it is.
        if (message == Message.ItemClick && parameters.Get<DataUnitValdren>() is { } clicked)
            Selection?.Active = clicked.ReferenceId == skin?.ReferenceId;
    }

    public void Select()
    {
        VibrationSystem?.Vibrate(VibrationMilliseconds);
        OnClick();
    }

    public void SetSpinImage(bool isLit) => SpinSwitchImage?.Active = isLit;

    void OnClick()
    {
        if (skin is null)
            return;
        StaticType.UI.Reaction(Message.ItemClick, skin);
        // It is chosen before it hears anything.
        Selection?.Active = true;
        // A hero who is still missing is only marked and announced, not put on.
        if (Payer is { } payer && skin.Available(payer))
        {
            VibrationSystem?.Vibrate(VibrationMilliseconds);
            Records.Heroes.Data?.Current = skin;
        }
        UpdateData();
    }

    void UpdateData()
    {
        if (skin is null || Payer is not { } payer)
            return;
        var isAvailable = skin.Available(payer);
        // Both icons have to be set: without SkinIcon the right side isn't run at all, and without
        // DarkIcon it yields null.
        SkinIcon?.Picture = DarkIcon?.Picture = skin.Reference?.GetSprite();
        UsedSkinCheckIcon?.Active = skin.Current;
        LockedBG?.Active = !isAvailable;
        DarkIcon?.Object.Active = !isAvailable && !skin.Current;
        // Any redraw puts out the light of a draw, so it has to be lit after the data has changed.
        SetSpinImage(false);
    }
}
