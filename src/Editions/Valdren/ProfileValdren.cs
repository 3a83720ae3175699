namespace Fairground.Valdren;

/// <summary>What the player has of this game.</summary>
public sealed class ProfileValdren : ProfileBase;
