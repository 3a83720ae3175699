namespace Fairground.Runtime;

/// <summary>The sounds of the game, by number.</summary>
public interface ISounds;
