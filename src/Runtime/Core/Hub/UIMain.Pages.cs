namespace Fairground.Runtime;

// Which message leads to which page. The page is told to the subscribers alone, so no message comes back here.
public sealed partial class UIMain
{
    Page previousPage = Page.Base;

    /// <summary>Where the player was before he was asked or went to the settings.</summary>
    Page LastPage => StaticType.GameStateHandler.Instance<IGameStateHandler>()?.LastPage ?? previousPage;

    void Route(Message message, object?[] parameters)
    {
        if (message == Message.RequestPage)
            ShowRequested(parameters);
        else if (message == Message.ApplyExitWindow)
            AskBeforeExit(parameters);
        else if (message == Message.LevelLoaded && Mode == UIInstantiateMode.SceneLoading)
            ShowLevel(parameters);
        else if (PageOf(message) is { } page)
            ShowWithPart(page);
    }

    Page? PageOf(Message message) => message switch
    {
        Message.SignIn => Page.Base,
        Message.ToShop => Page.Shop,
        Message.ToGameMode => Page.GameMode,
        Message.ToSettings => Page.Settings,
        Message.ToEquipment => Page.Equipment,
        Message.ExitMenu => Page.ExitMenu,
        Message.ExitMenuReturn => Page.Battle,
        Message.OptionCancel or Message.OptionOk => LastPage == Page.ExitMenu ? Page.ExitMenu : Page.Base,
        Message.ApplyWindowCancel => LastPage,
        _ => null,
    };

    // The player may come from where another part was up.
    void ShowWithPart(Page page)
    {
        Show(page, page);
        if (Mode == UIInstantiateMode.PageChanging)
            ShowPartOf(CurrentPage);
    }

    void Show(Page page, params object?[] parameters)
    {
        // No answer leads back to its question.
        if (CurrentPage != page && CurrentPage is not (Page.None or Page.ApplyExit))
            previousPage = CurrentPage;
        CurrentPage = page;
        Event(Message.SetPage, parameters);
    }

    void AskBeforeExit(object?[] parameters)
    {
        Event(Message.ApplyExitWindowData, parameters.Str(), parameters.Get<Page>());
        Show(Page.ApplyExit, Page.ApplyExit, parameters);
    }

    void ShowLevel(object?[] parameters)
    {
        var isBattle = parameters.Get<bool>();
        Instantiate(isBattle ? PathToBattle : PathToBase);
        var page = isBattle ? Page.Battle : Page.Base;
        Show(page, page, parameters);
    }

    // Windows find their return page and their data in the request itself.
    void ShowRequested(object?[] parameters)
    {
        var previous = CurrentPage;
        var page = parameters.Get<Page>();
        if (Runtime.DevelopmentInfo.IsForDevelopers)
            Log.Info($"Request page [{page}]".FormatString("color:magenta"));
        StaticType.CursorController.Instance<ICursorController>()?.EnableCursor(page != Page.Battle);
        Show(page, parameters);
        if (Mode != UIInstantiateMode.PageChanging)
            return;
        // By now somebody may have asked for yet another page.
        ShowPartOf(CurrentPage);
        if (CurrentPage is Page.Base or Page.Main)
            EventsQueue?.SendFromQueue(previous);
    }
}
