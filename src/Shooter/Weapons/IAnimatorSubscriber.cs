namespace Fairground.Shooter;

/// <summary>A weapon tells the one that is part of it when it is used.</summary>
public interface IAnimatorSubscriber : ISubscriber;
