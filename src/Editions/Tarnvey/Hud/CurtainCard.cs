/*
 * Joins two sources of messages: the net dispatcher brings the game phase and the timer, the UI
 * brings whether the player is aiming, and Show derives from both whether the card is seen. Naming
 * the place and moving the bar is left to the WindowLoading on the same object, which is sent
 * messages by hand as if a level were loading. Make builds the card and wires its labels, picture
 * and slider to that window.
 */
namespace Fairground.Tarnvey;

/// <summary>
/// While the curtain hangs: where one is, what is good to know there, and how long it still takes. It isn't in the way of the glass.
/// </summary>
public sealed class CurtainCard : BehaviourBase, ISubscriber
{
    int seconds;
    bool hangs, isAiming;

    /// <summary>What is seen of it.</summary>
    public SceneObject? Card { get; set; }

    [NotAuthored]
    public string Description { get => $"[CurtainCard] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Zoom)
        {
            // Kept even while no curtain hangs, so a card that comes up during aiming stays hidden
            // until the aiming ends.
            isAiming = parameters.Get<bool>();
            Show();
        }
        if (message != Message.NetMessageReceive)
            return;
        var value = parameters.Int();
        if (parameters.Get<NetEvent>() == NetEvent.GamePhase)
            Enter((GamePhase)value);
        else if (parameters.Get<NetEvent>() == NetEvent.Timer && hangs)
            Wait(value);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.NetEventsDispatcher);
        this.Hear(StaticType.UI);
        Show();
    }

    void Show() => Card?.Active = hangs && !isAiming;

    void Enter(GamePhase phase)
    {
        hangs = phase == GamePhase.WaitingForStart;
        // Forgets the length of the curtain before. With 30 left over from it, a new one with 9 to
        // go would start at 0.7.
        seconds = 0;
        Show();
        if (hangs)
            Get<WindowLoading>()?.Reaction(Message.ToBattle, ScenesManager?.Current?.Path, ScenesManager?.Current);
    }

    /// <summary>
    /// The full length is never sent, so the highest tick plus one stands for it. A first tick of 9
    /// makes it 10 and the bar 0.1, then 8 gives 0.2, and 0 gives 1.
    /// </summary>
    void Wait(int left)
    {
        // The first tick comes after one of them.
        seconds = Math.Max(seconds, left + 1);
        Get<WindowLoading>()?.Reaction(Message.LevelLoading, 1 - (float)left / seconds);
    }

    [Template("UI/Parts/Battle/Curtain")]
    static SceneObject Make()
    {
        const float width = 900;
        var title = Caption("", 38).Left().As(out Label place);
        var percent = Caption("", 34).As(out Label part);
        var tip = Text("", 36).Left().Size(width - 300, 96).As(out Label words);
        var progress = Slider(out var slider);
        var round = Caption("", 34).With(new RoundSign());
        var lines = Column(Row(title, round), tip, Row(progress, percent));
        var picture = Picture(HudSigns.Map, 170).As(out Image map);
        var panel = Panel(Row(picture, lines)).Named("Place").Padded(new(32, 24, 32, 24 + UiLook.Current.Panel.Box!.Lip));
        panel.With(new CanvasGroup { LetsPointerThrough = true }).With(new BehindTable());
        var card = Edges(panel.Stands(upright: (Spot.Bottom, 0, 460), wide: (Spot.Bottom, 0, 0)));
        // The component sits on the root and not on the card, so that switching the card off
        // leaves the listener itself active.
        return new SceneObject
        {
            new CurtainCard { Card = card },
            // The signs of what stands in the town go on behind it.
            new Canvas { Order = CanvasOrder.Windows + 1 },
            new WindowLoading
            {
                Pages = { Page.Battle },
                Title = place,
                Tip = words,
                PercentText = part,
                PercentImage = slider,
                MapImage = map,
                EnableEsc = false,
            },
            card,
        }.Filling();
    }

    /// <summary>Fills up, and can't be set.</summary>
    static SceneObject Slider(out Slider slider)
    {
        var bar = Widgets.Slider("").As(out slider);
        bar.Descendant("Handle")?.Active = false;
        slider.Interactable = false;
        return bar;
    }
}
