namespace Fairground.Noxhall;

/// <summary>The keys that the farm adds to those of all games.</summary>
public sealed class FarmControls : BehaviourBase
{
    protected override void OnWake() => Input.KeyMap.Buttons["Use"] = [Key.E, Key.Space, Key.Enter, Key.GamePadWest];
}
