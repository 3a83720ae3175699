namespace Fairground.Noxhall;

/// <summary>While one waits, one looks at the plan of the farm by torchlight.</summary>
static class PlanCards
{
    [Template("UI/Parts/Loading/LoadingScreen")]
    static SceneObject Start()
    {
        var tip = Text("", 44).Size(1000, 160).As(out Label words).At(Spot.Bottom, 0, 90);
        var window = new WindowLoadingScreenNoxhall { HelperMessage = words };
        window.HelperMessageKeys.AddRange(Tips.Keys(Tips.Prefix, Tips.Count));
        var screen = LoadingCards.Of(window);
        var curtain = window.Curtain!.Object;
        curtain.Child("Front")!.Add(tip);
        LayPlan(curtain, behind: 1);
        return screen;
    }

    [Template("UI/Parts/Common/Loading")]
    static SceneObject Between()
    {
        var screen = LoadingCards.Of(new WindowPreLoadingScreenNoxhall { MessageMainPart = Tips.Prefix, MessagesCount = Tips.Count });
        LayPlan(screen, behind: 1);
        return screen;
    }

    /// <summary>Over the plain background, below all that is written.</summary>
    static void LayPlan(SceneObject screen, int behind)
    {
        var plan = TorchOnPlan.Plan();
        screen.Add(plan);
        plan.SiblingIndex = behind;
    }
}
