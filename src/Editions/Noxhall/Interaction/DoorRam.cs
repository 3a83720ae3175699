namespace Fairground.Noxhall;

/// <summary>
/// Hangs on a door: a hunter who knows how runs it down, if he is fast enough, and needs a moment afterwards.
/// </summary>
public sealed class DoorRam : BehaviourBase
{
    const string Ability = "ability.maniac.ram";
    const float LeastSpeed = 4.2f;
    const float StunTime = 1;

    IInteractiveProcessor? processor;

    /// <summary>Where units run into it.</summary>
    public CollidersProcessor? CollidersProcessor { get; set; }

    public IDamageProcessor? HPSystem { get; set; }

    /// <summary>What is left of the door when it is broken, by whomever, is not these.</summary>
    public List<SceneObject> ObjectsToDisable { get; } = [];

    protected override void OnStart()
    {
        processor = Object.Parent?.GetBelow<IInteractiveProcessor>();
        if (CollidersProcessor is not null)
            Listen(CollidersProcessor.TriggerEntered, OnTriggerEnter);
        HPSystem?.OnDeathCallback += OnDoorDeath;
    }

    void OnTriggerEnter(Collider other)
    {
        // Where it is broken already, everybody just runs through.
        if (HPSystem is not { IsDead: false } || other.GetAbove<IUnitController>() is not { } unit || !CanRam(unit))
            return;
        unit.Stun(StunTime);
        if (unit.Transform.Object.GetBelow<IActor>() is { } actor)
            processor?.ForceLastActor(actor);
        HPSystem.ForceDeath();
        if (unit.IsMine)
            SimpleHPSystem.CountDoor();
    }

    void OnDoorDeath() => ObjectsToDisable.ForEach(static thing => thing.Active = false);

    static bool CanRam(IUnitController unit) =>
        unit.GetUnlockedAbility(Ability) is not null && unit.SettingsContainer?.GetSetting(SettingName.Speed).Current >= LeastSpeed;
}
