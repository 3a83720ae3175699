using System.Numerics;

namespace Fairground.Runtime;

/// <summary>One day: a chest, closed until it is taken.</summary>
public sealed class ItemDailyBonus : UIBase, IUIItem
{
    const int Days = 7;

    ReferenceRewardUniversal? dataBonus;
    int dayNumber;
    int dailyCurrent;

    public SceneObject? OpendChestIconPlace { get; set; }

    public SceneObject? ClosedChestIconPlace { get; set; }

    /// <summary>The closed chest of the last day, which is the best one.</summary>
    public Picture? GrandChest { get; set; }

    /// <summary>Its ground.</summary>
    public BoxLook? GrandLook { get; set; }

    /// <summary>Shows that it is today's.</summary>
    public SceneObject? BlinckPlace { get; set; }

    public Particles? CoinsGetEffect { get; set; }

    /// <summary>Shows that it was taken.</summary>
    public SceneObject? SelectedIconPlace { get; set; }

    public SceneObject? CostPlace { get; set; }

    /// <summary>What is given.</summary>
    public Image? Icon { get; set; }

    public Label? DayCaption { get; set; }

    public Label? BonusAmountText { get; set; }

    public UIItemType ItemType => UIItemType.ItemDailyBonus;

    /// <summary>Takes the reward, the number of its day, and that of today's.</summary>
    public void Initialize(object?[] parameters)
    {
        dataBonus = parameters.Get<ReferenceRewardUniversal>();
        (dayNumber, dailyCurrent) = (parameters.Int(), parameters.Get<int>(1));
        if (dayNumber == Days - 1)
            BeGrand();
        UpdateData();
    }

    public void UpdateData()
    {
        if (dataBonus is null)
            return;
        DayCaption?.Text = $"{"caption_day".Translate()} {dayNumber + 1}";
        BonusAmountText?.Text = Payer is { } payer ? dataBonus.GetAmountString(payer) : "";
        Icon.Show(dataBonus.GetSprite());
        if (Icon is { Picture: { } picture })
            CoinsGetEffect?.Picture = picture;
        ShowChest(isOpen: dayNumber < dailyCurrent);
        BlinckPlace?.Active = dailyCurrent % Days == dayNumber;
    }

    /// <summary>The player takes it now.</summary>
    public void OnItemClick()
    {
        ShowChest(isOpen: true);
        BlinckPlace?.Active = false;
        Sounds?.Play(SoundId.Reward, Vector3.Zero);
        CoinsGetEffect?.Play();
    }

    public void DestroySelf() => Object.Destroy();

    void BeGrand()
    {
        if (GrandChest is not null)
            ClosedChestIconPlace?.Get<Image>()?.Picture = GrandChest;
        if (GrandLook is not null)
            Get<Box>()?.Look = GrandLook;
    }

    void ShowChest(bool isOpen)
    {
        OpendChestIconPlace?.Active = isOpen;
        SelectedIconPlace?.Active = isOpen;
        ClosedChestIconPlace?.Active = !isOpen;
        CostPlace?.Active = !isOpen;
    }
}
