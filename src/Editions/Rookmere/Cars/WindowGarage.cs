namespace Fairground.Rookmere;

/// <summary>Before the player's car. What can be done there is up to <see cref="CarSkinSystem"/>.</summary>
public sealed class WindowGarage : Window;
