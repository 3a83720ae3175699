/*
 * Shows the tasks of the town in rows that are made once and used again for each town. The arrows
 * only raise OnChoseTown with the neighbouring number; the redrawing comes back through
 * TownWindow.TownChose.
 */
namespace Fairground.Rookmere;

/// <summary>The tasks of a town.</summary>
public sealed class WindowTown : TownWindow
{
    public SceneObject? CapturedInfo { get; set; }

    /// <summary>Matches are fought anywhere: leafing on is what chooses the town that gains by them.</summary>
    public Label? CountingInfo { get; set; }

    public Image? TownImage { get; set; }

    public Button? PrevTown { get; set; }

    public Button? NextTown { get; set; }

    public List<TaskComponent> Tasks { get; } = [];

    protected override void OnStart()
    {
        base.OnStart();
        PrevTown?.Clicked.Add(() => Turn(-1));
        NextTown?.Clicked.Add(() => Turn(1));
    }

    protected override void UpdateUI(TownConfig town)
    {
        base.UpdateUI(town);
        // A town without tasks has a progress of 0, so it never counts as captured.
        CapturedInfo?.Active = town.Progress >= 1;
        CountingInfo?.ShowKey(town.Progress < 1 ? "town_counts" : "town_done");
        if (town.Sprite is { } sprite)
            TownImage?.Picture = Resources.Load<Picture>(sprite);
        PrevTown?.Interactable = CanTurn(town, -1);
        NextTown?.Interactable = CanTurn(town, 1);
        for (var i = 0; i < Tasks.Count; i++)
        {
            // With three tasks and five rows, the last two rows are hidden.
            Tasks[i].Object.Active = i < town.Tasks.Length;
            if (i < town.Tasks.Length)
                Tasks[i].Show(town.Tasks[i], town.CurrentProgress(i));
        }
    }

    void Turn(int by)
    {
        if (GameConfig?.Town is { } town && CanTurn(town, by))
            TownComponent.OnChoseTown.Raise(town.Number + by);
    }

    /// <summary>
    /// Only the next number is tried, so a closed town stops the leafing even if an open one lies
    /// behind it.
    /// </summary>
    bool CanTurn(TownConfig town, int by) => GameConfig?.TownAt(town.Number + by) is { IsOpen: true };
}
