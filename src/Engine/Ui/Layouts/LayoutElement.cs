using System.Numerics;

namespace Fairground.Engine;

/// <summary>What an object wants from the layout group around it. Negative numbers leave it to its content.</summary>
public sealed class LayoutElement : LayoutPart
{
    static readonly Vector2 noWish = new(-1, -1);

    Vector2 minimum = noWish;
    Vector2 preferred = noWish;
    Vector2 flexible = noWish;
    Vector2 maximum = noWish;
    bool isIgnored;

    public Vector2 Minimum { get => minimum; set => Set(ref minimum, value); }

    public Vector2 Preferred { get => preferred; set => Set(ref preferred, value); }

    /// <summary>Its share of what is left over when everybody has the preferred size.</summary>
    public Vector2 Flexible { get => flexible; set => Set(ref flexible, value); }

    /// <summary>In a row or a column it never becomes larger, whatever room it gets.</summary>
    public Vector2 Maximum { get => maximum; set => Set(ref maximum, value); }

    /// <summary>The group passes it by: for backgrounds and badges.</summary>
    public bool IsIgnored { get => isIgnored; set => Set(ref isIgnored, value); }
}
