using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>What the main screen does by itself: it clears the way to the bin, and says that a ship is free.</summary>
public sealed class PanelMain : UIBase, ISubscriber
{
    const float RibbonSeconds = 1;

    /// <summary>The tutorial hasn't shown the shop yet.</summary>
    const long StepBeforeShop = 18;

    /// <summary>By so much the bin is larger while the player learns to use it.</summary>
    static readonly Vector2 lessonSize = new(36, 36);

    /// <summary>Keeps the player to the bin while he learns to use it.</summary>
    public SceneObject? ButtonsBlocker { get; set; }

    public Image? GoldIcon { get; set; }

    public ButtonRemoveUnitFusemark? Trash { get; set; }

    /// <summary>Says that the shop has a ship for an advertisement.</summary>
    public SceneObject? FastBuyRibbon { get; set; }

    /// <summary>Explains what the player presses here.</summary>
    public DescriptionBubble? Bubble { get; set; }

    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ShowDescription && UI is { IsAtHome: true })
            Bubble?.Show(parameters);
    }

    /// <summary>The bin is there before a ship is dragged, and the buttons beside it rest.</summary>
    public void TeachBin(bool isTaught)
    {
        if (Trash is null || Trash.Stays == isTaught)
            return;
        ButtonsBlocker?.Active = isTaught;
        Trash.Stays = isTaught;
        Trash.Rect.SizeDelta = isTaught ? lessonSize : Vector2.Zero;
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        ButtonsBlocker?.Active = false;
        StaticType.UI.Reaction(Message.RegisterResourceElements, CommonRecords.Gold.Data, GoldIcon);
        Repeat(CheckRibbon, RibbonSeconds);
    }

    void CheckRibbon() => FastBuyRibbon?.Active = Payer is { } payer && DataTutorial?.Step > StepBeforeShop
        && GetRefs<ReferenceUnits>(ReferenceType.Units)?.Records.Any(ship => ship.GetPrice(payer) is ReferencePriceAds) == true;
}
