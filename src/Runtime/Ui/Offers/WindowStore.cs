namespace Fairground.Runtime;

/// <summary>A room's store: on the page of an order it can be left to itself, on all others it can be called off.</summary>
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
