namespace Fairground.Engine;

/// <summary>What a card has to say. Null where its window has sounds of its own.</summary>
public sealed class CardSounds : Component
{
    public SoundClip? Opening { get; set; }

    public SoundClip? Closing { get; set; }
}
