namespace Fairground.Noxhall.Tests;

/// <summary>Lets a mind steer the player's unit, and plays the small games that come up as somebody does who has practised them.</summary>
sealed class Gamer
{
    /// <summary>A hand can't press in every frame.</summary>
    const double Pause = 0.25;

    readonly Night night;
    readonly SceneObject windows;
    double rests;

    public Gamer(Night night)
    {
        this.night = night;
        windows = night.Game.Find("UI");
        night.PlayByItself();
    }

    /// <summary>Plays on at thirty frames a second until the match has ended, and says how it did for everybody.</summary>
    public IReadOnlyList<PlayerState> Play(float longest = 900)
    {
        var people = night.Manager.People.ToList();
        while (night.Manager.Phase == GamePhase.Game && night.Manager.SessionLength < longest)
        {
            night.Game.Frame(1 / 30.0);
            if (Time.Now >= rests && Answer())
                rests = Time.Now + Pause;
        }
        return [.. people.Where(unit => unit.Team == 0).Select(unit => unit.Player!.State)];
    }

    /// <summary>He casts off when the boat is so dry, from 0 to 1.</summary>
    public float Dryness { get; init; } = 1;

    bool Answer() => BehaviourBase.UI!.CurrentPage switch
    {
        Page.MiniGameInspiration => HitRing(Window<WindowMiniGameInspiration>()),
        Page.MiniGameNumbers => PressNext(Window<WindowMiniGameNumbers>()),
        Page.MiniGameCage => PressLit(Window<WindowMiniGameCage>()),
        Page.MiniGameBoat => Pump(Window<WindowMiniGameBoat>()),
        _ => false,
    };

    T Window<T>() where T : class => windows.GetBelow<T>(alsoInactive: true)!;

    static bool HitRing(WindowMiniGameInspiration window)
    {
        if (!window.Button.Interactable || !window.Green1.Object.Parent!.GetAllBelow<RingGauge>().Exists(arc => arc.Name == "Arc" && IsOn(window.Red1.Value, arc)))
            return false;
        window.Button.Click();
        return true;
    }

    static bool IsOn(float hand, RingGauge arc) =>
        (hand + arc.Transform.LocalEulerAngles.Z / 360 + 2) % 1 is > 0.02f and var inside && inside < arc.Value - 0.02f;

    static bool PressNext(WindowMiniGameNumbers window)
    {
        var next = window.ItemsRoot.Object.GetAllBelow<ItemMiniGameNumbers>().Where(key => key.Object.IsActive && key.Button.Interactable).MinBy(key => int.Parse(key.Text.Text));
        next?.Button.Click();
        return next is not null;
    }

    static bool PressLit(WindowMiniGameCage window)
    {
        var bolts = window.ItemsRoot.Object.GetAllBelow<ItemMiniGameCage>();
        if (window.Blocker.Active || bolts.Find(bolt => bolt.Icon.Object.Active && bolt.Button.Interactable) is not { } lit)
            return false;
        lit.Button.Click();
        return true;
    }

    bool Pump(WindowMiniGameBoat window)
    {
        if (Dryness < 1 && Scenes.First<CastOff>() is { } rope && rope.Chance >= Dryness)
        {
            (night.Me.AI as AINoxhall)?.ExecuteInterest(rope.Get<InteractiveSimpleBehaviour>()!);
            return true;
        }
        (window.NextItem.Rect.AnchoredPosition.X > 0 ? window.Button2 : window.Button1).Click();
        return true;
    }
}
