namespace Fairground.Shooter;

/// <summary>Where the cancel key leads from a page, in a battle or outside of one.</summary>
[Shared]
public sealed record PageRelationship(Page CurrentPage, Page PreviousPage, bool IsBattleRelation = false);

/// <summary>
/// Knows on which page the player is and was, and what his keys mean there: back to where he came from, and the table of the
/// match for as long as he holds its key.
/// </summary>
public sealed class GameStateHandler : StaticBehaviour, IGameStateHandler
{
    bool isBattle;

    /// <summary>Of several that apply the first counts.</summary>
    public List<PageRelationship> PageRelations { get; } = [];

    [NotAuthored]
    public bool IsLogin { get; set; }

    [NotAuthored]
    public Page CurrentPage { get; set; }

    [NotAuthored]
    public Page LastPage { get; set; }

    public override StaticType StaticType => StaticType.GameStateHandler;

    [NotAuthored]
    public override string Description { get => "[GameStateHandler]"; set { } }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Button: Press(parameters.Get<ButtonKey>(), parameters.Get<ButtonMode>()); break;
            case Message.SetPage: Enter(parameters.Get<Page>()); break;
            case Message.Respawn when parameters.Get<bool>():
                Event(Message.LockCursor, true);
                Event(Message.Annoncement, "iSpawn".Translate());
                break;
            case Message.ApplyWindowApply when parameters.Get<bool>(): Leave(parameters.Get<Page>()); break;
            case Message.Exit:
                Event(Message.Disconnect);
                Game.Quit();
                break;
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        AddSubscriber(UI as ISubscriber);
        this.Hear(StaticType.Input);
        this.Hear(StaticType.UI);
    }

    void Press(ButtonKey key, ButtonMode mode)
    {
        if (key == ButtonKey.Cancel && mode == ButtonMode.Down)
            Cancel();
        else if (key == ButtonKey.LightItems && mode == ButtonMode.Down)
            Event(Message.ShowDropedItem);
        else if (key == ButtonKey.Tab && mode == ButtonMode.Down && CurrentPage == Page.Battle)
            Event(Message.Result, true, ResultContext.TabPressed);
        else if (key == ButtonKey.Tab && mode == ButtonMode.Up)
            ReleaseTable();
    }

    void ReleaseTable()
    {
        Event(Message.Result, false, ResultContext.TabPressed);
        // On other pages the player needs his pointer.
        if (CurrentPage == Page.Battle)
            Event(Message.LockCursor, true);
    }

    void Enter(Page page)
    {
        // Elsewhere nobody hears that the key is let go.
        if (CurrentPage == Page.Battle && page != Page.Battle)
            Event(Message.Result, false, ResultContext.TabPressed);
        (LastPage, CurrentPage) = (CurrentPage, page);
        if (page is Page.Login or Page.ExitMenu or Page.ApplyExit)
            Event(Message.LockCursor, false);
        if (page is Page.Base or Page.Battle)
            isBattle = page == Page.Battle;
        if (page == Page.Battle)
            Event(Message.LockCursor, true);
    }

    void Leave(Page page)
    {
        if (page == Page.Base)
            Event(Message.Disconnect);
        else if (page == Page.None)
            Event(Message.Exit, true);
    }

    void Cancel()
    {
        Event(Message.CancelPage, CurrentPage);
        var relation = PageRelations.Find(Applies);
        if (relation is { PreviousPage: not Page.None })
        {
            // The window that opens would close again.
            Input.Take(Key.Escape);
            Event(Message.RequestPage, relation.PreviousPage);
        }
        // The next time it leads on, wherever the player has come from.
        else if (!isBattle)
        {
            LastPage = CurrentPage;
        }
    }

    bool Applies(PageRelationship relation) => relation.CurrentPage == CurrentPage
        && (LastPage == CurrentPage || (relation.IsBattleRelation == isBattle && (isBattle || relation.PreviousPage == LastPage)));
}
