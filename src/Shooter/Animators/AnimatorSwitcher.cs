namespace Fairground.Shooter;

/// <summary>Tells an animator which class of weapon is held, when a message names one. No game uses it yet.</summary>
public sealed class AnimatorSwitcher : Component, ISubscriber
{
    Routine? waiting;

    public Message Message { get; set; } = Message.None;

    public Animator? Animator { get; set; }

    public string WeaponParameter { get; set; } = "WeaponClass";

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Init(Message message, string weaponParameter) =>
        (Message, WeaponParameter, Animator) = (message, weaponParameter, GetBelow<Animator>());

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message || parameters.Get<WeaponClass>() is not (not WeaponClass.None and var weapon))
            return;
        Object.Active = true;
        waiting?.Stop();
        waiting = Run(WaitForAnimator(weapon));
    }

    protected override void OnEnable() => StaticType.Entities.AddSubscriber(this);

    protected override void OnDisable() => StaticType.Entities.RemoveSubscriber(this);

    IEnumerator<Wait> WaitForAnimator(WeaponClass weapon)
    {
        while (Animator is not { IsRunning: true })
            yield return Wait.Frame;
        yield return Wait.Frame;
        Log.Info($"{Object.Parent?.Name} set WeaponClass: {weapon}".Color("lightblue"), this);
        Animator.Set(WeaponParameter, (int)weapon);
    }
}

/// <summary>How a unit moves with one class of weapons. No game uses it yet.</summary>
public sealed class WeaponAnimatorController
{
    public string Name { get; set; } = "";

    public AnimatorStates? AnimatorController { get; set; }

    public WeaponClass WeaponClass { get; set; } = WeaponClass.AssaultRifle;
}

/// <summary>A hand that shows itself only to use something: it comes, does it, and is gone.</summary>
public sealed class AnimatorHands : Component, IAnimatorSubscriber
{
    const int Idle = 0, Prepared = 1, Using = 2;

    /// <summary>Whoever holds something back says so in each frame.</summary>
    const double SecondsToForget = 0.1;

    static readonly AnimatorKey state = "State";

    double? preparedAt;

    public Animator? Animator { get; set; }

    public float IdleDelay { get; set; } = 0.5f;

    public float DeactivationDelay { get; set; } = 0.5f;

    [NotAuthored]
    public string Description { get => $"[AnimatorHands] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.WeaponUsed)
            Use();
        else if (message == Message.WeaponPrepared)
            Prepare();
    }

    public void Prepare()
    {
        preparedAt = Time.Now;
        Object.Active = true;
        Animator?.Set(state, Prepared);
    }

    public void Use()
    {
        preparedAt = null;
        Animator?.Set(state, Using);
        if (IsRunning)
            Run(Leave());
    }

    /// <summary>For the end of a clip.</summary>
    public void OnMessageFromAnimation() => Object.Active = false;

    protected override void OnStart() => Object.Active = false;

    // He has let go without using it.
    protected override void OnUpdate()
    {
        if (Time.Now - preparedAt > SecondsToForget)
        {
            preparedAt = null;
            Run(Leave());
        }
    }

    IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(IdleDelay);
        Animator?.Set(state, Idle);
        yield return Wait.Seconds(DeactivationDelay);
        OnMessageFromAnimation();
    }
}
