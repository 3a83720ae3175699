namespace Fairground.Engine;

/// <summary>The ears of the game: sounds with a place are heard from here. The one switched on last counts.</summary>
public sealed class SoundListener : Component
{
    protected override void OnEnable() => Audio.Listeners.Add(this);

    protected override void OnDisable() => Audio.Listeners.Remove(this);
}
