namespace Fairground.Runtime;

/// <summary>Keeps its object active on some pages only, or on all but some.</summary>
public sealed class PageEnabler : BehaviourBase, ISubscriber
{
    public List<Page> Pages { get; } = [];

    /// <inheritdoc cref="Window.AllBut"/>
    public List<Page> AllBut { get; } = [];

    public bool HideOnStart { get; set; } = true;

    public string Description { get; set; } = "";

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage)
            Object.Active = Window.IsOn(parameters.Get<Page>(), Pages, AllBut);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (HideOnStart)
            Object.Active = false;
    }
}
