namespace Fairground.Fusemark;

/// <summary>What the player has of this game.</summary>
public sealed class ProfileFusemark : ProfileBase;
