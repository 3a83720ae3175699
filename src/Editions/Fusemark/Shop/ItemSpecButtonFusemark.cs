namespace Fairground.Fusemark;

/// <summary>Leads to something that isn't there for long.</summary>
public sealed class ItemSpecButtonFusemark : UIBase, IUIItem
{
    public Image? Icon { get; set; }

    public Label? Text { get; set; }

    public Button? Button { get; set; }

    public UIItemType ItemType => UIItemType.ItemSpecButton;

    /// <summary>It is put up with all that it shows.</summary>
    public void Initialize(params object?[] parameters) =>
        throw new NotImplementedException("This button is made by its template alone.");

    public void DestroySelf() => Object.Destroy();
}

/// <summary>Shows the way to the gems while they are on sale, and how long that still lasts.</summary>
public sealed class SaleChecker : UIBase
{
    const int Hour = 3600;

    public ItemSpecButtonFusemark? Special { get; set; }

    protected override void OnStart() => Repeat(Look, 1);

    void Look()
    {
        var isReady = Payer is not null && StaticType.Tutorial.Instance<ITutorial>() is { IsComplete: true };
        var left = isReady ? Records.Sale.Data?.SaleLeftTime(Payer!) ?? 0 : 0;
        Special?.Object.Active = left > 0;
        if (left > 0)
            Special?.Text?.Says(() => left < Hour ? left.ToTime() : $"{(int)left / Hour} {"label_hours".Translate()}");
    }
}
