using Fairground.Runtime;

namespace Fairground.Gallery;

/// <summary>A window to be looked at, and how one comes to see it from the menu.</summary>
public sealed record Exhibit(string Name, Action Open)
{
    public Exhibit(Page page, params object?[] data) : this($"{page}", () => Request([page, Page.Base, .. data])) { }

    /// <summary>How long it moves before it can be judged.</summary>
    public double Seconds { get; init; }

    static void Request(params object?[] parameters) => StaticType.UI.Reaction(Message.RequestPage, parameters);
}
