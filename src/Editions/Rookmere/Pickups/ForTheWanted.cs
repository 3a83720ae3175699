namespace Fairground.Rookmere;

/// <summary>Shows a thing only while the police look for the player: to all others it is of no use, and a riddle.</summary>
public sealed class ForTheWanted : Component
{
    public SceneObject Model { get; set; } = null!;

    protected override void OnUpdate() => Model.Active = GameComponent.Wanted > 0;
}
