namespace Fairground.Runtime.Tests;

/// <summary>Writes down what it hears and can do something about it.</summary>
sealed class Listener(string name, List<string> heard, Action? reaction = null) : ISubscriber
{
    public string Description { get; set; } = name;

    public void Reaction(Message message, params object?[] parameters)
    {
        heard.Add($"{Description} {message}");
        reaction?.Invoke();
    }
}
