namespace Fairground.Rookmere;

/// <summary>The only one who changes lives and armour. All others say what has happened to whom.</summary>
public sealed class UnitLivesSystem : SceneSystem
{
    /// <summary>Seconds that the dead lie in the street.</summary>
    const float LyingTime = 2.5f;

    static readonly Color pale = new(0.5f, 0.5f, 0.56f);

    /// <summary>Of units without a design.</summary>
    public float StartLives { get; set; } = 100;

    public float MaxArmor { get; set; } = 100;

    protected override void Join()
    {
        Hear(UnitComponent.OnInit, OnUnitInit);
        Hear(UnitComponent.OnSlotsChange, (unit, _) => CalculateMaxLives(unit));
        Hear(UnitComponent.OnDamage, OnUnitDamage);
        Hear(UnitComponent.OnHeal, OnUnitHeal);
        Hear(UnitComponent.OnAddArmor, OnAddArmor);
        Hear(UnitComponent.OnDeath, OnUnitDeath);
        Hear(GameComponent.OnGameStart, OnGameStart);
    }

    /// <summary>What somebody wears can raise them.</summary>
    public void CalculateMaxLives(UnitComponent unit)
    {
        unit.MaxLives = unit.UnitConfig?.Lives ?? StartLives;
        foreach (var slot in unit.Slots ?? [])
            unit.MaxLives += slot.Item?.ItemConfig?.HealthBonus ?? 0;
    }

    public void MaximizeLives(UnitComponent unit) => (unit.Lives, unit.MaxArmor) = (unit.MaxLives, MaxArmor);

    public static void PlaySound(UnitComponent? unit, EffectTarget effect)
    {
        if (effect != EffectTarget.None)
            unit?.SoundSettings?.Play(effect, unit.Transform.Position);
    }

    // The dead are disabled, so they are looked for among all that there ever were.
    protected override void OnUpdate()
    {
        foreach (var unit in UnitComponent.InstancedItems)
        {
            if (unit.DeadTimer <= 0 || unit.Lives > 0)
                continue;
            unit.DeadTimer -= Time.Delta;
            if (unit.DeadTimer <= 0)
                unit.RootBones.Alive()?.Object.Active = false;
        }
    }

    void OnUnitInit(UnitComponent unit)
    {
        CalculateMaxLives(unit);
        MaximizeLives(unit);
        StaticType.UI.Reaction(Message.AddUnit);
    }

    void OnGameStart()
    {
        foreach (var unit in UnitComponent.Items)
            MaximizeLives(unit);
    }

    void OnUnitDamage(UnitComponent unit, UnitComponent? sender, float amount, DamageConfig? kind)
    {
        if (AreOnOneSide(unit, sender) || unit.Lives <= 0 || HasWon(unit))
            return;
        if (unit.Armor > amount)
        {
            unit.Armor -= amount;
            UnitComponent.OnLivesChange.Raise(unit);
        }
        else
        {
            unit.Lives -= amount - unit.Armor;
            unit.Armor = 0;
            UnitComponent.OnLivesChange.Raise(unit);
            if (unit.Lives <= 0)
                Kill(unit, sender, kind);
        }
        PlaySound(unit, kind?.SoundEffect ?? EffectTarget.None);
    }

    static bool AreOnOneSide(UnitComponent unit, UnitComponent? sender) =>
        sender is not null
        && ((unit.Gang is not null && unit.Gang == sender.Gang) || (unit.CitWay is not null && sender.CitWay is not null));

    /// <summary>The fire in which he stands goes on, but the match is over for him, and he may read the results by now.</summary>
    public static bool HasWon(UnitComponent unit) =>
        !unit.IsAi && (GameComponent.HasWon || GameManager is GameManagerPellix { IsOver: true });

    static void Kill(UnitComponent unit, UnitComponent? killer, DamageConfig? kind)
    {
        unit.DeadTimer = LyingTime;
        if (unit.IsInCar)
            unit.PController?.EnterCar();
        UnitComponent.OnDeath.Raise(unit, killer, kind);
        StaticType.UI.Reaction(Message.RemoveUnit);
    }

    void OnUnitHeal(UnitComponent unit, float amount)
    {
        if (unit.Lives <= 0)
            return;
        unit.Lives = MathF.Min(unit.Lives + amount, unit.MaxLives);
        UnitComponent.OnLivesChange.Raise(unit);
    }

    void OnAddArmor(UnitComponent unit, float amount)
    {
        if (unit.Lives <= 0)
            return;
        unit.Armor = MathF.Min(unit.Armor + amount, unit.MaxArmor);
        UnitComponent.OnLivesChange.Raise(unit);
    }

    // What one sees of a unit is no part of its object, and lies in the street a while longer.
    static void OnUnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? kind)
    {
        foreach (var part in dead.ModelNode.Alive()?.Object.GetAllBelow<MeshDrawer>() ?? [])
            part.Tint = pale;
        dead.Object.Active = false;
        dead.RootBones = dead.PController?.Interpolator.Transform ?? dead.ModelNode;
        dead.PController?.Fall(killer);
    }
}
