namespace Fairground.Grovil;

/// <summary>Tells a new player what to do next, and goes on when he has done it.</summary>
public sealed class WindowTutorial : WindowGrovil
{
    const float Tick = 0.2f;
    const float FirstLook = 2;

    /// <summary>In the shop, from its middle to the edge of the window.</summary>
    const float BottomGap = 130;

    /// <summary>Between two hints.</summary>
    const float Pause = 1.4f;

    /// <summary>The harvest and the one after it.</summary>
    const int FirstHarvest = 16, LastStep = 17;

    /// <summary>The step that is done where plants are added.</summary>
    const int GrowStep = 3;

    /// <summary>The step that is done in the shop.</summary>
    const int HireStep = 9;

    /// <summary>The hint of the present step is seen, and its goal is watched.</summary>
    bool active;

    /// <summary>It is seen or will be soon.</summary>
    bool launched;

    bool firstTask = true;

    /// <summary>The first harvest was explained, and the player is still at it.</summary>
    bool firstMarket;

    public Image Image { get; set; } = null!;

    public Label Text { get; set; } = null!;

    /// <summary>What is seen of it.</summary>
    public QeltView View { get; set; } = null!;

    /// <summary>Holds the hint at its place above the garden.</summary>
    public TurningSpot Place { get; set; } = null!;

    DataTutorial Tutorial => Grovil.Tutorial;

    long Count => Tutorial.CurrentStep?.Count ?? 0;

    Page GoalPage => Tutorial.Step switch
    {
        2 => Page.Plant,
        4 => Page.Base,
        8 => Page.Shop,
        10 => Page.BonusCloud,
        12 => Page.BonusSun,
        15 => Page.Market,
        _ => Page.None,
    };

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        switch (message)
        {
            case Message.TranslateAll:
                SetText();
                break;
            case Message.SetPage:
                Enter(parameters.Get<Page>());
                break;
            case Message.TutorialStepComplete when parameters.Get<long>() >= HireStep:
                Pages.Remove(Page.Shop);
                break;
            case Message.AllSlotsHarvested when Tutorial.Step is FirstHarvest or LastStep:
                CompleteStep();
                break;
        }
    }

    protected override void Init()
    {
        base.Init();
        if (Tutorial.Step > HireStep)
            Pages.Remove(Page.Shop);
        Repeat(Check, Tick, FirstLook);
        Repeat(CheckActive, Tick, FirstLook);
        Listen(Grovil.Slots.Beds.First().OnSeedsAdded, OnSeedsAdded);
    }

    void Enter(Page page)
    {
        if (page == Page.Base)
            firstMarket = false;
        // Below the offers of the shop: it must not hide what it speaks of.
        var gap = (Canvas.IsWide ? Place.WideGap : Place.UprightGap).Y;
        var way = (Rect.Height - gap - BottomGap) / Place.Transform.LocalScale.Y;
        View.Rect.AnchoredPosition = new(0, page == Page.Shop ? -way : 0);
        if (page != Page.None && page == GoalPage)
            CompleteStep();
        else if (Tutorial.Step == GrowStep)
            SetText();
    }

    // Some hints wait until the player is where they can be followed.
    void Check()
    {
        if (launched || active || Tutorial.CurrentStep is null)
            return;
        var page = UI?.CurrentPage;
        launched = Tutorial.Step switch
        {
            5 or 10 => page == Page.Base,
            6 or 8 => IsDone() || CanFollow,
            FirstHarvest => firstMarket = page == Page.Harvest,
            LastStep => !firstMarket && page == Page.Harvest,
            _ => true,
        };
        if (launched)
            DelayedAction(firstTask ? 0 : Pause, ShowStep);
    }

    void ShowStep()
    {
        firstTask = false;
        // The step was done before anybody had to tell how.
        if (!launched)
            return;
        Image.Picture = ResourcesLoader?.Load<Picture>($"{YardPictures.Elements}/icon_sickle");
        active = true;
        SetText();
        View.PlayAnimation(UIAnimationEvent.Open);
    }

    void SetText()
    {
        // Whoever went back too early is told again how to get there.
        var isLost = Tutorial.Step == GrowStep && UI?.CurrentPage != Page.Plant;
        if (!active || (isLost ? Tutorial.PreviousStep : Tutorial.CurrentStep) is not { } step)
            return;
        var text = step.Id.Translate();
        Text.Text = Count < 1 ? text : string.Format(text, ((double)Count).ToFormatNumberGrovil(3));
    }

    void CheckActive()
    {
        if (!active)
            return;
        if (IsDone())
            CompleteStep();
        else if (Tutorial.Step is 6 or 8 && !CanFollow)
            BackStep();
    }

    /// <summary>There is gold for what the hint speaks of, and it is sold: no bed is while plants are added.</summary>
    bool CanFollow => Grovil.Gold.Value >= Tutorial.PreviousStep?.Count && (Tutorial.Step != 6 || UI?.CurrentPage != Page.Plant);

    bool IsDone() => Tutorial.Step switch
    {
        0 or 6 or 14 => Grovil.OpenedSlots >= Count,
        1 or 7 or 11 or 13 => Grovil.Gold.Value >= Count,
        GrowStep => Grovil.Slots.Beds.First().SeedsCount >= Count,
        5 => Grovil.OpenedSlots >= Tutorial.NextStep?.Count || Grovil.Gold.Value >= Count,
        HireStep => Grovil.Bonuses.GetItem<DataBonusGrovil>("pBonus.automation.0")?.Grade > 0,
        _ => false,
    };

    void OnSeedsAdded()
    {
        if (Tutorial.Step == GrowStep && Grovil.Slots.Beds.First().SeedsCount >= Count)
            CompleteStep();
    }

    void CompleteStep()
    {
        Dismiss();
        Tutorial.IncrementStep();
    }

    /// <summary>It can't be followed now: its hint comes again.</summary>
    void BackStep() => Dismiss();

    void Dismiss()
    {
        if (active)
            View.PlayAnimation(UIAnimationEvent.Close);
        active = launched = false;
    }
}
