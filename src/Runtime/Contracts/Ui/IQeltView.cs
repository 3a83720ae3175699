namespace Fairground.Runtime;

/// <summary>A view as log lines name it.</summary>
public interface IQeltView
{
    string ID { get; }
}
