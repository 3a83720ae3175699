namespace Fairground.Rookmere;

// Names that scenes give to some of their things. None of them does anything.

public sealed class DeadBodiesDisableSystem : Component;

public sealed class FPBodyAnimator : Component;

public sealed class QuestInteractor : Component;

public sealed class PortalsController : Component;

public sealed class Test : Component;

public sealed class Ball : Component;
