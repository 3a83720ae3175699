/*
 * Shows one kind of box in a list and opens its window when pressed. Initialize ties the item to a
 * box and listens to its changes; each change, and each enabling, runs UpdateData, which draws
 * everything from the box's present state. While the box is opening, a routine rewrites the time
 * once a second.
 */
namespace Fairground.Noxhall;

/// <summary>Boxes of one kind that the player has: to be opened, opening, or waiting for him.</summary>
public sealed class ItemLootBox : ItemNoxhall
{
    DataLootBoxUniversal? dataLootBox;
    Routine? timerRoutine;

    public Image Icon { get; set; } = null!;

    public Label Timer { get; set; } = null!;

    public Label Count { get; set; } = null!;

    public Box ButtonBG { get; set; } = null!;

    public Button ButtonOpen { get; set; } = null!;

    public string OpenKey { get; set; } = "box_open";

    public string UnlockKey { get; set; } = "box_unlock";

    public Color ButtonNewColor { get; set; } = Color.Hex(0x9A62D8);

    public Color ButtonProcessingColor { get; set; } = Color.Hex(0x3A78D8);

    public Color ButtonOpenColor { get; set; } = Color.Hex(0x3FB468);

    public override UIItemType ItemType => UIItemType.ItemLootBox;

    public override void Initialize(params object?[] parameters)
    {
        // Without a box it only shows anew what it has.
        if (parameters.Get<DataLootBoxUniversal>() is { } box && box != dataLootBox)
        {
            // The former box has to be let go first, or its changes would still redraw this item.
            dataLootBox?.OnChangedItem.Remove(UpdateData);
            dataLootBox = box;
            dataLootBox.OnChangedItem.Add(UpdateData);
        }
        UpdateData();
    }

    public void UpdateData()
    {
        // Nothing is drawn before a box with a design has been given, so OnEnable may come earlier
        // than Initialize.
        if (dataLootBox is not { Reference: { } design } box)
            return;
        Object.Active = box.Amount >= 1;
        if (!Object.IsActive)
            return;
        Icon.Picture = design.GetSprite();
        // The number appears from two on; a single box shows none.
        Count.Text = box.Amount > 1 ? $"{box.Amount}" : "";
        // Stopped before another may start, so that two countdowns never write to the same label.
        timerRoutine?.Stop();
        var color = box.IsTimeOut ? ButtonOpenColor : box.InProcess ? ButtonProcessingColor : ButtonNewColor;
        ButtonBG.Look = ButtonBG.Look with { Top = color.Lighter(0.15f), Bottom = color };
        // A box that is opening gets the unlock text here too, and Countdown then writes the time
        // over it.
        Timer.ShowKey(box.IsTimeOut ? OpenKey : UnlockKey);
        if (box.InProcess)
            timerRoutine = Run(Countdown(box, design));
    }

    public override void DestroySelf() => Object.Destroy();

    protected override void OnStart() => ButtonOpen.OnPress(() =>
    {
        if (dataLootBox is not null)
            StaticType.UI.Reaction(Message.RequestPage, Page.LootBoxInfo, dataLootBox);
    });

    protected override void OnEnable() => UpdateData();

    /// <summary>
    /// Without this the box would go on calling a destroyed item.
    /// </summary>
    protected override void OnDestroy() => dataLootBox?.OnChangedItem.Remove(UpdateData);

    IEnumerator<Wait> Countdown(DataLootBoxUniversal box, ReferenceLootBoxUniversal design)
    {
        while (box.InProcess)
        {
            // Never below zero, even if the look comes a little after the end.
            Timer.Text = Math.Max(0, design.Timer.Left).ToTimeFull();
            if (box.TimeOutCheck())
                yield break;
            yield return Wait.Seconds(1);
        }
    }
}
