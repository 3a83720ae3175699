namespace Fairground.Runtime;

/// <summary>
/// The settings of a game, made by <see cref="SettingsCards"/>. It hides what is of no use: the player has rated the game, he sees no
/// ads any more, or his store gives back by itself what he has bought. Some games have names of their own for its rows.
/// </summary>
public class WindowSettingsBase : Window
{
    public Button? RestorePurchaseButton { get; set; }

    public Button? RateUsButton { get; set; }

    public Button? RemoveADSButton { get; set; }

    public Label? VersionText { get; set; }

    public ReferenceGetter RateUsData { get; set; } = CommonRecords.Rated;

    protected virtual bool SeesAds => !GameComponent.NoAds;

    protected virtual string WrittenVersion => $"v{DevelopmentInfo?.Version}";

    protected override void OnStart()
    {
        base.OnStart();
        if (RateUsData.Data is { } rated)
            Listen(rated.OnChangedItem, HideUseless);
        // The store takes its time to confirm a sale.
        if (ReferenceType.Purchases.GetDatas<DataPurchases>() is { } products)
            Listen(products.OnChangedCollection, HideUseless);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        HideUseless();
        VersionText?.Text = WrittenVersion;
    }

    void HideUseless()
    {
        RestorePurchaseButton?.Object.Active = InAppListener.CanRestore;
        RateUsButton?.Object.Active = RateUsData.GetData<DataBool>() is { Value: false };
        RemoveADSButton?.Object.Active = SeesAds;
    }
}
