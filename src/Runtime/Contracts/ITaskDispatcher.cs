namespace Fairground.Runtime;

public interface ITaskDispatcher
{
    /// <summary>Brings the daily task of that quest forward; nothing when it isn't among today's.</summary>
    void Increment(string questID, double increment);
}
