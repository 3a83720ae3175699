using System.Numerics;

namespace Fairground.Runtime;

/// <summary>What the root of the interface tells about itself. It is also the hub of all messages.</summary>
public interface IUI
{
    Transform? Root { get; }

    Page CurrentPage { get; }

    /// <summary>The player is between two games, and nothing lies over his home.</summary>
    bool IsAtHome { get; }

    /// <summary>Pixels of the screen for one unit of the canvas.</summary>
    float K { get; }

    Canvas? Canvas { get; }

    /// <summary>The size that the interface was made for, upright or wide as the window is.</summary>
    Vector2 ReferencedResolution { get; }

    /// <summary>Null before the hub has started.</summary>
    QeltResolutionParams? ResolutionParameters { get; }

    IColorScheme? ColorScheme { get; }

    Color GetSchemeColor(string id, Color defaultColor);
}

/// <summary>The three colours in which an edition shows gains, losses and everything else.</summary>
public interface IColorScheme
{
    Color Positive { get; }

    Color Negative { get; }

    Color Neutral { get; }
}
