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
public abstract partial class Window : UIBase, ISender, ISubscriber, ICardOwner
{
    public WindowType Type { get; set; }

    /// <summary>The first is its own: the back key closes the window there. Without any it belongs to the base page.</summary>
    public List<Page> Pages { get; } = [];

    /// <summary>The services that it listens to; without any, the hub.</summary>
    public List<StaticType> Senders { get; } = [];

    public bool HideOnStart { get; set; } = true;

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

    public virtual void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.SetPage)
            return;
        var show = Pages.Contains(parameters.Get<Page>());
        if (show)
            PageOnClose = parameters.Get<Page>(1) is var page and not Page.None ? page : defaultPageOnClose;
        Show(show, parameters);
    }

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
            Pages.Add(Page.Base);
        Initialize();
        foreach (var sender in Senders)
            sender.AddSubscriber(this);
        if (StaticType.UI.Instance() is ISubscriber hub)
            AddSubscriber(hub);
        CloseWindowButton?.Clicked.Add(OnCloseWindowClick);
    }

    protected override void OnDestroy()
    {
        foreach (var sender in Senders)
            sender.RemoveSubscriber(this);
    }

    protected override void OnUpdate()
    {
        if (EnableEsc && Input.WentDown(Key.Escape) && IsOnTop && PageOnClose != Page.None)
        {
            Log.Error($"ESC REacted from {Name}", this);
            // Or the window that comes back would close as well.
            Input.Take(Key.Escape);
            Close(-1);
        }
    }

    bool IsOnTop => Pages[0] == UI?.CurrentPage && DataTutorial is null or { IsCompleted: true };
}
