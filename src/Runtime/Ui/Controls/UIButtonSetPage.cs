namespace Fairground.Runtime;

/// <summary>Leads to a page.</summary>
public sealed class UIButtonSetPage : UIButtonBase
{
    public Page Page { get; set; }

    /// <summary>Where the window of that page leads when it is closed, if not to its usual page.</summary>
    public Page ReturningPage { get; set; }

    /// <summary>It leads back to where the player is now.</summary>
    public bool SendLastPage { get; set; }

    /// <summary>On these the button does nothing.</summary>
    public List<Page> IgnorPages { get; } = [];

    /// <summary>What it means is up to the window.</summary>
    public bool BoolParam { get; set; }

    protected override void OnTweenComplete()
    {
        base.OnTweenComplete();
        var present = UI?.CurrentPage ?? Page.None;
        // Some buttons stay over the page that they open. If it led back to itself, it could not be left.
        if (IgnorPages.Contains(present) || (SendLastPage && present == Page))
            return;
        var returning = SendLastPage ? present : ReturningPage;
        if (SendLastPage || returning != Page.None)
            StaticType.UI.Reaction(Message.RequestPage, Page, returning, BoolParam);
        else
            StaticType.UI.Reaction(Message.RequestPage, Page, BoolParam);
    }
}
