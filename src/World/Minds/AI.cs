namespace Fairground.World;

/// <summary>The brain of a bot.</summary>
public abstract class AI : BehaviourBase;
