namespace Fairground.Rookmere;

/// <summary>What the fire button does.</summary>
public sealed class UIButtonShoot : BehaviourBase
{
    public void Shoot() => StaticType.UI.Reaction(Message.Shot);
}
