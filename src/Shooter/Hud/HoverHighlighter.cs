namespace Fairground.Shooter;

/// <summary>Marks what is to light up under the pointer.</summary>
public sealed class HoverHighlighter : Component;
