/*
 * Offers up to three random heroes that aren't bought and closes once one is picked. A press on an
 * offer runs ItemSkinOffer.Select, which sends ItemClick together with its page; the window hears
 * it, passes the hero on as RentSkin and closes.
 */
namespace Fairground.Valdren;

/// <summary>Offers some heroes that the player hasn't got, for a while.</summary>
public sealed class WindowRentSkins : Window
{
    const int Offers = 3;

    readonly Rows<IUIItem> skinOfferItems = new();

    public RectTransform? SkinsOfferPlacer { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        // Other cards send ItemClick too, so the page tells an offer from them.
        if (message != Message.ItemClick || parameters.Get<Page>() != Page.SkinOffer)
            return;
        Event(Message.RentSkin, parameters.Get<DataUnitValdren>());
        Close(-1);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        skinOfferItems.Clear();
        // ToList makes a list of its own, so drawing from it takes nothing from the player's
        // heroes.
        var missing = Records.Heroes.Data?.Items.OfType<DataUnitValdren>().Where(static skin => !skin.Bought).ToList() ?? [];
        // Each drawn hero is removed, so none is offered twice. With two missing, the third draw
        // finds nobody and the loop ends with two offers.
        while (skinOfferItems.Count < Offers && missing.GetAtRandom(remove: true) is { } skin)
            skinOfferItems.Add(UIItemType.ItemSkinOffer, SkinsOfferPlacer?.Object, skin);
        if (skinOfferItems.Count == 0)
            Run(LeaveSoon());
    }

    // The others have to hear of this page before they hear of the next.
    IEnumerator<Wait> LeaveSoon()
    {
        yield return Wait.Frame;
        Close(-1);
    }
}

public sealed class ItemSkinOffer : UIBase, IUIItem
{
    DataUnitValdren? skin;

    public Image? SkinIcon { get; set; }

    public Button? ApplySkinButton { get; set; }

    public UIItemType ItemType => UIItemType.ItemSkinOffer;

    protected override void Init()
    {
        base.Init();
        ApplySkinButton?.OnPress(Select);
    }

    public void Initialize(params object?[] parameters)
    {
        skin = parameters.Get<DataUnitValdren>();
        SkinIcon.Show(skin?.Reference?.GetSprite());
    }

    public void DestroySelf() => Object.Destroy();

    public void Select()
    {
        // Nothing to offer before Initialize, or when it was given no hero.
        if (skin is null)
            return;
        Log.Told($"ItemClicked {skin.Id}", this);
        StaticType.UI.Reaction(Message.ItemClick, skin, Page.SkinOffer);
    }
}
