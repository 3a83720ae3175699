namespace Fairground.Runtime;

/// <summary>How far the player has come with a tutorial.</summary>
public sealed class DataTutorial : Data
{
    public long Step { get; private set; }

    /// <summary>Where he goes on after the next start. Some steps make no sense without the ones before.</summary>
    [Saved("step", Least = 0)]
    public long StepToSave { get; private set; }

    /// <summary>How often he has done what the step waits for.</summary>
    [Saved("amount", Least = 0)]
    public long Amount { get; private set; }

    public override ReferenceTutorial? Reference => base.Reference as ReferenceTutorial;

    public ReferenceTutorialStep? CurrentStep => Reference?.Steps.GetGrade(Step);

    public ReferenceTutorialStep? NextStep => Reference?.Steps.GetGrade(Step + 1);

    public ReferenceTutorialStep? PreviousStep => Reference?.Steps.GetGrade(Step - 1);

    /// <summary>Setting it completes the tutorial, whatever the value: no tutorial is undone.</summary>
    public bool IsCompleted
    {
        get => Step >= StepCount;
        set
        {
            if (IsCompleted)
                return;
            Step = StepToSave = StepCount;
            Send();
        }
    }

    /// <summary>The player has done once more what the step waits for.</summary>
    public void IncrementAmount()
    {
        if (CurrentStep is not { } step)
            return;
        Amount++;
        if (Amount < step.Count)
            Send();
        else
            IncrementStep();
    }

    public void IncrementStep()
    {
        if (CurrentStep is not { } done)
            return;
        StaticType.UI.Reaction(Message.TutorialStepComplete, Step);
        GoTo(Step + 1, done);
        Log.Info($"--- Next tutorial step {Step}");
        Send();
        if (IsCompleted)
            StaticType.UI.Reaction(Message.TutorialCompleted);
    }

    public void DecrementStep()
    {
        if (PreviousStep is not { } previous)
            return;
        GoTo(Step - 1, previous);
        Send();
    }

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Step = StepToSave;
    }

    /// <summary>Without a word: nobody has played these steps.</summary>
    internal void Skip(long step) => Step = StepToSave = step;

    int StepCount => Reference?.Steps.Records.Count ?? 0;

    void GoTo(long step, ReferenceTutorialStep saves)
    {
        Step = step;
        StepToSave = saves.StepToSave == -1 ? step : saves.StepToSave;
        Amount = 0;
    }
}

/// <summary>The tutorials, and the one that the player is at.</summary>
public sealed class DataTutorials() : DataTable<DataTutorial>(ReferenceType.Tutorials)
{
    const string Main = "tutorials.main";

    /// <summary>Behind everything that an older version showed.</summary>
    const int StepAfterUpdate = 38;

    string currentTutorialID = "";

    public string CurrentTutorialID
    {
        get => currentTutorialID.Length > 0 ? currentTutorialID : currentTutorialID = Main;
        set => currentTutorialID = value.Length > 0 ? value : Main;
    }

    public DataTutorial? CurrentTutorial => GetItem<DataTutorial>(CurrentTutorialID);

    /// <summary>Who has begun to play before an update doesn't see the new version's tutorial.</summary>
    public override void Extract(Dictionary<string, object?>? data)
    {
        base.Extract(data);
        if (data is null)
            return;
        currentTutorialID = data.Extract<string>("currentTutorialID") ?? "";
        if (data.GetValueOrDefault("tutorialV") as string == Platform.Version || GetItem<DataTutorial>(Main) is not { Step: >= 1 } main)
            return;
        main.Skip(StepAfterUpdate);
        if (CurrentTutorial is { } current)
            current.IsCompleted = true;
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("currentTutorialID", currentTutorialID)
        .With("tutorialV", Platform.Version);
}
