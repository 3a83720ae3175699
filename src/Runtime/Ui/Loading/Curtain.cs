namespace Fairground.Runtime;

/// <summary>
/// Covers the game, and lifts gently from whatever has come by then. It outlives the window that it belongs to, for
/// that is gone as soon as there is something else to see.
/// </summary>
public sealed class Curtain : UIBase
{
    SceneObject? home;

    /// <summary>What stands before the plain background.</summary>
    public SceneObject? Front { get; set; }

    // The bar runs full first, and the new windows have their first frame behind them.
    static AnimatorStates Motions => new()
    {
        new AnimatorState("Fall").AtStart()
            .Fade(1, 0)
            .Fade(1, 0, part: "Front")
            .Scale(1, 0.35f, from: 0.8f, Ease.OutBack, part: "Front"),
        new AnimatorState("Lift")
            .Fade(0, 0.35f, ease: Ease.InOutSine, delay: 0.12f)
            .Fade(0, 0.22f, ease: Ease.InOutSine, delay: 0.12f, part: "Front")
            .Scale(1.4f, 0.35f, ease: Ease.InCubic, part: "Front")
            .Runs<Curtain>(static curtain => curtain.End()),
    };

    /// <param name="front">Comes towards the player.</param>
    public static SceneObject Of(SceneObject back, SceneObject front)
    {
        var nearer = new SceneObject("Front") { new CanvasGroup(), front }.Filling();
        return new SceneObject("Curtain")
        {
            new Curtain { Front = nearer },
            new Canvas(),
            new CanvasGroup(),
            new Animator { States = Motions, IsUnscaled = true },
            back,
            nearer,
        }.Filling();
    }

    public void Lift()
    {
        if (home is not null || !Object.IsActive)
            return;
        home = Object.Parent;
        Hang(home?.Parent, CanvasOrder.Curtain);
        Get<Animator>()!.Fire("Lift");
    }

    /// <summary>Covers everything again, if it has lifted.</summary>
    public void Fall()
    {
        if (!home.IsAlive())
            return;
        Hang(home, null);
        home = null;
        Get<Animator>()!.Fire("Fall");
    }

    // While it lifts the game can be played already.
    void Hang(SceneObject? parent, int? order)
    {
        Object.SetParent(parent, keepWorldPlace: false);
        Get<Canvas>()!.Order = order;
        Get<CanvasGroup>()!.LetsPointerThrough = order is not null;
    }

    void End()
    {
        if (home.IsAlive())
            Fall();
        else
            Object.Destroy();
    }
}
