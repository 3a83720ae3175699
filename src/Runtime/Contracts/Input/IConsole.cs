/*
 * Lets callers read the console's debug flag, but not set it.
 */
namespace Fairground.Runtime;

public interface IConsole
{
    bool DebugOn { get; }
}
