namespace Fairground.Rookmere;

/// <summary>Tells the player why his lives go while he is outside the ring.</summary>
public sealed class RingWarning : Component
{
    public SceneObject Notice { get; set; } = null!;

    protected override void OnUpdate() => Notice.Active = BattleRoyalSystem.Active
        && GameComponent.CurrentUnit is { Lives: > 0 } player && BattleRoyalSystem.IsOutside(player.Transform.Position);
}
