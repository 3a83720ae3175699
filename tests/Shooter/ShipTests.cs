/*
 * Checks how ships are shown in turn, chosen and taken into battle by ShipsLoader. Harbour hands
 * the loader the ship templates, and Open sets up the loader with a stand and a camera and then
 * opens the Base page, after which there is a CurrentUnit. From there one test steers the ship
 * through the input controller, and the other moves it into a new scene.
 */
using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Shooter.Tests;

public sealed class ShipTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    /// <summary>
    /// An empty object will do for a ship, since the controller and body used below are not part of
    /// the template.
    /// </summary>
    [Template("Ships/Brig")]
    internal static SceneObject Brig() => new();

    [Template("Ships/Cutter")]
    internal static SceneObject Cutter() => new();

    [Template("Ships/Sloop")]
    internal static SceneObject Sloop() => new();

    internal sealed class Harbour : StaticBehaviour, IAssetBundlesLoader
    {
        public override StaticType StaticType => StaticType.AssetBundlesLoader;

        public SceneLoad? LoadScene(AssetBundleType type, string scene) => null;

        public SceneLoad? LoadSceneFullPath(AssetBundleType type, string scene) => null;

        public string[]? GetAllScenesPath(AssetBundleType type) => null;

        /// <summary>
        /// Gives whatever lies under Ships, whichever bundle type is asked for.
        /// </summary>
        public T[]? GetAll<T>(AssetBundleType type) where T : class => [.. Resources.LoadAll<T>("Ships")];

        public T? Get<T>(AssetBundleType type, string path) where T : class => null;
    }

    ShipsLoader Open()
    {
        var loader = new ShipsLoader
        {
            AssetBundleType = AssetBundleType.Units,
            UnitPointBase = yard.Game.Add(new SceneObject("stand")).Transform,
            CameraTemplate = new SceneObject("rig") { new Camera() },
        };
        yard.Game.Add(new SceneObject("services") { new Harbour(), loader });
        yard.Game.Frames(1);
        StaticType.UI.Reaction(Message.SetPage, Page.Base);
        return loader;
    }

    [Fact]
    public void One_looks_at_all_ships_in_turn_and_sails_the_last_one_into_battle()
    {
        var loader = Open();
        var seen = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            // Noted before moving on, so the fourth name is the first ship again, and the loop
            // ends one further, at the Cutter.
            seen.Add(loader.CurrentUnit!.Name);
            loader.Reaction(Message.NextUnit);
            yard.Game.Frames(1);
        }
        Assert.Equal(["Brig", "Cutter", "Sloop", "Brig"], seen);
        Assert.Empty(Scenes.All<CustomizationToon>());
        // Without a place to begin at, it sails from where it is.
        yard.Game.Expect("Start Points is null!");
        loader.Select();
        yard.Game.Frames(2);
        var ship = loader.CurrentUnit!;
        Assert.Same(ship.Get<ShipController>(), BehaviourBase.GameManager!.Current);
        // Nothing here carries the ship, and a fall would add to the speed that is measured.
        ship.Get<Body>()!.UsesGravity = false;
        BehaviourBase.InputController!.Event(Message.Axis, Axis.Vertical, 1f);
        yard.Game.Seconds(2);
        BehaviourBase.InputController!.Event(Message.Axis, Axis.Vertical, 0f);
        BehaviourBase.InputController!.Event(Message.Axis, Axis.Horizontal, 1f);
        // Measured right after two seconds ahead, before the turn has had any time to act.
        Assert.InRange(ship.Get<Body>()!.Velocity.Length(), 9, 11);
        yard.Game.Seconds(4);
        // 0.9 is the cosine of about 26 degrees, so the ship must be heading at least that close
        // to X.
        Assert.True(Vector3.Dot(ship.Transform.Forward, Vector3.UnitX) > 0.9f);
    }

    /// <summary>
    /// The berth lies two levels below _StartPoints, inside a side. Its 40 along Z shows that the
    /// ship was put there.
    /// </summary>
    [Template("ShipTests/Sea")]
    internal static SceneObject Sea() =>
        [new SceneObject("_StartPoints") { new SceneObject("side") { new SceneObject("berth", new(0, 0, 40)) } }];

    [Fact]
    public void It_sails_with_its_camera_into_the_scene_of_the_battle()
    {
        var loader = Open();
        // ToBattle arrives while the old scene is still open, which has no start points; the error
        // is expected for that reason.
        yard.Game.Expect("Start Points is null!");
        StaticType.UI.Reaction(Message.ToBattle, "sea", new MapEntity());
        yard.Game.Frames(1);
        // The ship and its camera must outlive this change of scene, and no second camera may turn
        // up.
        yard.Game.Open("ShipTests/Sea");
        loader.Reaction(Message.LevelLoaded, null, MapType.Battle);
        Assert.Equal(40, loader.CurrentUnit!.Transform.Position.Z);
        Assert.Single(Scenes.All<Camera>());
    }
}
