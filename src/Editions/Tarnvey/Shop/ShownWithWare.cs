namespace Fairground.Tarnvey;

/// <summary>An empty slot is nothing to look at in the middle of a match.</summary>
public sealed class ShownWithWare : Component
{
    protected override void OnStart() => Object.Active = Get<ItemShopBattle>()?.ID != Wares.Nothing;
}
