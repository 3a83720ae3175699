namespace Fairground.Runtime;

/// <summary>The music. What plays in each place of the game is authored.</summary>
public interface IMusic
{
    void Play(string placement);
}
