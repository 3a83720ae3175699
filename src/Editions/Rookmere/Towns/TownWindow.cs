/*
 * Draws the town of GameConfig when it is enabled, and again whatever town OnChoseTown names until
 * it is disabled. Derived windows extend UpdateUI with their own rows.
 */
namespace Fairground.Rookmere;

/// <summary>Shows how far the player has come in a town. Looking at another one chooses it.</summary>
public abstract class TownWindow : Window
{
    public GameConfig? GameConfig { get; set; }

    public Label? TownName { get; set; }

    public Label? ProgressCount { get; set; }

    public BarGauge? Progress { get; set; }

    protected override void OnEnable()
    {
        base.OnEnable();
        // The signal is static and outlives the window, so OnDisable must take the handler away
        // again.
        TownComponent.OnChoseTown.Add(TownChose);
        if (GameConfig?.Town is { } town)
            UpdateUI(town);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        TownComponent.OnChoseTown.Remove(TownChose);
    }

    protected virtual void UpdateUI(TownConfig town)
    {
        var progress = town.Progress;
        TownName?.ShowKey(town.TownName);
        // The cast cuts off: 0.996 reads 99%, not yet 100%.
        ProgressCount?.Text = $"{(int)(progress * 100)}%";
        Progress?.Value = progress;
    }

    void TownChose(int number)
    {
        if (GameConfig?.TownAt(number) is { } town)
            UpdateUI(town);
    }
}
