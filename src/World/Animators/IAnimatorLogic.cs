using System.Numerics;

namespace Fairground.World;

/// <summary>Speaks the language of one set of animations.</summary>
public interface IAnimatorLogic
{
    void Init(AnimatorSystemBase animatorSystemBase);

    void Init(PController pController);

    /// <param name="speed">From 0 for standing to 1 for running.</param>
    void Move(Vector3 direction, float speed);

    /// <summary>Turns to a point of the world, and answers whether it looks there by now.</summary>
    bool Aim(Vector3 point);

    void SetWeapon(int weapon);

    /// <summary>Turns the body against the legs, as a weapon wants it.</summary>
    void SetHorizontal(float offset);

    void Shoot();

    void Attack(int state);

    void Cooldown(int state);

    void Grenade(int state);

    void Reload(bool value);

    void Hit();

    void Death();

    void Respawn();

    void Crouch(bool value);

    void Jump(int jumpState);

    void Climb(bool enable, float direction);

    /// <param name="foot">The one that touched the ground: 0 for the right one.</param>
    void Step(int foot);

    void State(int state);

    void Use(bool value);

    void Injured(bool value);

    void SpinHead();
}
