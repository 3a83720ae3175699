namespace Fairground.Runtime;

/// <summary>The number and the picture of a resource on the screen: where rewards fly to.</summary>
public sealed record ResourceElements(Label? Label, Image? Image);

/// <summary>Where something is counted. The picture that rewards fly to is on it.</summary>
public interface IResourceCounter
{
    /// <summary>The player has it already, and sees it here only when it has flown there. A negative amount has arrived.</summary>
    void Withhold(double amount);
}
