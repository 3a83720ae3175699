namespace Fairground.Noxhall;

/// <summary>The keys that the farm adds to those of all games.</summary>
public sealed class FarmControls : BehaviourBase
{
    /// <summary>The keys as they stand on the player's keyboard.</summary>
    public static string Walking => string.Join(' ', new[] { Key.W, Key.A, Key.S, Key.D }.Select(Input.NameOf));

    protected override void OnWake() => Input.KeyMap.Buttons["Use"] = [Key.E, Key.Space, Key.Enter, Key.GamePadWest];
}
