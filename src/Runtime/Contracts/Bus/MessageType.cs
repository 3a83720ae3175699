namespace Fairground.Runtime;

/// <summary>Tells questions from answers where both go by one name.</summary>
public enum MessageType
{
    Request = 0,
    Answer = 1,
    Simple = 2,
}
