using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Fairground.Runtime;

/// <summary>When the hub puts up other windows.</summary>
public enum UIInstantiateMode
{
    None = 0,
    SceneLoading = 1,
    PageChanging = 2,
}

/// <summary>A colour that the interface knows by name.</summary>
public sealed record UIColor(string ID, Color Color);

/// <summary>
/// The root of the interface and the hub of all messages: it passes on everything that it is told, and then turns
/// what asks for a page into that page.
/// </summary>
public sealed class UIMain : StaticBehaviour, IUI
{
    IColorScheme? colorScheme;

    Page previousPage = Page.Base;
    readonly List<Window> latecomers = [];
    Routine? watch;
    bool isWide;

    Instantiator? instantiator;
    string currentPath = "";
    Instantiator? common;

    Transform? trail;

    public List<UIColor> Colors { get; } = [];

    /// <summary>Where effects of the interface go.</summary>
    public Transform? Root { get; set; }

    /// <summary>The number of the effect that follows the finger; -1 for none.</summary>
    public int TrailEffect { get; set; } = -1;

    public UIInstantiateMode Mode { get; set; } = UIInstantiateMode.PageChanging;

    public string PathToLoading { get; set; } = "UI/Parts/Loading";

    public string PathToBase { get; set; } = "UI/Parts/Base";

    public string PathToBattle { get; set; } = "UI/Parts/Battle";

    /// <summary>Comes with the first visit to the base page and stays.</summary>
    public string PathToCommon { get; set; } = "UI/Parts/Common";

    public Page CurrentPage { get; private set; }

    /// <summary>What the present page was asked for with, itself among them.</summary>
    public object?[] PageParameters { get; private set; } = [];

    /// <summary>Who has opened the settings in a battle or its pause menu goes on there.</summary>
    public Page PageAfterSettings { get; private set; } = Page.Base;

    public bool IsAtHome => CurrentPage is Page.Base or Page.Main;

    public float K => Canvas?.K ?? 1;

    public Canvas? Canvas => GetAbove<Canvas>();

    public Vector2 ReferencedResolution => Canvas?.TurnedSize ?? Display.Size;

    public QeltResolutionParams? ResolutionParameters { get; private set; }

    public IColorScheme? ColorScheme => colorScheme ??= Get<IColorScheme>();

    public override StaticType StaticType => StaticType.UI;

    public Color GetSchemeColor(string id, Color defaultColor) => Colors.FindLast(color => color.ID == id)?.Color ?? defaultColor;

    public override void Reaction(Message message, params object?[] parameters)
    {
        Event(message, parameters);
        Route(message, parameters);
    }

    [SuppressMessage("Bases", "FAIR007", Justification = "Registers when enabled: a second hub never does.")]
    protected override void OnWake() { }

    // A scene that is loaded again brings a second hub: that one goes, with all that hangs on it.
    protected override void OnEnable()
    {
        if (StaticType.Instance() is { } present && present != this)
            Object.Root.Destroy();
        else
            SaveInstance();
    }

    protected override void OnStart()
    {
        if (StaticType.Instance() != this)
            return;
        ResolutionParameters = new QeltResolutionParams(Display.Size, ReferencedResolution);
        isWide = Engine.Canvas.IsWide;
        this.Hear(StaticType.ScenesManager);
        ShowFirstPart();
        MakeTrail();
    }

    protected override void OnUpdate()
    {
        DoubleClick.Follow();
        TellLatecomers();
        if (isWide != Engine.Canvas.IsWide)
            Reaction(Message.ChangeOrientation, isWide = !isWide);
        MoveTrail();
    }

    protected override void OnDestroy() => DeleteInstance();

    // Which message leads to which page. The page is told to the subscribers alone, so no message comes back here.

    /// <summary>Where the player was before he was asked.</summary>
    Page LastPage =>
        StaticType.GameStateHandler.Instance<IGameStateHandler>()?.LastPage is { } last and not Page.ApplyExit ? last : previousPage;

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
        Message.OptionCancel or Message.OptionOk => PageAfterSettings,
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
        var before = previousPage;
        // No answer leads back to its question.
        if (CurrentPage != page && CurrentPage is not (Page.None or Page.ApplyExit))
            previousPage = CurrentPage;
        // The settings lead to other pages, and those back to them.
        if (page == Page.Settings && CurrentPage != Page.Settings && (before != Page.Settings || IsAtHome))
            PageAfterSettings = previousPage is Page.Battle or Page.ExitMenu ? previousPage : Page.Base;
        CurrentPage = page;
        PageParameters = parameters;
        latecomers.Clear();
        WatchPage();
        Event(Message.SetPage, parameters);
    }

    /// <summary>For windows that come with the part of their page, and so after the page was told.</summary>
    internal void TellLate(Window window)
    {
        if (window.Pages.Contains(CurrentPage))
            latecomers.Add(window);
    }

    void TellLatecomers()
    {
        if (latecomers.Count == 0)
            return;
        Window[] windows = [.. latecomers];
        latecomers.Clear();
        foreach (var window in windows)
            window.Alive()?.Reaction(Message.SetPage, PageParameters);
    }

    // A page without a window looks like a game that hangs. Developers read what is missing, and Escape leads them away.

    const float SecondsForPart = 1;

    void WatchPage()
    {
        watch?.Stop();
        if (Runtime.DevelopmentInfo.IsForDevelopers && CurrentPage != Page.None)
            watch = Run(LookFor(CurrentPage));
    }

    IEnumerator<Wait> LookFor(Page page)
    {
        yield return Wait.RealSeconds(SecondsForPart);
        if (IsSeen(page))
            yield break;
        Log.Warning(
            $"Nothing shows page {page}. Give it a window: a template below '{currentPath}' or '{PathToCommon}' "
            + $"with {page} among its Pages. Escape leads back.", this);
        yield return Wait.Until(static () => Input.WentDown(Key.Escape));
        Input.Take(Key.Escape);
        Reaction(Message.RequestPage, currentPath == PathToBattle ? Page.Battle : Page.Base);
    }

    // A part's own pages may be made of other things than windows.
    bool IsSeen(Page page) =>
        (page is Page.Base or Page.Main or Page.Battle or Page.LoadingScreen && instantiator is { Instantiated.Count: > 0 })
        || Scenes.All<Window>().Exists(window => window.Pages.Contains(page))
        || Scenes.All<PageEnabler>().Exists(enabler => enabler.Pages.Contains(page));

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
        if (IsAtHome)
            EventsQueue?.SendFromQueue(previous);
    }

    // The windows come in parts, each a resource folder: one part is there at a time, and the common one beside it.

    /// <summary>Replaces the present part. The new windows start later in this frame or with the next.</summary>
    public void Instantiate(string path)
    {
        if (Runtime.DevelopmentInfo.IsForDevelopers)
            Log.Info($"{Name} Instantiate: {path}");
        if (path == currentPath)
            return;
        currentPath = path;
        instantiator.Alive()?.DestroyAll();
        instantiator = Instantiator.Create(Object, path);
        instantiator.Front = common;
        instantiator.Subscribers.Add(this, instantiator);
    }

    void ShowFirstPart()
    {
        if (PathToLoading.Length > 0)
            Instantiate(PathToLoading);
        else
            Instantiate(ScenesManager?.InBattle == true ? PathToBattle : PathToBase);
    }

    void ShowPartOf(Page page)
    {
        if (page == Page.Battle)
            Instantiate(PathToBattle);
        // The question whether the player's data may be used belongs to the loading part, and leads on into the game.
        else if (page is Page.LoadingScreen or Page.PrivacyPolicy)
            Instantiate(PathToLoading);
        else if (page == Page.Base)
            ShowBase();
    }

    void ShowBase()
    {
        Instantiate(PathToBase);
        common ??= Instantiator.Create(Object, PathToCommon);
    }

    void MoveTrail()
    {
        if (!trail.IsAlive())
            return;
        var touches = Input.Touches;
        trail.Object.Active = touches.Length > 0;
        if (touches.Length > 0)
            trail.Position = new Vector3(touches[0].Position / K, 0);
    }

    void MakeTrail()
    {
        if (TrailEffect == -1 || Root is null)
            return;
        trail = Effects?.Play(TrailEffect, Root.Position, Quaternion.Identity);
        trail?.SetParent(Root);
        trail?.Object.Active = false;
    }
}
