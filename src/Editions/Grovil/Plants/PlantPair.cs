using System.Numerics;

namespace Fairground.Grovil;

/// <summary>One plant in a bed, and its shadow.</summary>
public sealed class PlantPair : UIBase
{
    public Image Plant { get; set; } = null!;

    public Image Shadow { get; set; } = null!;

    /// <summary>To the left or to the right.</summary>
    public void Face(float side)
    {
        foreach (var rect in (RectTransform[])[Plant.Rect, Shadow.Rect])
            rect.LocalScale = rect.LocalScale with { X = MathF.Abs(rect.LocalScale.X) * side };
    }

    public void TurnAround()
    {
        foreach (var rect in (RectTransform[])[Plant.Rect, Shadow.Rect])
            rect.LocalScale *= new Vector3(-1, 1, 1);
    }
}
