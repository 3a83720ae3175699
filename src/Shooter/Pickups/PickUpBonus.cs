namespace Fairground.Shooter;

/// <summary>Changes the numbers of whoever walks into it, or those of his weapon.</summary>
public sealed class PickUpBonus : PickUpBase
{
    /// <summary>Without one, the storage knows it by the name of this thing.</summary>
    public ImpactType Type { get; set; }

    public BuffInteractorType InteractorType { get; set; }

    Settings Settings => Get<ISettingsContainer>()?.GetSettings() ?? new();

    public override bool Interact(Collider collider)
    {
        // Whoever has fallen onto it would half come to life again.
        if (collider.GetAbove<IHitPointsSystem>() is { HitPoints.Minimum: true })
            return false;
        var receiver = collider.Object.GetAllBelow<IBuffInteractor>().Find(buffs => buffs.Type == InteractorType);
        if (receiver is null
            || ImpactFactory?.CreateImpact(Type, Settings, Settings.ValueOf(SettingName.Duration), Count) is not { } impact)
            return false;
        receiver.Interact(impact);
        return true;
    }

    /// <summary>How often it works; once if nobody says otherwise.</summary>
    int Count => Settings.Contains(SettingName.Count) ? (int)Settings.ValueOf(SettingName.Count) : 1;

    protected override void OnStart()
    {
        base.OnStart();
        SetActiveAfterInteract = true;
        if (Type != ImpactType.None || StaticType.PickUpStorage.Instance<IPickUpStorage>()?.GetSettings(Name) is not { } known)
            return;
        (Type, InteractorType) = (known.Type, known.InteractorType);
        Get<ISettingsContainer>()?.SetSettings(known.Settings);
    }
}
