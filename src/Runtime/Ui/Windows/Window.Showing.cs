using System.Numerics;

namespace Fairground.Runtime;

// How a window comes and goes. Windows with a content of their own fill it in AfterShow and let go of it in AfterHide.
public abstract partial class Window
{
    Page defaultPageOnClose;
    Routine? delayedClose;
    bool onScreen = true;
    bool firstHideComplete;
    bool lastIsClose = true;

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

    protected virtual void AfterShow(object?[] parameters)
    {
        if (Type != WindowType.None)
            StaticType.UI.Event(Message.WindowOpened, Type);
        PlaySound(SoundShowGetter, SoundShow);
    }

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
        yield return Wait.Seconds(seconds);
        delayedClose = null;
        Leave(parameters);
    }

    void Leave(object?[] parameters)
    {
        if (PageOnClose != Page.None)
            StaticType.UI.Reaction(Message.RequestPage, PageOnClose, parameters.Get<bool>());
        else
            Hide(parameters);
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
