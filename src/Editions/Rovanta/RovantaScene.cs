/*
 * Describes the game's single scene and the template of its vehicles. The edition names the
 * scene's path as its first scene; SpawnRovanta gets vehicles from the pool by the path of the
 * other template. Both methods first make the parts that several components need, and then put
 * them into the tree and hand them to those components as well.
 */
namespace Fairground.Rovanta;

/// <summary>The whole game: one scene, through which the roads come and go.</summary>
static class RovantaScene
{
    [Template("Scenes/Rovanta")]
    static SceneObject Scene()
    {
        var (camera, arm) = (new Camera { Near = 0.5f, Far = 520 }, new SceneObject("Arm"));
        arm.Add(new SceneObject("Camera") { camera });
        // The fog is complete at 480, before the camera's far limit of 520, so that nothing is
        // seen to be cut off there.
        var daylight = new Daylight
        {
            Direction = new(0.62f, -1, 0.42f),
            SunStrength = 0.86f,
            Sky = new(0.36f, 0.4f, 0.5f),
            Equator = new(0.42f, 0.41f, 0.47f),
            Ground = new(0.3f, 0.27f, 0.24f),
            ShadowReach = 90,
            FogStart = 70,
            FogEnd = 480,
        };
        var controller = new GameControllerRovanta { LevelMaterial = RoadBlocks.Material };
        controller.Buildings.AddRange([Building(CoastModels.Villa), Building(DesertModels.Motel)]);
        controller.Passengers.AddRange(Travellers.All);
        // Textures and colours come from the same list in the same order, so an index means the
        // same country in both.
        controller.LevelTextures.AddRange(Countries.All.Select(country => country.Strip));
        controller.LevelColors.AddRange(Countries.All.Select(country => country.Haze));
        // The ground's box is 1 high and its middle is at -0.5, which puts its surface at height
        // 0, just below the paving of the streets.
        return new()
        {
            new SceneObject("Data") { new ProfileRovanta() },
            new SceneObject("UI") { new Canvas(), new UIMain() },
            new SceneObject("Effects") { RoadEffects.All },
            new SceneObject("Game")
            {
                controller,
                daylight,
                new SceneObject("Rig")
                {
                    new CameraSystemRovanta { Camera = camera },
                    new RoadView { Arm = arm.Transform, Daylight = daylight },
                    // One hears where the car is, and not from up there.
                    new SoundListener(),
                    arm,
                },
                new SceneObject("Ground", new(0, -0.5f, 0)) { new BoxCollider { Size = new(4000, 1, 4000) } },
            },
        };
    }

    [Template(VehicleRovanta.TemplatePath)]
    static SceneObject Vehicle()
    {
        // The driver and the child object must share this one, or the driver would steer dust that
        // isn't in the tree. The same holds for the sounds below.
        var dust = RoadEffects.Dust();
        var sounds = new SoundEventsContainerBehaviour
        {
            ContainerTemplate = Resources.Load<SoundNodesContainer>($"Sounds/Containers/{Tones.Vehicle}"),
        };
        // With turns about x and z locked, a vehicle can swing round but not tip over. What
        // differs between street vehicles, such as model, speed and way, SpawnRovanta sets after
        // it has taken one from the pool.
        return new()
        {
            new Body { Mass = 1000, IsSmooth = true, Locked = BodyAxes.TurnX | BodyAxes.TurnZ },
            new RoadCar(),
            new RoadDriver { Dust = dust },
            new SceneObject("Dust", new(0, 0.2f, -1.6f)) { dust },
            sounds,
            new VehicleRovanta
            {
                Settings = new Settings
                {
                    [SettingName.Speed] = new(20, 25, 30),
                    [SettingName.Accelerate] = new(12, 18, 24),
                    [SettingName.Reduction] = new(45, 60, 75),
                },
                Scores = Records.Metres,
                MinSpeed = 1,
                NormalMaterial = new Surface { Friction = 0 },
                SoundContainer = sounds,
                EnginePlayer = new SoundGetter(Tones.Vehicle, "engine"),
                EffectMoney = RoadEffects.Coins,
                EffectPassenger = RoadEffects.Welcome,
            },
        };
    }

    /// <summary>
    /// It is only drawn: there is no collider, so nothing bumps into it.
    /// </summary>
    static SceneObject Building(Mesh mesh) => new("Building") { new MeshDrawer { Mesh = mesh, Material = RoadBlocks.Material } };
}
