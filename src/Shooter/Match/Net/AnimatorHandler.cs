/*
 * Turns what a unit's player reports into messages for its own subscribers. SetPlayer subscribes
 * it to the player, and Reaction passes messages on, some with changed parameters. Movement alone
 * is stored, and OnUpdate sends it on from there.
 */
using System.Numerics;

namespace Fairground.Shooter.Net;

/// <summary>Lets a unit move that is played elsewhere, by what its player tells of it. No game uses it yet.</summary>
public sealed class AnimatorHandler : Component, IAnimatorHandler
{
    /// <summary>Metres a second, as animations count them.</summary>
    const float Scale = 0.33f;

    INetPlayer? netPlayer;
    /// <summary>
    /// Stays in force until the next Movement message, so the unit keeps its pace in between.
    /// </summary>
    Vector3 velocity;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[AnimatorHandler] {Name}"; set => Object.Name = value; }

    public void SetSender(ISender? sender) { }

    public void SetPlayer(INetPlayer player)
    {
        netPlayer = player;
        player.AddSubscriber(this);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.WeaponUsed: ShowShot(parameters.Int()); break;
            // The incoming parameters are dropped: subscribers hear only that the animator is
            // meant.
            case Message.Destroy: Subscribers.Tell(message, [DestroyType.Animator]); break;
            case Message.Movement: velocity = parameters.Get<Vector3>(); break;
            case Message.Respawn: Subscribers.Tell(message, []); break;
            case Message.AnimationRequest: Subscribers.Tell(message, parameters); break;
        }
    }

    protected override void OnStart() => Get<HitPointsSystem>()?.Subscribers.Add(this, this);

    protected override void OnUpdate() => UpdateAnimator();

    void UpdateAnimator()
    {
        const float stillness = 0.1f, fastest = 0.6f;
        var pace = velocity.Length();
        // The pace is judged before scaling: 0.1 or less gives 0, 1 gives 0.33, and 3 would give
        // 0.99 but is held at 0.6. The vector itself is not capped.
        Subscribers.Tell(Message.Movement, [velocity * Scale, pace > stillness ? MathF.Min(pace * Scale, fastest) : 0]);
        if (netPlayer is { } player)
            Subscribers.Tell(Message.Aiming, [player.LookPoint]);
    }

    void ShowShot(int weapon)
    {
        // Any number but 1 and 2, even 0, shows as an assault rifle.
        Subscribers.Tell(Message.WeaponUsed, [weapon is 1 or 2 ? WeaponClass.HandGun : WeaponClass.AssaultRifle]);
        Log.Told($"{Name} WeaponUsed: {weapon}".Color("yellow"), this);
    }
}
