namespace Fairground.Runtime;

/// <summary>What has hit points.</summary>
public interface IDamageProcessor
{
    bool IsAtFullHealth { get; }
}
