namespace Fairground.Engine;

/// <summary>What a copy takes over from the original in a way of its own.</summary>
public interface ITakesOver
{
    void TakeOver(object original, Copier copier);
}
