/*
 * Asks the UI for its page whenever the button on the same object is clicked; on an object without
 * a button it does nothing.
 */
namespace Fairground.Rookmere;

/// <summary>Leads to a page at once.</summary>
public sealed class PageButton : Component
{
    public Page Page { get; set; }

    protected override void OnStart()
    {
        if (Get<Button>() is { } button)
            Listen(button.Clicked, () => StaticType.UI.Reaction(Message.RequestPage, Page));
    }
}
