namespace Fairground.Rookmere;

// Names that scenes give to some of their things. None of them does anything.

/// <summary>No game uses it yet.</summary>
public sealed class DeadBodiesDisableSystem : Component;

/// <summary>No game uses it yet.</summary>
public sealed class FPBodyAnimator : Component;

/// <summary>No game uses it yet.</summary>
public sealed class QuestInteractor : Component;

/// <summary>No game uses it yet.</summary>
public sealed class PortalsController : Component;

/// <summary>No game uses it yet.</summary>
public sealed class Test : Component;

/// <summary>No game uses it yet.</summary>
public sealed class Ball : Component;
