namespace Fairground.Grovil;

/// <summary>What has gathered in the silo: once, or twice for a film.</summary>
public sealed class WindowSiloCollect : Window
{
    Button? siloObject;

    public Label? Val { get; set; }

    static DataSilos Silos => Records.Grovil.Silos;

    /// <summary>Takes the button that is the silo: the coins come from there.</summary>
    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        Val?.Text = Silos.IdleProfit.ToFormatNumberGrovil(3);
        siloObject = parameters.Get<Button>();
    }

    public void Collect()
    {
        Give(1);
        Close(-1);
    }

    /// <summary>The window is gone before the film begins.</summary>
    public void Double()
    {
        var isPaid = Records.Grovil.Design.SiloDoublePrice.Pay(Payer!, AdsResult);
        StaticType.UI.Reaction(Message.RequestPage, isPaid ? Page.Base : Page.AdsError);
    }

    void AdsResult(bool result)
    {
        if (result)
        {
            Records.Grovil.AdsComplete();
            Give(2);
        }
        else
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.AdsError);
        }
    }

    void Give(double times)
    {
        StaticType.UI.Reaction(Message.SiloCollect, siloObject?.Rect);
        Silos.Collect(times);
    }
}

/// <summary>Here is a silo.</summary>
public sealed class WindowSiloReceive : Window
{
    public void Action()
    {
        StaticType.UI.Reaction(Message.SiloReceived);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
    }
}
