namespace Fairground.Noxhall;

/// <summary>Marks what leads to the present page.</summary>
public sealed class PageStateChanger : UIBase, ISubscriber
{
    public Page PageState { get; set; }

    public Image? ThisImage { get; set; }

    /// <summary>What the image shows on that page; null for no other picture.</summary>
    public Picture? PageEqualSprite { get; set; }

    /// <summary>And on all others.</summary>
    public Picture? PageNonEqualSprite { get; set; }

    /// <summary>Is only there on that page.</summary>
    public SceneObject? SelectionImage { get; set; }

    [NotAuthored]
    public string Description { get => $"[PageStateChanger] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.SetPage)
            return;
        var isEqual = parameters.Get<Page>() == PageState;
        SelectionImage?.Active = isEqual;
        if ((isEqual ? PageEqualSprite : PageNonEqualSprite) is { } sprite)
            ThisImage?.Picture = sprite;
    }

    protected override void OnStart() => this.Hear(StaticType.UI);
}
