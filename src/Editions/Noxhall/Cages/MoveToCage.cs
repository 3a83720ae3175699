namespace Fairground.Noxhall;

/// <summary>Lets the hunter stuff somebody who lies on the ground into a sack. At the end crows carry it to a cage.</summary>
public sealed class MoveToCage : BehaviourBase, IMoveToCage
{
    IActor? actor;

    public InteractiveSimpleProcessor? InteractiveProcessor { get => field ??= GetBelow<InteractiveSimpleProcessor>(); set; }

    public InteractiveSimpleBehaviour? InteractiveBehaviour { get; set; }

    public SimpleHPSystem? HPSystem { get; set; }

    /// <summary>At the end of the way.</summary>
    public SoundGetter? Sound { get; set; }

    [NotAuthored]
    public int CageDamageCounter { get; set; }

    [NotAuthored]
    public float CageDamageDamage { get; set; }

    IInteractiveProcessor? IMoveToCage.InteractiveProcessor => InteractiveProcessor;

    CagesContainer? Cages => field ??= Scenes.First<CagesContainer>();

    public void Init()
    {
        HPSystem ??= Object.Root.GetBelow<SimpleHPSystem>();
        InteractiveBehaviour?.OnStartInteract += Begin;
        InteractiveProcessor?.OnResult += Finish;
        HPSystem?.OnDeathCallback += () => InteractiveProcessor?.Available = true;
        HPSystem?.OnRespawnCallback += _ => Release();
    }

    /// <summary>Sets the work back by what the ability takes from it. For farms where a hit in the sack counts at once.</summary>
    public void OnProcessorSuccess(params object?[] parameters)
    {
        if (parameters.Get<ReferenceAbility>() is { } ability)
            InteractiveProcessor?.ForceTimer(-ability.Settings.ValueOf(SettingName.Reduction), isDelta: true);
    }

    void Begin(IActor? by)
    {
        actor = by;
        actor?.OnMoveToCageStart?.Invoke(this);
    }

    void Finish(object?[] parameters)
    {
        (CageDamageCounter, CageDamageDamage) = (0, 0);
        if (parameters.Get<ReferenceAbility>() is { } ability)
            (CageDamageCounter, CageDamageDamage) = (parameters.Int(), ability.Settings.ValueOf(SettingName.Damage) * parameters.Int());
        Sound?.Play(Transform, Transform.Position);
        InteractiveProcessor?.Available = false;
        // With no place left for him he stays where he is.
        if (HPSystem is not { } life || Cages?.GetFreeCage() is not { } cage)
            return;
        cage.SetUnit(life, this);
        life.OnImprisonedCallback?.Invoke();
    }

    // He has risen while the hunter was still busy with him. Whoever is freed later finds the hunter busy with somebody else.
    void Release()
    {
        InteractiveProcessor?.Available = false;
        if (actor.Alive() is { } hunter && hunter.CurrentInteractive == InteractiveBehaviour)
            hunter.StopUseCurrentObject();
        actor = null;
    }
}
