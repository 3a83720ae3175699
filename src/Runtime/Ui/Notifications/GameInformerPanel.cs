using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Shows the notices of one kind, one after the other: each slides in, pulses for a while and slides out.</summary>
public sealed class GameInformerPanel : UIBase, ISubscriber
{
    const float SlideSeconds = 0.35f;
    const float PauseSeconds = 0.5f;
    const float PulseSize = 1.075f;
    const int Pulses = 6;

    bool notificationProcess;
    float settingTime;
    bool hasStarted;

    public string NotificationsType { get; set; } = GameNotification.Base;

    /// <summary>What moves.</summary>
    public RectTransform? Root { get; set; }

    public Image? Image { get; set; }

    public Label? Text { get; set; }

    /// <summary>Seconds of pulsing for notices that don't say how long they stay.</summary>
    public float ShowTime { get; set; } = 4;

    /// <summary>Where it waits out of sight, and where it can be read.</summary>
    public RectTransform? StartPosition { get; set; }

    /// <inheritdoc cref="StartPosition"/>
    public RectTransform? EndPosition { get; set; }

    public string Description { get; set; } = "";

    bool IsShown => Root is { Object.Active: true } && Root.IsAlive();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.GameNotificationAdded)
            ShowNext();
    }

    /// <summary>Back out of sight, whatever it was doing.</summary>
    public void Restart()
    {
        Coroutines?.StopStaticCoroutine(this);
        Root?.StopAllTweens();
        Root?.LocalScale = Vector3.One;
        notificationProcess = false;
        Hide();
        if (StartPosition is not null)
            Root?.LocalPosition = StartPosition.LocalPosition;
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        hasStarted = true;
        ShowNext();
    }

    // It may have disappeared in the middle of a notice, which then nobody brings to its end.
    protected override void OnEnable()
    {
        Restart();
        if (hasStarted)
            ShowNext();
    }

    protected override void OnDestroy()
    {
        Coroutines?.StopStaticCoroutine(this);
        Root?.StopAllTweens();
    }

    void ShowNext()
    {
        if (notificationProcess || !IsRunning || Root is null || GameInformer?.GetNext(NotificationsType) is not { } notification)
            return;
        notificationProcess = true;
        settingTime = notification.Parameters.Get<float>();
        Image?.Picture = ResourcesLoader?.Load<Picture>(notification.Parameters.Str() ?? "");
        Text?.ShowKey(notification.Parameters.Get<string>(1));
        Root.Object.Active = true;
        Slide(EndPosition, Pulse);
    }

    void Pulse()
    {
        var seconds = settingTime > 0 ? settingTime : ShowTime;
        if (IsShown)
            Root!.TweenScale(SlideOut, PulseSize, seconds / Pulses, TweenMode.PingPong, Pulses, true);
    }

    void SlideOut()
    {
        if (IsShown)
            Slide(StartPosition, End);
    }

    void End()
    {
        if (Object.IsActive)
            Coroutines?.StartStaticCoroutine(this, Pause());
        Hide();
    }

    IEnumerator<Wait> Pause()
    {
        yield return Wait.RealSeconds(PauseSeconds);
        notificationProcess = false;
        ShowNext();
    }

    void Hide() => Root?.Object.Active = false;

    void Slide(RectTransform? place, Action then) =>
        Root!.TweenPosition(then, (place ?? Root!).LocalPosition, SlideSeconds, TweenMode.OneWay);
}
