namespace Fairground.Shooter;

/// <summary>Something that was fired. It goes off where it touches anything but its own side, or when its time is up.</summary>
public sealed class ShellBehavior : BehaviourBase, ITeam, ITriggerEnter
{
    Shell? shell;
    Settings settings = new();

    public ShellType Type { get; set; }

    /// <summary>The number of the effect that shows how it goes off.</summary>
    public int VfxId { get; set; } = -1;

    public Body Rig => field ??= Object.GetOrAdd<Body>();

    [NotAuthored]
    public int Team { get; set; }

    /// <summary>Who has fired it.</summary>
    [NotAuthored]
    public int PerformerId { get; set; }

    /// <param name="newShell">What steers it; null for what only falls.</param>
    public void Init(Settings newSettings, Shell? newShell)
    {
        (settings, shell) = (newSettings, newShell);
        Run(Live(settings[SettingName.LifeTime].RandomValue()));
    }

    public void Explosion(int performerId, Collider? collider)
    {
        // It can touch two things in one step.
        if (IsLeaving)
            return;
        Effects?.Play(VfxId, Transform.Position, Transform.Rotation);
        StaticType.ExplosionSystem.Instance<IExplosionSystem>()?
            .Explosion(performerId, VfxId, Team, Transform.Position, collider, settings);
        DestroyShell();
    }

    public void DestroyShell()
    {
        shell = null;
        Object.Destroy();
    }

    protected override void OnStep() => shell?.PhysicsStep();

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (Shots.IsSolid(other) && Shots.ReceiverOf(other)?.TeamController?.Team != Team)
            Explosion(PerformerId, other);
    }

    IEnumerator<Wait> Live(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Explosion(PerformerId, null);
    }
}
