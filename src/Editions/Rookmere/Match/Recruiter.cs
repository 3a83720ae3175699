namespace Fairground.Rookmere;

/// <summary>A unit's tie to its group: how many it has killed, and how that looks. Nobody is ever recruited.</summary>
public sealed partial class Recruiter : BehaviourGangs
{
    UnitComponent? unit;

    /// <summary>What moves the group's leader.</summary>
    public PController? PController { get; set; }

    public PlayerPellix? Player { get; set; }

    /// <summary>The outfit that the unit wears.</summary>
    public DataUnitPellix? DataUnit { get; private set; }

    public Material? Material { get; private set; }

    /// <summary>Flies about whoever dies by this hand.</summary>
    public DataEffectPellix? DataKillEffect { get; private set; }

    /// <summary>So near come those who would join.</summary>
    public float Radius { get; set; }

    public bool CanVibrate { get; private set; }

    /// <summary>In this match. A leader who comes back brings them along.</summary>
    [NotAuthored]
    public int Kills { get; set; }

    public void SetData(DataUnitPellix? dataUnit, Material? material) => (DataUnit, Material) = (dataUnit, material);

    public void Init()
    {
        PController = GetAbove<PController>();
        Player = GetAbove<PlayerPellix>();
        unit = GetAbove<UnitComponent>();
    }

    public void Vibrate(long milliseconds)
    {
        if (CanVibrate)
            VibrationSystem?.Vibrate(milliseconds);
    }

    protected override void OnStart()
    {
        Init();
        GetAbove<Attacker>()?.Recruiter = this;
        var isMine = PController?.IsMine == true;
        var effects = Records.Effects.Data;
        DataKillEffect = isMine ? effects?.GetCurrent(ObjectGroup.Kill) : effects?.GetRandom(ObjectGroup.Kill);
        CanVibrate = Records.Vibration.Data?.Value == true;
        Listen(UnitComponent.OnDeath, ShowKill);
        if (!isMine)
            return;
        StaticType.UI.Reaction(Message.Kills, Kills);
        Records.KillsSession.Data?.Set(Kills);
        Records.RecruitsSession.Data?.Set(0);
        Records.StealsSession.Data?.Set(0);
    }

    void ShowKill(UnitComponent dead, UnitComponent? killer, DamageConfig? damageConfig)
    {
        if (killer is not null && killer == unit && dead != unit && DataKillEffect?.Reference is { EffectId: >= 0 } design)
            Effects?.Play(design.EffectId, dead.Transform.Position, System.Numerics.Quaternion.Identity);
    }
}
