namespace Fairground.Shooter;

/// <summary>What hands can do with a weapon.</summary>
public enum HandsAnimationType
{
    None = -1,
    Reload = 0,
    ReloadShell = 1,
    Fire = 2,
    Take = 3,
    Idle = 4,
    ReloadEmpty = 5,
}

/// <summary>Shows what hands do, and tells its listeners when they are done.</summary>
public interface IAnimatorProcessor : ISender, IAnimatorSubscriber;

/// <summary>
/// The player's own hands. They move as the weapon in them wants it, and take its magazine and its bolt off and put them back
/// when the movement says so.
/// </summary>
public sealed class HandsAnimator : Component, IAnimatorProcessor
{
    static readonly Dictionary<HandsAnimationType, AnimatorKey> triggers =
        Enum.GetValues<HandsAnimationType>().ToDictionary(type => type, type => (AnimatorKey)type.ToString());

    IWeaponModel? weaponModel;

    public Animator? Animator { get; set; }

    /// <summary>Hands and weapon together, which each weapon holds in another place.</summary>
    public Transform? Model { get; set; }

    // Where the hands have what they have taken off.

    public Transform? CagePoint { get; set; }

    public Transform? BoltPoint { get; set; }

    // Where they hold the weapon itself.

    public Transform? RightPoint { get; set; }

    public Transform? LeftPoint { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    IWeaponModel? Weapon => weaponModel.Alive();

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ModelInstantiated)
            Take(parameters.Get<IWeaponModel>());
        else if (message == Message.AnimationRequest)
            Play(parameters.Get<HandsAnimationType>());
    }

    public void Play(HandsAnimationType type) => Animator?.Fire(triggers[type]);

    // What a reload consists of, in whatever order the movement calls it.

    public void GetCage()
    {
        if (Weapon?.ModulesController.GetModule(ModuleSlot.Cage) is not { } cage || CagePoint is not { } point)
            return;
        if (cage.MovePointToModule)
            Put(point, cage.CurrentTransform);
        if (cage.HandPointPattern is { } grip)
            (point.LocalPosition, point.LocalEulerAngles) = (grip.LocalPosition, grip.LocalEulerAngles);
        cage.PutIntoPoint(point);
    }

    public void SetCage() => Weapon?.ModulesController.GetModule(ModuleSlot.Cage)?.PutIntoPoint(null);

    /// <summary>It falls to the ground.</summary>
    public void DropCage() => Weapon?.ModulesController.GetModule(ModuleSlot.Cage)?.CurrentTransform?.Object.GetOrAdd<Body>();

    public void GetBolt()
    {
        if (Weapon?.ModulesController.GetModule(ModuleSlot.Bolt) is not { } bolt || BoltPoint is not { } point)
            return;
        Put(point, bolt.CurrentTransform);
        bolt.PutIntoPoint(point);
    }

    public void SetBolt() => Weapon?.ModulesController.GetModule(ModuleSlot.Bolt)?.PutIntoPoint(null);

    /// <summary>The right hand is needed elsewhere.</summary>
    public void ToLeftHand()
    {
        if (LeftPoint is { } hand && (weaponModel as IModel).Alive() is { } model)
            model.Transform.Object.SetParent(hand.Object);
    }

    public void PlayWeaponAnimation(string triggerName) => Weapon?.Animator?.Fire(triggerName);

    public void EndReload()
    {
        Subscribers.Tell(Message.AnimationResponse, [AnimationType.Reload]);
        if (RightPoint is { } hand)
            (weaponModel as IModel).Alive()?.SetParent(hand, ModelPointType.FirstPerson);
        SetBolt();
        SetCage();
    }

    void Take(IWeaponModel? weapon)
    {
        weaponModel = weapon;
        if (weapon is not IModel { Controller: { } movements } model)
            return;
        Animator?.States = movements;
        if (Model is not { } hands)
            return;
        (hands.LocalPosition, hands.LocalEulerAngles) = (model.ParentPosition, model.ParentEulerAngles);
    }

    static void Put(Transform point, Transform? part)
    {
        if (part is null)
            return;
        (point.Position, point.Rotation) = (part.Position, part.Rotation);
    }
}

/// <summary>What the movements of the hands call: they know nobody else.</summary>
public sealed class HandsAnimatorEvents : Component
{
    public HandsAnimator? HandsAnimator { get; set; }

    public void GetCage() => HandsAnimator?.GetCage();

    public void SetCage() => HandsAnimator?.SetCage();

    public void DropCage() => HandsAnimator?.DropCage();

    public void ToLeftHand()
    {
        Tell("To Left Hand", Name);
        HandsAnimator?.ToLeftHand();
    }

    public void PlayWeaponAnimation(string triggerName)
    {
        Tell("PlayWeaponAnimation", triggerName);
        HandsAnimator?.PlayWeaponAnimation(triggerName);
    }

    public void StartReload() => Tell("Start reload", Name);

    public void GetBolt()
    {
        Tell("Get Bolt", Name);
        HandsAnimator?.GetBolt();
    }

    public void SetBolt()
    {
        Tell("Set Bolt", Name);
        HandsAnimator?.SetBolt();
    }

    public void EndReload()
    {
        Tell("End reload", Name);
        HandsAnimator?.EndReload();
    }

    void Tell(string what, string whom) => Log.Info($"{what}: {whom}", this);
}
