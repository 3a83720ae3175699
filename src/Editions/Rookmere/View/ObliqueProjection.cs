using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Shows what is before its camera as draughtsmen do: the front as it is, and what lies behind it shifted aside and
/// up. No game uses it yet.
/// </summary>
public sealed class ObliqueProjection : Component
{
    /// <summary>In degrees, from straight up.</summary>
    public float Angle { get; set; } = 45;

    /// <summary>How far things are shifted for each unit behind the front.</summary>
    public float ZScale { get; set; } = 0.5f;

    /// <summary>Of the front, before the camera.</summary>
    public float ZOffset { get; set; }

    public void Apply()
    {
        if (Get<Camera>() is not { } camera)
            return;
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Angle));
        camera.IsParallel = true;
        (camera.Slant, camera.SlantFrom) = (ZScale * new Vector2(sine, cosine), -ZOffset);
    }

    protected override void OnEnable() => Apply();

    protected override void OnDisable() => Get<Camera>()?.Slant = default;
}
