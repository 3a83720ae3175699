using System.Numerics;

namespace Fairground.Runtime;

/// <summary>What a window tells the others about itself when it opens and closes.</summary>
public enum WindowType
{
    None = 0,
    Settings = 1,
    Menu = 2,
    Indicators = 3,
    Result = 4,
    Main = 5,
}

/// <summary>
/// Is on the screen exactly while the present page is one of its pages. No window opens another: it requests a page
/// from the hub. A window that is made of a card, or of a hud, opens, closes and is closed as that does.
/// </summary>
public abstract class Window : UIBase, ISender, ISubscriber, ICardOwner
{
    Page defaultPageOnClose;

    /// <summary>Somebody has shown it without leaving his own page.</summary>
    bool isOverPage;
    Routine? delayedClose;
    bool onScreen = true;
    bool firstHideComplete;
    bool lastIsClose = true;

    public WindowType Type { get; set; }

    /// <summary>The first is its own: the back key closes the window there. Without any it belongs to the base page.</summary>
    public List<Page> Pages { get; } = [];

    /// <summary>For what surrounds nearly everything: it is there on all pages but these, and so on each new one as well.</summary>
    public List<Page> AllBut { get; } = [];

    /// <summary>The services that it listens to; without any, the hub.</summary>
    public List<StaticType> Senders { get; } = [];

    /// <summary>Waits out of sight until its page is there. Else it is on the screen from the beginning, whatever the page.</summary>
    public bool HideOnStart { get; set; } = true;

    /// <summary>Other pages come and go beneath it, and it may belong to none.</summary>
    public bool OverAnyPage { get; set; }

    /// <summary>Where it stands whenever it opens.</summary>
    public Vector2 AnchoredPosition { get; set; }

    /// <summary>Fills its parent whenever it opens.</summary>
    public bool AlignToScreenSize { get; set; }

    /// <summary>Where closing leads to. <see cref="Page.None"/> only hides the window.</summary>
    public Page PageOnClose { get; set; } = Page.Base;

    public Button? CloseWindowButton { get; set; }

    /// <summary>Numbers of the sound library; -1 for none.</summary>
    public int SoundShow { get; set; } = -1;

    /// <inheritdoc cref="SoundShow"/>
    public int SoundHide { get; set; } = -1;

    /// <summary>Designed sounds, in place of the numbers.</summary>
    public SoundGetter SoundShowGetter { get; set; } = new();

    /// <inheritdoc cref="SoundShowGetter"/>
    public SoundGetter SoundHideGetter { get; set; } = new();

    /// <summary>Is told "Open" and "Close", and answers when it has done so. Without one the window comes and goes at once.</summary>
    public Animator? Animator { get; set; }

    public CanvasGroup? CanvasGroup { get; set; }

    /// <summary>The back key closes it.</summary>
    public bool EnableEsc { get; set; } = true;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public virtual string Description
    {
        get => $"[Window] {this.GetName()}";
        set => Object.Name = value;
    }

    public virtual void AddSubscriber(ISubscriber? subscriber) => Subscribers.Add(subscriber, this);

    public virtual void RemoveSubscriber(ISubscriber? subscriber) => Subscribers.Remove(subscriber);

    public virtual void Event(Message message, params object?[] parameters) => Subscribers.Tell(message, parameters);

    [MustCallBase]
    public virtual void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.SetPage)
            return;
        var page = parameters.Get<Page>();
        var show = IsOn(page, Pages, AllBut);
        isOverPage = show && UI?.CurrentPage != page;
        if (OverAnyPage && (!show || page == Page.None))
            return;
        if (show)
            PageOnClose = parameters.Get<Page>(1) is var next and not Page.None ? next : defaultPageOnClose;
        Show(show, parameters);
    }

    internal static bool IsOn(Page page, List<Page> pages, List<Page> allBut) =>
        pages.Contains(page) || (allBut.Count > 0 && !allBut.Contains(page));

    [MustCallBase]
    protected override void Init()
    {
        base.Init();
        if ((Object.Child("Card") ?? Object.Child("Hud")) is { } front)
            Join(front);
    }

    void Join(SceneObject front)
    {
        AlignToScreenSize = true;
        Rect.Stretch();
        Animator ??= front.Get<Animator>();
        CloseWindowButton ??= front.Descendant("Close")?.Get<Button>();
        if (front.Get<CardSounds>() is not { } sounds)
            return;
        if (SoundShow >= 0 || !SoundShowGetter.IsEmpty)
            sounds.Opening = null;
        if (SoundHide >= 0 || !SoundHideGetter.IsEmpty)
            sounds.Closing = null;
    }

    protected override void OnStart()
    {
        defaultPageOnClose = PageOnClose;
        if (Senders.Count == 0)
            Senders.Add(StaticType.UI);
        if (Pages.Count == 0)
            Pages.Add(OverAnyPage ? Page.None : Page.Base);
        Initialize();
        foreach (var sender in Senders)
            this.Hear(sender);
        if (StaticType.UI.Instance() is ISubscriber hub)
            AddSubscriber(hub);
        CloseWindowButton?.Clicked.Add(OnCloseWindowClick);
        if (HideOnStart)
            StaticType.UI.Instance<UIMain>()?.TellLate(this);
    }

    protected override void OnUpdate()
    {
        if (EnableEsc && this.Hears(Key.Escape) && IsClosable)
        {
            Log.Told($"ESC REacted from {Name}", this);
            // Or the window that comes back would close as well.
            Input.Take(Key.Escape);
            Close(-1);
        }
    }

    bool IsClosable => OverAnyPage
        ? onScreen
        : PageOnClose != Page.None && (isOverPage || IsLeft)
            && DataTutorial is null or { IsCompleted: true } or { Reference.IsFree: true };

    // What stays on the page after this one is no window to close, but it may lead back from its own page.
    bool IsLeft => UI?.CurrentPage is { } page && (page == Pages[0] || Pages.Contains(page) && !Pages.Contains(PageOnClose));

    // How a window comes and goes. Windows with a content of their own fill it in AfterShow and let go of it in AfterHide.

    /// <summary>It hasn't been hidden yet: the first time it goes at once.</summary>
    protected bool FirstStart { get; private set; } = true;

    /// <summary>Opens or closes it without changing the page.</summary>
    public virtual void Show(bool show, params object?[] parameters)
    {
        if (onScreen == show)
            return;
        onScreen = show;
        if (show)
            ProcessOpen(parameters);
        else
            ProcessClose(parameters);
    }

    /// <summary>Leads to the page after this one, at once or after some seconds.</summary>
    public virtual void Close(float timeout, params object?[] parameters)
    {
        delayedClose?.Stop();
        delayedClose = null;
        if (timeout <= 0)
            Leave(parameters);
        else if (Object.IsActive)
            delayedClose = Run(CloseLater(timeout, parameters));
    }

    public virtual void OnCloseWindowClick()
    {
        if (CloseWindowButton is { } button)
            button.Transform.TweenScale(() => Close(-1));
        else
            Close(-1);
    }

    /// <summary>Closes it and stays on the page, also when it was opened past its page.</summary>
    protected void Hide(params object?[] parameters)
    {
        delayedClose?.Stop();
        onScreen = true;
        Show(false, parameters);
    }

    /// <summary>The animator has finished opening.</summary>
    public virtual void AnimationOpen()
    {
        if (!lastIsClose)
            SetAlpha(1);
    }

    /// <summary>The animator has finished closing.</summary>
    public virtual void AnimationClose()
    {
        if (!lastIsClose)
            return;
        SetAlpha(0);
        Object.Active = false;
    }

    /// <summary>Once, at the start: most windows wait for their page out of sight.</summary>
    protected virtual void Initialize()
    {
        if (HideOnStart)
            Show(false);
        firstHideComplete = true;
    }

    protected virtual void ProcessOpen(object?[] parameters)
    {
        Object.Active = true;
        DoubleClick.Begin();
        Rect.AnchoredPosition = AnchoredPosition;
        if (AlignToScreenSize)
            Rect.Stretch();
        AfterShow(parameters);
        // What has found nothing to show has closed again by now.
        if (!onScreen)
            return;
        lastIsClose = false;
        if (Animator is not null)
            Animator.Fire("Open");
        else
            SetAlpha(1);
    }

    protected virtual void ProcessClose(object?[] parameters)
    {
        // It would lead the player away from where he is by then.
        delayedClose?.Stop();
        if (Animator is null || FirstStart)
        {
            FirstStart = false;
            Object.Active = false;
            SetAlpha(0);
        }
        else
        {
            lastIsClose = true;
            Animator.Fire("Close");
        }
        AfterHide(parameters);
    }

    [MustCallBase]
    protected virtual void AfterShow(object?[] parameters)
    {
        if (Type != WindowType.None)
            StaticType.UI.Event(Message.WindowOpened, Type);
        PlaySound(SoundShowGetter, SoundShow);
    }

    [MustCallBase]
    protected virtual void AfterHide(object?[] parameters)
    {
        if (Type != WindowType.None)
            StaticType.UI.Event(Message.WindowClosed, Type, Pages[0]);
        EventsQueue?.CloseWindow(Pages[0]);
        if (firstHideComplete)
            PlaySound(SoundHideGetter, SoundHide);
    }

    IEnumerator<Wait> CloseLater(float seconds, object?[] parameters)
    {
        // The game may stand still behind it.
        yield return Wait.RealSeconds(seconds);
        delayedClose = null;
        Leave(parameters);
    }

    void Leave(object?[] parameters)
    {
        // Over any page it would stay on the next one as well.
        if (OverAnyPage || PageOnClose == Page.None)
            Hide(parameters);
        if (PageOnClose != Page.None)
            StaticType.UI.Reaction(Message.RequestPage, PageOnClose, parameters.Get<bool>());
    }

    void SetAlpha(float alpha) => CanvasGroup?.Alpha = alpha;

    void PlaySound(SoundGetter designed, int number)
    {
        if (!designed.IsEmpty)
            designed.Play(Transform, Transform.Position);
        else if (number >= 0)
            Sounds?.Play(number, Vector3.Zero);
    }
}

/// <summary>A window that needs no code of its own.</summary>
public sealed class WindowBase : Window;
