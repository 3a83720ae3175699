namespace Fairground.Runtime;

// Which message leads to which page. The page is told to the subscribers alone, so no message comes back here.
public sealed partial class UIMain
{
    static Page LastPage => StaticType.GameStateHandler.Instance<IGameStateHandler>()?.LastPage ?? Page.Base;

    void Route(Message message, object?[] parameters)
    {
        switch (message)
        {
            case Message.RequestPage:
                ShowRequested(parameters);
                break;
            case Message.SignIn:
                Show(Page.Base);
                break;
            case Message.LevelLoaded when Mode == UIInstantiateMode.SceneLoading:
                ShowLevel(parameters);
                break;
            case Message.ToShop:
                Show(Page.Shop);
                break;
            case Message.ToGameMode:
                Show(Page.GameMode);
                break;
            case Message.ToSettings:
                Show(Page.Settings);
                break;
            case Message.ToEquipment:
                Show(Page.Equipment);
                break;
            case Message.OptionCancel or Message.OptionOk:
                Show(LastPage == Page.ExitMenu ? Page.ExitMenu : Page.Base);
                break;
            case Message.ExitMenu:
                Show(Page.ExitMenu);
                break;
            case Message.ExitMenuReturn:
                Show(Page.Battle);
                break;
            case Message.ApplyExitWindow:
                Event(Message.ApplyExitWindowData, parameters.Str(), parameters.Get<Page>());
                Show(Page.ApplyExit, parameters);
                break;
            case Message.ApplyWindowCancel:
                Show(LastPage);
                break;
        }
    }

    void Show(Page page)
    {
        CurrentPage = page;
        Event(Message.SetPage, page);
    }

    void Show(Page page, object?[] received)
    {
        CurrentPage = page;
        Event(Message.SetPage, page, received);
    }

    // Windows find their return page and their data in the request itself.
    void ShowRequested(object?[] parameters)
    {
        var previous = CurrentPage;
        CurrentPage = parameters.Get<Page>();
        StaticType.CursorController.Instance<ICursorController>()?.EnableCursor(CurrentPage != Page.Battle);
        Event(Message.SetPage, parameters);
        if (Mode != UIInstantiateMode.PageChanging)
            return;
        ShowPartOf(CurrentPage);
        if (CurrentPage is Page.Base or Page.Main)
            EventsQueue?.SendFromQueue(previous);
    }

    void ShowLevel(object?[] parameters)
    {
        var isBattle = parameters.Get<bool>();
        Instantiate(isBattle ? PathToBattle : PathToBase);
        Show(isBattle ? Page.Battle : Page.Base, parameters);
    }
}
