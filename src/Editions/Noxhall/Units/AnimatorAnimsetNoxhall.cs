namespace Fairground.Noxhall;

/// <summary>The set of the farm's people: the common one, and a tool to strike with.</summary>
public sealed class AnimatorAnimsetNoxhall : AnimatorLogic
{
    public override void Attack(int state) => Animator?.Set("Attack", state);

    public override void Cooldown(int state) => Animator?.Set("Cooldown", state);
}
