namespace Fairground.Noxhall;

/// <summary>How one sees the farm: by a weak blue moon, from above.</summary>
static class FarmLight
{
    const float Pitch = 56, Angle = 34;

    /// <summary>The camera's distance is counted in these: people are two metres high.</summary>
    const float RigScale = 3;

    /// <summary>For survivors; a hunter's depends on how much he perceives.</summary>
    const float Distance = 7.3f;

    /// <summary>Nothing is ever black.</summary>
    public static Daylight Night => new()
    {
        Direction = new(0.55f, -1, 0.42f),
        Sun = new(0.5f, 0.7f, 1),
        SunStrength = 0.3f,
        Sky = new(0.072f, 0.11f, 0.235f),
        Equator = new(0.055f, 0.085f, 0.19f),
        Ground = new(0.05f, 0.07f, 0.12f),
        FogStart = 45,
        FogEnd = 120,
        ShadowReach = 60,
        ShadowStrength = 0.9f,
        // In so little light nobody sees how soft they are.
        HasSoftShadows = false,
    };

    public static SceneObject Cameras()
    {
        var camera = new Camera { Angle = Angle, Far = 160, Background = new(Color.Hex(0x0D1A38), Color.Hex(0x122646)) };
        var tilted = new SceneObject("Tilt", new(0, 0.3f, 0)) { new SceneObject("Camera", new(0, 0, -Distance)) { camera } };
        tilted.Transform.LocalEulerAngles = new(Pitch, 0, 0);
        return new SceneObject("Cameras")
        {
            new CameraSystemNoxhall { Camera = camera }, new SoundListener(), tilted,
            FarmEffects.Fireflies().Put(default, scale: 1 / RigScale),
        }.Put(default, scale: RigScale);
    }
}
