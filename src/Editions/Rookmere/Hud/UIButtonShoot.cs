namespace Fairground.Rookmere;

/// <summary>For a button that fires, where thumbs have no stick to aim with. No game uses it yet.</summary>
public sealed class UIButtonShoot : Component
{
    public void Shoot() => StaticType.UI.Reaction(Message.Shot);
}
