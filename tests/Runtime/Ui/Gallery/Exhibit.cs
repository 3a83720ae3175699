using Fairground.Runtime;

namespace Fairground.Gallery;

/// <summary>A window to be looked at, and how one comes to see it from the menu.</summary>
public sealed record Exhibit(string Name, Action Open)
{
    public Exhibit(Page page, params object?[] data) : this($"{page}", () => Request([page, Page.Base, .. data])) { }

    /// <summary>The button by which one leaves it; null for what goes by itself.</summary>
    public string? Leave { get; init; } = "Close";

    /// <summary>It wants an answer, and the back key is none.</summary>
    public bool WantsAnswer { get; init; }

    static void Request(params object?[] parameters) => StaticType.UI.Reaction(Message.RequestPage, parameters);
}
