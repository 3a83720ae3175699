/*
 * Shows how far the player is from the next ship. A change of the units runs OnChangeUnits, which
 * draws the pair of ships and then the bar; a change of the slots only runs ShowProgress. Both
 * read the best ship from Records.Units, and Progress does the sum.
 */
namespace Fairground.Fusemark;

/// <summary>The best ship so far, the next one as a riddle, and how near it is.</summary>
public sealed class PanelNextUnit : UIBase
{
    /// <summary>
    /// The best ship whose pictures are on show, so that they are set only when it changes.
    /// </summary>
    DataUnitMerge? shown;

    public Image? CurrentUnit { get; set; }

    public Image? NextUnit { get; set; }

    public Label? CurLevel { get; set; }

    public Label? NextLevel { get; set; }

    /// <summary>A question, while there is another ship to find.</summary>
    public SceneObject? Riddle { get; set; }

    public BarGauge? Gauge { get; set; }

    public Label? Percent { get; set; }

    /// <summary>Two of the best ships are the next one, four of the ship before them as well, and so on.</summary>
    public static float Progress
    {
        get
        {
            var units = Records.Units.Data!;
            if (units.CurrentUnit is not { } best)
                return 0;
            if (best.Level >= ShipTable.Ships)
                return 1;
            // With level 3 as the best, one ship of level 3 and one of level 2 give 0.5 + 0.25 =
            // 0.75; two of level 3 give 1. Further ships lead above 1.
            var (sum, share) = (0f, 0.5f);
            for (var level = best.Level; level > 0; level--, share /= 2)
                sum += share * units.ItemsByLevel[level].Amount;
            return sum;
        }
    }

    protected override void OnStart()
    {
        if (Records.Units.Data is not { } units || Records.Slots.Data is not { } slots)
            return;
        Listen(units.OnChangedCollection, OnChangeUnits);
        Listen(slots.OnChangedCollection, ShowProgress);
        OnChangeUnits();
    }

    void OnChangeUnits()
    {
        var best = Records.Units.Data!.CurrentUnit;
        CurrentUnit?.Object.Active = best is not null;
        // Without a best ship the comparison is false, so there is no next one either.
        var next = best?.Level < ShipTable.Ships ? best.NextUnit : null;
        NextUnit?.Object.Active = next is not null;
        Riddle?.Active = next is not null;
        ShowProgress();
        if (best is null || best == shown)
            return;
        shown = best;
        CurrentUnit.Show(best.Reference?.GetSprite("slot", "hr"));
        NextUnit.Show(next?.Reference?.GetSprite("hidden", "hr"));
        CurLevel?.Text = $"{best.Level}";
        NextLevel?.Text = $"{best.Level + 1}";
    }

    void ShowProgress()
    {
        // Spare ships can push the sum above 1. Below that the percentage is cut and not rounded,
        // so 0.996 reads 99% and 100% never appears before the merge is possible.
        var progress = Math.Clamp(Progress, 0, 1);
        Gauge?.Value = progress;
        if (Records.Units.Data!.CurrentUnit?.Level >= ShipTable.Ships)
            Percent?.ShowKey("fusemark_all_ships");
        else if (progress < 1)
            Percent?.Text = $"{(int)(progress * 100)}%";
        else
            Percent?.ShowKey("fusemark_merge");
    }
}
