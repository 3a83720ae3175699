namespace Fairground.Engine;

/// <summary>Something that carries texts: how it is painted, and how one writes on it.</summary>
/// <param name="Box">Null where there is only the background.</param>
public sealed record UiSurface(BoxLook? Box, Color Text, TextLook? Lettering = null);
