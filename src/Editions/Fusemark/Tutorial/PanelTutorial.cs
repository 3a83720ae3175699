namespace Fairground.Fusemark;

/// <summary>
/// Leads through the tutorials: it frames what the present step is about, shows the gesture, or lets somebody speak, and
/// counts what the step waits for. Who is faster than the tutorial is never held up.
/// </summary>
public sealed partial class PanelTutorial : UIBase, ISubscriber
{
    const string Main = "tutorials.main";
    const string DeleteShip = "tutorials.deleteShip";

    /// <summary>Seconds between two looks at what could be shown: ships move, and windows come and go.</summary>
    const float LookSeconds = 0.2f;

    /// <summary>A box opens for so long.</summary>
    const float BoxSeconds = 1.1f;

    /// <summary>Whatever a step waits for should have come by then, if it comes at all.</summary>
    const float PatienceSeconds = 1;

    /// <summary>Whoever speaks waits for so long: more may open where a window has just closed.</summary>
    const float QuietSeconds = 0.3f;

    /// <summary>The one step at which the visitor speaks.</summary>
    const long VisitorStep = 25;

    /// <summary>At which a ship goes into the bin; somebody has just spoken of it.</summary>
    const long BinStep = 2;

    /// <summary>In which the player's first ship goes to the track.</summary>
    const long FlightStep = 4;

    const int StardustGift = 10_000;
    const int GemGift = 3;

    DataTutorials tutorials = null!;
    DataTutorial? current;
    ReferenceTutorialStep? step;
    double stepStart;
    double pageStart;
    bool hasChanged;
    bool isWaitingForMain;

    public Hand? Hand { get; set; }

    public Spotlight? Spotlight { get; set; }

    public SceneObject? CharacterPanel { get; set; }

    public Label? Text { get; set; }

    public SceneObject? Character1 { get; set; }

    /// <summary>The visitor.</summary>
    public SceneObject? Character2 { get; set; }

    /// <summary>Whatever else there is to tell can wait.</summary>
    public bool IsSpeaking => CharacterPanel is { Active: true };

    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    static bool IsHome => UI is { IsAtHome: true };

    protected override void OnStart()
    {
        if (GetDatas<DataTutorials>(ReferenceType.Tutorials) is not { } all)
            return;
        tutorials = all;
        this.Hear(StaticType.UI);
        this.Hear(StaticType.RankSystem);
        WhenDestroyed(() => current?.OnChangedItem.Remove(OnUpdateTutorial));
        CharacterPanel?.Active = false;
        ChangeTutorial(tutorials.CurrentTutorialID);
        Repeat(Look, LookSeconds);
    }

    /// <summary>Nothing happens when that tutorial is done.</summary>
    public void ChangeTutorial(string id)
    {
        if (tutorials.GetItem<DataTutorial>(id) is not { IsCompleted: false } next)
            return;
        current?.OnChangedItem.Remove(OnUpdateTutorial);
        current = next;
        current.OnChangedItem.Add(OnUpdateTutorial);
        tutorials.CurrentTutorialID = id;
        tutorials.Changed = true;
        Log.Told($"---------------TUTORIAL SET TO {id}; STEP is {next.Step}");
        hasChanged = true;
    }

    public void OnCharacterClick()
    {
        Sounds?.Play(SoundId.Click);
        StaticType.UI.Reaction(Message.NextItem);
        CharacterPanel?.Active = current?.CurrentStep is { Character: true } next && MaySpeak(next);
        // His words may have covered prices.
        DoubleClick.Begin();
    }

    void OnUpdateTutorial() => hasChanged = true;

    // In the next frame: by then the windows of the step are on their way.
    protected override void OnUpdate()
    {
        if (!hasChanged)
            return;
        hasChanged = false;
        BeginStep();
    }

    void BeginStep()
    {
        step = current?.CurrentStep;
        stepStart = Time.Now;
        if (step is null)
        {
            Look();
            return;
        }
        if (step.GetCase)
            (CaseGenerator as CaseGenerator)?.Generate();
        // Whoever starts the game again in this step gets no more.
        if (step.Id.Contains("buySpeedUp") && Records.FirstBoostGems.Data is { Value: true } isDue)
        {
            isDue.Set(false);
            CommonRecords.Gems.Data?.Increment(GemGift);
        }
        if (step.Id.Contains("exchange") && CommonRecords.Gold.Data is { Value: < StardustGift } gold)
            gold.Increment(StardustGift);
        Analytics?.SendEvent("tutorial", new() { ["step"] = step.Id, ["step_number"] = step.Order });
        Text?.ShowKey(step.Id);
        Character1?.Active = step.Order != VisitorStep;
        Character2?.Active = step.Order == VisitorStep;
        Look();
    }

    // What the player sees of it.

    void Look()
    {
        StaticType.Tutorial.Instance<ITutorial>()?.IsComplete = DataTutorial is { IsCompleted: true };
        if (step is not null && Time.Now - stepStart > PatienceSeconds && IsDoneAlready(step))
        {
            current!.IncrementStep();
            return;
        }
        CharacterPanel?.Active = step is { Character: true } && MaySpeak(step);
        Scenes.First<PanelMain>()?.TeachBin(current?.ReferenceId == DeleteShip && step is { Order: BinStep or BinStep - 1 });
        var gesture = step is null || IsSpeaking ? null
            : step.Character ? current!.ReferenceId == Main && !IsPlaceOf(step) ? WayBack() ?? WayThere(step) : null
            : GestureOf(step) is { IsPossible: true } possible ? possible
            : TabOf(step) is { } tab ? tab.IsOn ? null : new Gesture(tab.Rect)
            : WayBack() ?? WayThere(step);
        Hand?.Show(step is { ShowHand: true, Scale: > 0 } ? gesture : null);
        Spotlight?.Show(gesture is { To: null, IsPossible: true } tap ? tap.From : null);
    }

    /// <summary>Not over another window or an advertisement: only where the words belong.</summary>
    bool MaySpeak(ReferenceTutorialStep words) => !AdSdk.IsShowing && IsPlaceOf(words)
        && (IsSpeaking || Time.Now - Math.Max(stepStart, pageStart) >= QuietSeconds);

    static bool IsPlaceOf(ReferenceTutorialStep words) => words.Page == Page.None ? IsHome : UI?.CurrentPage == words.Page;

    Gesture? GestureOf(ReferenceTutorialStep step)
    {
        if (IsHome && (current!.ReferenceId != Main || step.Order > FlightStep) && NextMove.ToEmptyTrack() is { } flight)
            return flight;
        if (step.Merge)
            return NextMove.ToBetterShip();
        // The visitor needs a place to land.
        if (step.HiddenStep)
            return NextMove.IsFull ? NextMove.ToBetterShip() : null;
        // Who can't buy now has something else to do first.
        if (step.Item == "ButtonFastBuy")
            return NextMove.Buy() ?? NextMove.ToBetterShip();
        if (step.FindUnit)
            return NextMove.CallBackForMerge();
        if (step.FindBox)
        {
            return (step.Page == Page.RandomBonus ? NextMove.Visitor() : NextMove.Open())
                ?? (NextMove.IsFull ? NextMove.ToBetterShip() : null);
        }
        var item = step.Item.Length > 0 ? Find(step.Item) : null;
        return !step.PutIntoWay ? item is null ? null : new Gesture(item) : item is null ? NextMove.ToTrack() : NextMove.Remove();
    }

    /// <summary>
    /// What he could press lies in a list that he has left or scrolled, and the step before has opened that. Null while another
    /// window is in front.
    /// </summary>
    Toggle? TabOf(ReferenceTutorialStep step) => step.Item.Contains('/') && current!.PreviousStep is { Item.Length: > 0 } former
        && Find(former.Item) is { } tab && new Gesture(tab).IsPossible ? tab.Object.Get<Toggle>() : null;

    /// <summary>Some other window lies over it all. Not each has changed the page.</summary>
    static Gesture? WayBack() => IsHome ? null
        : Scenes.All<Window>().Select(static window => window.CloseWindowButton).OfType<Button>()
            .Select(static close => (Gesture?)new Gesture(close.Rect)).FirstOrDefault(static way => way!.Value.IsPossible);

    /// <summary>He has closed the window that the step is about: the one before has opened it.</summary>
    Gesture? WayThere(ReferenceTutorialStep step)
    {
        var steps = current!.Reference!.Steps.Records;
        var opening = steps.LastOrDefault(former => former.Order < step.Order && former.Message == Message.SetPage);
        return opening is { Item.Length: > 0 } && (step.Item.Contains('/') || step.Character) && Find(opening.Item) is { } button
            ? new Gesture(button)
            : null;
    }

    /// <summary>Names from the top down, of which some may be left out.</summary>
    static RectTransform? Find(string path) =>
        path.Split('/').Aggregate(Scenes.First<UIMain>()?.Object, static (above, name) => above?.Descendant(name))?.Rect;

    // A fast player has closed the window before the step for it began, or has nothing left to do it with.
    bool IsDoneAlready(ReferenceTutorialStep step) => step.Message switch
    {
        Message.WindowClosed => UI?.CurrentPage != step.Page && EventsQueue?.Awaits(step.Page) == false,
        Message.SetPage => UI?.CurrentPage == step.Page,
        Message.PutUnitToWay => Records.Slots.Data is { HasFreeWay: false } || NextMove.IsBestFlying,
        Message.ReturnUnit => NextMove.CallBackForMerge() is null,
        _ => false,
    };
}
