namespace Fairground.Runtime;

/// <summary>Tells its subscribers what the player presses and pushes.</summary>
public interface IInput : IStatic, ISender, ISubscriber;
