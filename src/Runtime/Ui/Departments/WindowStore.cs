namespace Fairground.Runtime;

/// <summary>A room's store: an order can be left to itself, everything else can be called off. No game uses it yet.</summary>
public sealed class WindowStore : Window
{
    public Button? AutoButton { get; set; }

    public Button? CancelButton { get; set; }

    protected override void AfterShow(object?[] parameters)
    {
        var isOrder = parameters.Get<Page>() == Page.Order;
        AutoButton?.Object.Active = isOrder;
        CancelButton?.Object.Active = !isOrder;
        base.AfterShow(parameters);
    }
}
