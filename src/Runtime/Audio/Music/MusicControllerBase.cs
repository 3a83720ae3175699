namespace Fairground.Runtime;

/// <summary>
/// Plays faster while the player's speed bonus lasts. Other music doesn't derive from it, whatever its name says.
/// No game uses it yet.
/// </summary>
public sealed class MusicControllerBase : MusicController
{
    /// <summary>Between two looks whether the bonus was made longer.</summary>
    const float LookSeconds = 0.1f;

    DataTimeBonus? dataTimeBonus;

    public string BonusId { get; set; } = "timeBonuses.speedboost";

    protected override void Init()
    {
        base.Init();
        if (dataTimeBonus is null && ReferenceType.TimeBonuses.GetData<DataTimeBonus>(BonusId) is { } bonus)
        {
            dataTimeBonus = bonus;
            Listen(bonus.OnChangedItem, Switch);
        }
        if (dataTimeBonus is not null)
            Switch();
    }

    void Switch()
    {
        if (dataTimeBonus!.Left.Current > 0)
            Fast();
        else
            Play("slow");
    }

    void Fast()
    {
        Play("fast");
        Coroutines?.StartStaticCoroutine(this, SlowDown(dataTimeBonus!));
    }

    // The bonus itself doesn't say when it ends: whoever watches it hears of it from here.
    IEnumerator<Wait> SlowDown(DataTimeBonus bonus)
    {
        yield return Wait.RealSeconds(bonus.Left.Current);
        while (bonus.Left.Current > 0)
            yield return Wait.RealSeconds(LookSeconds);
        Play("slow");
        bonus.Send();
    }
}
