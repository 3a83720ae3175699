namespace Fairground.Shooter;

/// <inheritdoc cref="IIKController"/>
public sealed class IKController : Component, IIKController
{
    const float SecondsToReload = 3;

    readonly List<IIKElement> elements = [];
    List<Limb> limbs = [];

    /// <summary>Without it the hands stay as they are posed.</summary>
    public bool IkActive { get; set; }

    /// <summary>Which places on a weapon count.</summary>
    public IKType Type { get; set; } = IKType.ThirdPerson;

    public IReadOnlyList<IIKElement> Elements => elements;

    [NotAuthored]
    public string Description { get => $"[IKController] {Name}"; set => Object.Name = value; }

    public void SetIKElements(IReadOnlyList<IIKElement> newElements)
    {
        // Who changes weapons while he loads has both hands on this one when he takes it again.
        elements.ForEach(static element => element.Active = true);
        elements.Clear();
        elements.AddRange(newElements);
        // A hand that finds no place on the new thing lets go of the old one.
        limbs.ForEach(static limb => limb.LetGo());
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        // A weapon asks in the words of whole bodies, which for hands all mean the same: it is loaded.
        if (message == Message.AnimationRequest && parameters.Get<HandsAnimationType>() == HandsAnimationType.Reload && IsRunning)
            Run(Reload(IKGoal.LeftHand));
        else if (message == Message.ModelInstantiated)
            TakeHold(parameters.Get<IModel>());
    }

    protected override void OnWake() => limbs = Object.GetAllBelow<Limb>(alsoInactive: true);

    protected override void OnStart() => TakeHold(GetBelow<IModel>());

    protected override void OnLateUpdate()
    {
        foreach (var limb in limbs)
        {
            foreach (var element in elements)
            {
                if (element.Goal == limb.Goal)
                    element.Enable(limb, IkActive);
            }
            limb.Follow();
        }
    }

    void TakeHold(IModel? model)
    {
        if (model is { IKElements.Count: > 0 })
            SetIKElements(model.GetIKByType(Type));
    }

    // Another weapon may have come meanwhile: its hand is let in too.
    IEnumerator<Wait> Reload(IKGoal hand)
    {
        Switch(hand, isActive: false);
        yield return Wait.Seconds(SecondsToReload);
        Switch(hand, isActive: true);
    }

    void Switch(IKGoal goal, bool isActive)
    {
        foreach (var element in elements)
        {
            if (element.Goal == goal)
                element.Active = isActive;
        }
    }
}
