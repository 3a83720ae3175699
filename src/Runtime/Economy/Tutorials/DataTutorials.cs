namespace Fairground.Runtime;

/// <summary>
/// The player's tutorials. Who has begun the main one doesn't see it again after an update: its steps may be others now.
/// </summary>
public sealed class DataTutorials() : DataTable<DataTutorial>(ReferenceType.Tutorials)
{
    const string Main = "tutorials.main";

    /// <summary>Beyond the last step of every main tutorial there has been.</summary>
    const long StepAfterUpdate = 38;

    string currentTutorialID = "";

    /// <summary>The main one, unless the game has set another.</summary>
    public string CurrentTutorialID
    {
        get => currentTutorialID.Length > 0 ? currentTutorialID : currentTutorialID = Main;
        set => currentTutorialID = value;
    }

    public DataTutorial? CurrentTutorial => GetItem<DataTutorial>(CurrentTutorialID);

    public override void Extract(Dictionary<string, object?>? fullData)
    {
        base.Extract(fullData);
        if (fullData is null)
            return;
        currentTutorialID = fullData.Extract<string>("currentTutorialID") ?? "";
        if (fullData.Extract<string>("tutorialV") == Platform.Version || GetItem<DataTutorial>(Main) is not { Step: >= 1 } main)
            return;
        main.SkipTo(StepAfterUpdate);
        CurrentTutorial?.IsCompleted = true;
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("currentTutorialID", currentTutorialID)
        .With("tutorialV", Platform.Version);
}
