/*
 * Writes the time left of one bonus into a label once a second, and puts the label's own text back
 * when none is left. OnStart saves that text, finds the bonus and listens to it; each change and
 * each enabling then goes through UpdateTimer, which starts or stops the ticking.
 */
namespace Fairground.Runtime;

/// <summary>How long a timed bonus still lasts. The label's own text stands there while there is none.</summary>
public sealed class UIBonusTimer : UIBase
{
    DataTimeBonus? dataTimeBonus;
    Routine? ticking;
    string label = "";

    public string BonusId { get; set; } = "timeBonuses.speedboost";

    public Label? TextTimer { get; set; }

    double Left => Math.Max(dataTimeBonus?.Left.Current ?? 0, 0);

    public void UpdateTimer()
    {
        if (!IsRunning)
            return;
        if (Left > 0)
        {
            // A change during the countdown needs no second routine, as the running one reads Left
            // afresh each round.
            if (ticking is not { IsRunning: true })
                ticking = Run(Tick());
            return;
        }
        ticking?.Stop();
        TextTimer?.ShowKey(label);
    }

    protected override void OnStart()
    {
        // Has to be saved before the first tick overwrites it; the plain text serves where the key
        // is empty.
        if (TextTimer is not null)
            label = TextTimer.Key.Length > 0 ? TextTimer.Key : TextTimer.Text;
        dataTimeBonus = ReferenceType.TimeBonuses.GetData<DataTimeBonus>(BonusId);
        if (dataTimeBonus is null)
        {
            Log.Info("summary is null", this);
            return;
        }
        Listen(dataTimeBonus.OnChangedItem, UpdateTimer);
        UpdateTimer();
    }

    // Its ticking ended when the window around it closed.
    protected override void OnEnable()
    {
        if (dataTimeBonus is not null)
            UpdateTimer();
    }

    IEnumerator<Wait> Tick()
    {
        // Doesn't end by itself at zero: UpdateTimer stops it.
        while (true)
        {
            TextTimer?.Text = Left.ToTime();
            yield return Wait.Seconds(1);
        }
    }
}
