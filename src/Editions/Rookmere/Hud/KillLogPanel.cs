namespace Fairground.Rookmere;

/// <summary>Who has killed whom, and how: the newest on top, each for a few seconds.</summary>
public sealed class KillLogPanel : BehaviourBase
{
    const string Kind = "kill_log";

    const int FirstLines = 16;

    static readonly PerRun<bool> prewarm = new(() => false);

    public KillLogItem? KillLogItemTemplate { get; set; }

    /// <summary>Seconds until a line begins to fade.</summary>
    public float Delay { get; set; } = 3;

    /// <summary>Seconds until it has faded.</summary>
    public float Tween { get; set; } = 1;

    protected override void OnStart()
    {
        // The lines stay in the pool from match to match.
        if (prewarm.Value)
            return;
        prewarm.Value = true;
        for (var i = 0; i < FirstLines && KillLogItemTemplate is { } template; i++)
            Pool?.PutIntoPool(Kind, template.Copy());
    }

    protected override void OnEnable() => UnitComponent.OnDeath.Add(OnUnitDeath);

    protected override void OnDisable()
    {
        UnitComponent.OnDeath.Remove(OnUnitDeath);
        // Lines that are still to be seen would stay for ever.
        while (Object.ChildCount > 0 && Object.ChildAt(0).Get<KillLogItem>() is { } line)
            Pool?.PutIntoPool(Kind, line);
    }

    void OnUnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? kind)
    {
        // The player's own death has put everything else away.
        if (!IsRunning || dead.IsCop || dead.Gang is not null || dead.CitWay is not null || KillLogItemTemplate is not { } template)
            return;
        if (Pool?.Get(Kind, template) is not { } line)
            return;
        line.Object.SetParent(Object, keepWorldPlace: false);
        line.Object.MoveToBack();
        line.UpdateData(killer?.Get<PlayerPellix>(), dead.Get<PlayerPellix>(), kind);
        line.Run(Fade(line));
    }

    IEnumerator<Wait> Fade(KillLogItem line)
    {
        line.Alpha = 1;
        yield return Wait.Seconds(Delay);
        for (var left = Tween; left > 0; left -= Time.Delta)
        {
            line.Alpha = left / Tween;
            yield return Wait.Frame;
        }
        Pool?.PutIntoPool(Kind, line);
    }
}
