namespace Fairground.Rookmere;

/// <summary>Townspeople die of nearly anything, and lie in the street for a while.</summary>
public sealed class NPCLivesSystem : SceneSystem
{
    /// <summary>Seconds that the dead lie there.</summary>
    const float LyingTime = 2.5f;

    public float StartLives { get; set; } = 1;

    protected override void Join()
    {
        NPCComponent.OnAddEvent += OnUnitAdd;
        Hear(NPCComponent.OnDamage, OnUnitDamage);
        Hear(NPCComponent.OnDeath, OnNPCDeath);
        Hear(GameComponent.OnGameStart, OnGameStart);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        NPCComponent.OnAddEvent -= OnUnitAdd;
    }

    // The dead are disabled, so they are looked for among all that there ever were.
    protected override void OnUpdate()
    {
        foreach (var walker in NPCComponent.InstancedItems)
        {
            if (walker.DeadTimer <= 0 || walker.Lives > 0)
                continue;
            walker.DeadTimer -= Time.Delta;
            if (walker.DeadTimer <= 0)
                walker.RootBones.Alive()?.Object.Active = false;
        }
    }

    void OnUnitAdd(NPCComponent walker) => walker.Lives = walker.MaxLives = StartLives;

    static void OnGameStart()
    {
        foreach (var walker in NPCComponent.Items)
            walker.Lives = walker.MaxLives;
    }

    static void OnUnitDamage(NPCComponent walker, UnitComponent? sender, float amount)
    {
        if (walker.Lives <= 0)
            return;
        walker.Lives -= amount;
        NPCComponent.OnLivesChange.Raise(walker);
        // It is the sender who hears that he has hit.
        sender?.SoundSettings?.Play(EffectTarget.Hit, sender.Transform.Position);
        if (walker.Lives <= 0)
            NPCComponent.OnDeath.Raise(walker, sender);
    }

    static void OnNPCDeath(NPCComponent dead, UnitComponent? killer)
    {
        dead.DeadTimer = LyingTime;
        dead.Object.Active = false;
        dead.RootBones = dead.PController?.Interpolator.Transform;
        dead.PController?.Fall(killer);
    }
}
