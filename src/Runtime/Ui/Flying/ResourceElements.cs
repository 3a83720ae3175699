namespace Fairground.Runtime;

/// <summary>The number and the picture of a resource on the screen: where rewards fly to.</summary>
public sealed record ResourceElements(Label? Label, Image? Image);
