namespace Fairground.Rookmere;

/// <summary>A part in a scene that is played by a script.</summary>
public sealed partial class ActorComponent : MultipleComponentBase<ActorComponent>;
