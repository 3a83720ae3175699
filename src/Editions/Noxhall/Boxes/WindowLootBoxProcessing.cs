/*
 * Opens a box whose time is over and shows what was in it. AfterShow sets out the closed box with
 * all its possible rewards; pressing the button runs Open, which pays the rewards, swaps the
 * pictures, lets the lid fly and starts Leave. Leave goes back to the base page after a while, or
 * sooner by a press.
 */
namespace Fairground.Noxhall;

/// <summary>The lid flies: first all that may come out, and then, alone, what did.</summary>
public sealed class WindowLootBoxProcessing : Window
{
    /// <summary>Seconds in which the lid flies, and those in which one can read, unless one goes on by a press.</summary>
    const float Flight = 1, Farewell = 3;

    readonly Rows<ItemLootBoxReward> items = new();
    DataLootBoxUniversal? dataLootBox;

    public SceneObject ItemsPlace { get; set; } = null!;

    public Image LootBoxIcon { get; set; } = null!;

    public QeltView ViewBox { get; set; } = null!;

    /// <summary>It lies on the box until that is open.</summary>
    public Image Lid { get; set; } = null!;

    public QeltView ViewLid { get; set; } = null!;

    public Button ButtonGet { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        ButtonGet.Clicked.Add(() =>
        {
            // Stays shut after the press, so a box is not opened twice; AfterShow frees it for the
            // next one.
            ButtonGet.Interactable = false;
            ButtonGet.Transform.TweenScale(Open);
        });
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        dataLootBox = parameters.Get<DataLootBoxUniversal>();
        LootBoxIcon.Picture = dataLootBox?.Reference?.GetSprite();
        // Left visible by the last opening, so it is hidden again.
        Lid.Object.Active = false;
        // Both get the same value: a box that is not ready can be looked at but not opened.
        ButtonGet.Object.Active = ButtonGet.Interactable = dataLootBox is { IsTimeOut: true };
        items.Fill(UIItemType.ItemLootBoxReward, ItemsPlace, dataLootBox?.Reference?.Rewards.Records ?? []);
        ViewBox.PlayAnimation(UIAnimationEvent.Open);
    }

    void Open()
    {
        // Checked again, since the tween has passed between the press and this call.
        if (dataLootBox is not { IsTimeOut: true, Reference: { } design } box || Payer is not { } payer)
            return;
        // What Pay returns is what was really drawn, and it is kept to be shown below.
        var given = box.Pay(payer);
        box.OnComplete();
        Sounds?.Play(SoundId.Reward);
        ButtonGet.Object.Active = false;
        // Takes the place of the possible rewards; entries that are not universal rewards are left
        // out.
        items.Fill(UIItemType.ItemLootBoxReward, ItemsPlace, given.OfType<ReferenceRewardUniversal>());
        LootBoxIcon.Picture = design.GetSprite(BoxPictures.Opened);
        Lid.Picture = design.GetSprite(BoxPictures.Lid);
        Lid.Object.Active = true;
        ViewBox.PlayAnimation(UIAnimationEvent.Select);
        ViewLid.PlayAnimation(UIAnimationEvent.Open);
        Run(Leave());
    }

    /// <summary>
    /// Presses are not heeded during the first second, so the lid is seen to fly. Then the mouse or
    /// Enter ends the wait; with neither, the page changes about four seconds after opening.
    /// </summary>
    static IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(Flight);
        for (var left = Farewell; left > 0 && !Input.WentDown(Key.MouseLeft) && !Input.WentDown(Key.Enter); left -= Time.Delta)
            yield return Wait.Frame;
        StaticType.UI.Reaction(Message.RequestPage, Page.Base, Page.Base);
    }
}
