namespace Fairground.Runtime;

/// <summary>Keeps its object active on some pages only.</summary>
public sealed class PageEnabler : BehaviourBase, ISubscriber
{
    public List<Page> Pages { get; } = [];

    public bool HideOnStart { get; set; } = true;

    public string Description { get; set; } = "";

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage)
            Object.Active = Pages.Contains(parameters.Get<Page>());
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (HideOnStart)
            Object.Active = false;
    }
}
