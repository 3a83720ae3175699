using System.Numerics;

namespace Fairground.Runtime;

/// <summary>One day: a chest, closed until it is taken.</summary>
public sealed class ItemDailyBonus : UIBase, IUIItem
{
    const int Days = 7;

    ReferenceRewardUniversal? dataBonus;
    DataLong? dailyCurrent;
    int dayNumber;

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

    public string DailyLongsId { get; set; } = CommonRecords.DailyCount;

    public UIItemType ItemType => UIItemType.ItemDailyBonus;

    public void Initialize(object?[] parameters)
    {
        dataBonus = parameters.Get<ReferenceRewardUniversal>();
        dayNumber = parameters.Int();
        if (dayNumber == Days - 1)
            BeGrand();
        UpdateData();
    }

    public void UpdateData()
    {
        dailyCurrent ??= ReferenceType.Longs.GetNamed<DataLong>(DailyLongsId);
        if (dataBonus is null)
            return;
        DayCaption?.Text = $"{"caption_day".Translate()} {dayNumber + 1}";
        BonusAmountText?.Text = Payer is { } payer ? dataBonus.GetAmountString(payer) : "";
        Icon.Show(dataBonus.GetSprite());
        if (Icon is { Picture: { } picture })
            CoinsGetEffect?.Picture = picture;
        var day = dailyCurrent?.Value ?? 0;
        ShowChest(isOpen: dayNumber < day);
        BlinckPlace?.Active = day % Days == dayNumber;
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
