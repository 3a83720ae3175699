using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>What the main screen does by itself: it clears the way to the bin, and says that a ship is free.</summary>
public sealed class PanelMain : UIBase, ISubscriber
{
    const float RibbonSeconds = 1;

    static readonly Vector2 usualTrash = new(140, 300);
    static readonly Vector2 largeTrash = new(200, 400);

    /// <summary>Keeps the player to the bin while he learns to use it.</summary>
    public SceneObject? ButtonsBlocker { get; set; }

    public Image? GoldIcon { get; set; }

    public RectTransform? TrashBack { get; set; }

    /// <summary>Some ship can be had for an advertisement.</summary>
    public SceneObject? FastBuyRibbon { get; set; }

    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    static bool IsDeleting => GetDatas<DataTutorials>(ReferenceType.Tutorials)?.CurrentTutorialID.Contains("delete") == true;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.TutorialStepComplete || !IsDeleting || parameters.Get<long>() is not (1 or 2))
            return;
        var learnsBin = parameters.Get<long>() == 1;
        ButtonsBlocker?.Active = learnsBin;
        TrashBack?.SizeDelta = learnsBin ? largeTrash : usualTrash;
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        ButtonsBlocker?.Active = false;
        StaticType.UI.Reaction(Message.RegisterResourceElements, CommonRecords.Gold.Data, GoldIcon);
        Repeat(CheckRibbon, RibbonSeconds);
    }

    void CheckRibbon() => FastBuyRibbon?.Active = Payer is { } payer
        && GetRefs<ReferenceUnits>(ReferenceType.Units)
            ?.Records.Any(ship => ship.RequirementAdsPriceUnit.Check(payer) && ship.PriceAds.Check(payer)) == true;
}
