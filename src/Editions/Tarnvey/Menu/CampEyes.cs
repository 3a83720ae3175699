using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>The two cameras between matches: one looks at the player's marksman, one at the whole town from above.</summary>
static class CampEyes
{
    const float Farthest = 600;

    static readonly Page[] ofMaps = [Page.GlobalMap, Page.GameMode, Page.GameRules];

    /// <summary>Everywhere but over the maps. One can walk around him by dragging.</summary>
    public static SceneObject OnStand(Vector3 stand)
    {
        var camera = new Camera { Near = 0.3f, Far = Farthest };
        var pages = new PageEnabler { HideOnStart = false, AllBut = { Page.Battle } };
        pages.AllBut.AddRange(ofMaps);
        return new("Eye", stand, yaw: 90)
        {
            pages,
            new CameraInBase { Camera = camera, RotationSpeed = 0, ZoomSpeed = -20 },
            new SceneObject("Camera") { camera, new TownSky(), new SoundListener(), new CampView() },
        };
    }

    /// <summary>It circles by itself, and a hand can help.</summary>
    public static SceneObject OverTown()
    {
        const float degreesASecond = 3;
        var camera = new Camera { Angle = 34, Near = 1, Far = Farthest };
        var joint = new SceneObject("Tilt") { new SceneObject("Camera") { camera, new TownSky() } };
        var pages = new PageEnabler();
        pages.Pages.AddRange(ofMaps);
        return new("Eye over the town", new(0, 0, 0), yaw: 20)
        {
            pages,
            new ObjectRotation { Euler = new(0, degreesASecond, 0) },
            new FixedCamera
            {
                Camera = camera,
                SwipeTransform = joint.Transform,
                ZoomConstraints = new(-130, -100, -50),
                ZoomSpeed = 10,
                SwipeConstraints = new(30, 42, 65),
                MovementSpeed = 0,
            },
            joint,
        };
    }
}
