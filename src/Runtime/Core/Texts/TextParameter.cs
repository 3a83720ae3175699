namespace Fairground.Runtime;

/// <summary>What rich text can change about a text.</summary>
public enum TextParameter
{
    Color = 0,
    Size = 1,

    /// <summary>b, i or both with a comma.</summary>
    Style = 2,
}
