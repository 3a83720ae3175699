namespace Fairground.Noxhall.Tests;

/// <summary>Lets a mind steer the player's unit, and plays the small games that come up as somebody does who has practised them.</summary>
sealed class Gamer
{
    /// <summary>A hand can't press in every frame.</summary>
    const double Pause = 0.25;

    readonly Night night;
    readonly SceneObject windows;
    readonly HashSet<ItemMiniGame> pressed = [];
    double rests;

    public Gamer(Night night)
    {
        this.night = night;
        windows = night.Game.Find("UI");
    }

    /// <summary>Plays on at thirty frames a second until the match has ended, and says how it did for everybody.</summary>
    public IReadOnlyList<PlayerState> Play(float longest = 900)
    {
        night.PlayByItself();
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

    /// <summary>Does the next thing in the game that is on, if it is time for it.</summary>
    public bool Answer() => BehaviourBase.UI!.CurrentPage switch
    {
        Page.MiniGameInspiration => HitRing(Window<WindowMiniGameInspiration>()),
        Page.MiniGameNumbers => PressNext(Window<WindowMiniGameNumbers>()),
        Page.MiniGameCage => PressLit(Window<WindowMiniGameCage>()),
        Page.MiniGameBoat => Pump(Window<WindowMiniGameBoat>()),
        _ => Forget(),
    };

    bool Forget()
    {
        pressed.Clear();
        return false;
    }

    T Window<T>() where T : class => windows.GetBelow<T>(alsoInactive: true)!;

    static bool HitRing(WindowMiniGameInspiration window)
    {
        if (!window.Button.Interactable
            || !window.Green1.Object.Parent!.GetAllBelow<RingGauge>().Exists(arc => arc.Name == "Arc" && IsOn(window.Red1.Value, arc)))
            return false;
        window.Button.Click();
        return true;
    }

    static bool IsOn(float hand, RingGauge arc) =>
        (hand + arc.Transform.LocalEulerAngles.Z / 360 + 2) % 1 is > 0.02f and var inside && inside < arc.Value - 0.02f;

    bool PressNext(WindowMiniGameNumbers window)
    {
        var next = window.ItemsRoot.Object.GetAllBelow<ItemMiniGameNumbers>()
            .Where(key => key.Object.IsActive && !pressed.Contains(key))
            .MinBy(key => int.Parse(key.Text.Text));
        return next is not null && Press(next);
    }

    bool PressLit(WindowMiniGameCage window)
    {
        var bolts = window.ItemsRoot.Object.GetAllBelow<ItemMiniGameCage>();
        if (window.Blocker.Active || bolts.Find(bolt => bolt.Icon.Object.Active && !pressed.Contains(bolt)) is not { } lit)
            return false;
        return Press(lit);
    }

    bool Press(ItemMiniGame item)
    {
        item.Button.Click();
        return pressed.Add(item);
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
