using System.Numerics;

namespace Fairground.Engine;

/// <summary>
/// The light of a scene: a sun, and what comes from everywhere else. Colours of light are linear and may exceed 1.
/// Without one in the scene it is a fair day.
/// </summary>
public sealed class Daylight : Component
{
    static readonly PerRun<List<Daylight>> running = new(() => []);

    /// <summary>Where the sun's rays go. For a camera that looks forward they come from the upper left.</summary>
    public Vector3 Direction { get; set; } = new(0.55f, -1, 0.35f);

    public Color Sun { get; set; } = new(1, 0.93f, 0.8f);

    public float SunStrength { get; set; } = 0.8f;

    /// <summary>What falls on surfaces that look up.</summary>
    public Color Sky { get; set; } = new(0.33f, 0.37f, 0.48f);

    /// <summary>What falls on walls.</summary>
    public Color Equator { get; set; } = new(0.27f, 0.28f, 0.35f);

    /// <summary>What comes back from below.</summary>
    public Color Ground { get; set; } = new(0.24f, 0.21f, 0.2f);

    /// <summary>Where things begin to fade into the background, and where nothing is left of them.</summary>
    public float FogStart { get; set; } = 60;

    public float FogEnd { get; set; } = 300;

    /// <summary>How dark shadows are, from 0 to 1.</summary>
    public float ShadowStrength { get; set; } = 1;

    /// <summary>
    /// Near shadows have soft edges. Where all of the picture rushes by, nobody misses them, and a machine without a
    /// graphics card saves a fifth of its work.
    /// </summary>
    public bool HasSoftShadows { get; set; } = true;

    /// <summary>How far from the camera things still cast them. The nearer that is, the finer they are.</summary>
    public float ShadowReach { get; set; } = 100;

    /// <summary>Becomes a mixture of two others: dusk, or the way into a tunnel.</summary>
    /// <param name="part">From 0 for the first to 1 for the second.</param>
    public void Blend(Daylight first, Daylight second, float part)
    {
        part = Math.Clamp(part, 0, 1);
        Direction = Vector3.Lerp(first.Direction, second.Direction, part);
        (Sun, SunStrength) = (Color.Lerp(first.Sun, second.Sun, part), float.Lerp(first.SunStrength, second.SunStrength, part));
        Sky = Color.Lerp(first.Sky, second.Sky, part);
        Equator = Color.Lerp(first.Equator, second.Equator, part);
        Ground = Color.Lerp(first.Ground, second.Ground, part);
        (FogStart, FogEnd) = (float.Lerp(first.FogStart, second.FogStart, part), float.Lerp(first.FogEnd, second.FogEnd, part));
        ShadowStrength = float.Lerp(first.ShadowStrength, second.ShadowStrength, part);
        ShadowReach = float.Lerp(first.ShadowReach, second.ShadowReach, part);
        HasSoftShadows = first.HasSoftShadows || second.HasSoftShadows;
    }

    /// <summary>That of a scene without one.</summary>
    internal static Daylight Fair => fair.Value;

    /// <summary>The one that came last, so that an added scene can bring its own.</summary>
    internal static Daylight Current => running.Value is [.., var last] ? last : Fair;

    static readonly PerRun<Daylight> fair = new(() => new Daylight());

    protected override void OnEnable() => running.Value.Add(this);

    protected override void OnDisable() => running.Value.Remove(this);
}
