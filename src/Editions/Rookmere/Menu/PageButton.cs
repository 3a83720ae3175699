namespace Fairground.Rookmere;

/// <summary>Makes the button beside it open a page, for designs that can't say so where they make it. No game uses it yet.</summary>
public sealed class PageButton : Component
{
    public Page Page { get; set; }

    protected override void OnStart() => Get<Button>()?.Clicked.Add(() => StaticType.UI.Reaction(Message.RequestPage, Page));
}
