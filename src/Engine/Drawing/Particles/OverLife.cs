/*
 * Samples a list of evenly spaced values at an age from 0 to 1, blending the step at or before
 * that age with the one after it.
 */
namespace Fairground.Engine;

/// <summary>Values that a particle runs through from its birth to its end, at even distances.</summary>
static class OverLife
{
    public static float At(float[] steps, float age)
    {
        var (index, part) = Find(steps.Length, age);
        // An empty list answers 1, which leaves a multiplied size as it was.
        return steps.Length == 0 ? 1 : float.Lerp(steps[index], steps[Math.Min(index + 1, steps.Length - 1)], part);
    }

    public static Color At(Color[] steps, float age)
    {
        var (index, part) = Find(steps.Length, age);
        return steps.Length == 0 ? Color.White : Color.Lerp(steps[index], steps[Math.Min(index + 1, steps.Length - 1)], part);
    }

    /// <summary>
    /// With 3 steps, age 0.75 gives place 1.5: index 1, part 0.5. Age 1 gives the last index, so
    /// callers must cap the neighbour.
    /// </summary>
    static (int Index, float Part) Find(int count, float age)
    {
        var place = Math.Clamp(age, 0, 1) * Math.Max(0, count - 1);
        return ((int)place, place - (int)place);
    }
}
