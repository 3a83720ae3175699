namespace Fairground.Noxhall;

/// <summary>Sits on a model, whose animation calls it when the blow lands.</summary>
public sealed class SimpleDamageReceiver : BehaviourBase
{
    SimpleDamage? Damage => field ??= GetAbove<IUnitController>()?.Transform.Object.GetBelow<SimpleDamage>();

    /// <summary>How far the tool has come on its way down, from 0 to 1.</summary>
    [NotAuthored]
    public float Swing { get; set; }

    public void DoDamage() => Damage?.DoDamage();

    public void StopAttack() => Damage?.StopAttack();
}
