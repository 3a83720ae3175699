namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>At one spot of an upright window, and at another of a wide one.</summary>
    public static SceneObject Stands(this SceneObject thing, Spot upright, Spot wide, float wideSize = 1) =>
        thing.Stands((upright, 0, 0), (wide, 0, 0), wideSize);

    /// <summary>The same, so far from the edges there.</summary>
    public static SceneObject Stands(
        this SceneObject thing, (Spot Spot, float X, float Y) upright, (Spot Spot, float X, float Y) wide, float wideSize = 1) =>
        thing.With(new TurningSpot
        {
            Upright = upright.Spot,
            UprightGap = new(upright.X, upright.Y),
            Wide = wide.Spot,
            WideGap = new(wide.X, wide.Y),
            WideSize = wideSize,
        });
}
