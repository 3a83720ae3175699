namespace Fairground.Runtime;

/// <summary>What a warning says. All texts are keys.</summary>
/// <param name="Icon">The path of a picture.</param>
/// <param name="ShowTime">Seconds until it goes by itself.</param>
/// <param name="ButtonMessage">Leaves the button its own text where it is empty.</param>
[Shared]
public sealed record WarningMsg(string Header, string Message, string Icon = "", float ShowTime = 2, string? ButtonMessage = "");
