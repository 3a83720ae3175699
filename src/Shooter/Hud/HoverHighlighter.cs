namespace Fairground.Shooter;

/// <summary>Marks what is to light up under the pointer. No game uses it yet.</summary>
public sealed class HoverHighlighter : Component;
