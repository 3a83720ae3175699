namespace Fairground.Runtime;

/// <summary>What has hit points, and perhaps a life to lose after them.</summary>
public interface IDamageProcessor
{
    bool IsDead => false;

    bool IsAtFullHealth { get; }

    /// <summary>Will not rise again.</summary>
    bool IsDeadComplete => false;

    /// <summary>Is somebody, not something.</summary>
    bool HasActor => false;

    bool IsMine { get => false; set { } }

    /// <summary>Its life runs out, as it does on the ground and in a cage.</summary>
    bool LifeLeak { get => false; set { } }

    bool Imprisoned { get => false; set { } }

    /// <summary>Rises by itself after a while.</summary>
    bool CanAutoRespawn { get => false; set { } }

    float CurrentHP => 0;

    Transform? Transform => null;

    Action? OnDeathCallback { get => null; set { } }

    /// <summary>It can't be struck any longer, be it gone or only switched off.</summary>
    Action<IDamageProcessor>? OnDisableEvent { get => null; set { } }

    Action? OnDeathCompleteCallback { get => null; set { } }

    Action? OnImprisonedCallback { get => null; set { } }

    /// <summary>With true for who rose by himself.</summary>
    Action<bool>? OnRespawnCallback { get => null; set { } }

    Action<Clamper>? OnChangeHPCallback { get => null; set { } }

    Action<float>? OnChangeHPPercentCallback { get => null; set { } }

    Action<Clamper>? OnChangeLifeCallback { get => null; set { } }

    /// <summary>Tells all listeners how it stands.</summary>
    void SendHP() { }

    /// <param name="percent">From 0 to 1.</param>
    void ForceHP(float percent) { }

    void ForceHPDelta(float delta) { }

    /// <summary>Takes one blow.</summary>
    void ProcessDamage(IDamageActor performer) { }

    void Respawn(bool auto) { }

    /// <summary>Knocks it down without a blow.</summary>
    void ForceDeath() { }

    void SuddenDeath() { }
}

/// <summary>Whoever strikes.</summary>
public interface IDamageActor
{
    bool IsMine { get; set; }

    int Team { get; set; }

    /// <summary>Breaks wood with one blow less.</summary>
    bool WoodCutter { get; set; }

    /// <summary>Can't strike just now.</summary>
    bool IsPaused { get; set; }

    Transform Transform { get; }

    // Each names the victim.

    Action<IDamageProcessor>? OnAttackBegin { get; set; }

    Action<IDamageProcessor>? OnAttackEnd { get; set; }

    /// <summary>In each frame of its first part.</summary>
    Action<IDamageProcessor>? OnAttackProcess { get; set; }

    /// <summary>The moment in which the blow lands.</summary>
    Action<IDamageProcessor>? OnAttackDoDamage { get; set; }

    ISettingsContainer? SettingsContainer { get; }
}
