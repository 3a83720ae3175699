/*
 * Checks how units are picked, put on the stand, sent to battle and given a controller. Bundle
 * supplies three units in place of real asset bundles, and Open adds it with the loader to a Yard
 * and requests the base page, after which CurrentUnit is set. Tests then read CurrentUnit, call
 * Create for further units, or send ToBattle and RequestPage through the UI. A saved choice has to
 * be written before Open.
 */
namespace Fairground.Shooter.Tests;

public sealed class UnitsLoaderTests
{
    /// <summary>Has three units, and nothing else.</summary>
    internal sealed class Bundle : StaticBehaviour, IAssetBundlesLoader
    {
        /// <summary>
        /// Their order gives the index that is saved and passed to Create: Ada 0, Ben 1, Cleo 2.
        /// </summary>
        readonly SceneObject[] units =
        [
            .. new[] { "Ada", "Ben", "Cleo" }.Select(name => new SceneObject(name) { new SceneObject("Head", new(0, 1.6f, 0)) }),
        ];

        public override StaticType StaticType => StaticType.AssetBundlesLoader;

        /// <summary>
        /// The cast yields the array when T is SceneObject or one of its base types, and null for
        /// others.
        /// </summary>
        public T[]? GetAll<T>(AssetBundleType type) where T : class => type == AssetBundleType.Units ? units as T[] : null;

        public T? Get<T>(AssetBundleType type, string path) where T : class => null;

        public SceneLoad? LoadScene(AssetBundleType type, string scene) => null;

        public SceneLoad? LoadSceneFullPath(AssetBundleType type, string scene) => null;

        public string[]? GetAllScenesPath(AssetBundleType type) => null;
    }

    static UnitsLoader Open(Yard yard)
    {
        var (stand, loader) = (yard.Game.Add(new SceneObject("stand")), new UnitsLoader { AssetBundleType = AssetBundleType.Units });
        // The stand is set before the loader joins the game, so it is there when the base page
        // asks for a unit.
        loader.UnitPointBase = stand.Transform;
        yard.Game.Add(new SceneObject("loaders") { new Bundle(), loader, new UnitsContainer() });
        yard.Game.Frames(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        return loader;
    }

    /// <summary>
    /// -1 means that nothing is saved. Index 5 lies beyond the three units, so the choice falls
    /// back to Ada and 0 is written over it.
    /// </summary>
    [Theory]
    [InlineData(-1, "Ada", 0)]
    [InlineData(2, "Cleo", 2)]
    [InlineData(5, "Ada", 0)]
    public void The_chosen_unit_stands_on_the_stand(int saved, string name, int index)
    {
        using var yard = new Yard();
        if (saved >= 0)
            Saves.Set(SaveKey.Unit, saved);
        var loader = Open(yard);
        // The default of -1 shows that the index was really stored and not merely assumed.
        Assert.Equal((name, "stand", index), (loader.CurrentUnit!.Name, loader.CurrentUnit.Parent!.Name, Saves.Get(SaveKey.Unit, -1)));
    }

    [Fact]
    public void Bots_run_though_their_brains_begin_at_a_walk()
    {
        using var yard = new Yard();
        var bot = Open(yard).Create(0, isMine: true, ai: true)!;
        var ear = new Ear(Message.Button);
        bot.Get<AI>()!.Subscribers.Add(ear, bot.Get<AI>()!);
        yard.Game.Frames(3);
        // Within three frames the brain presses Tab and then Walk, and the controller still ends
        // up running.
        Assert.Equal(["Button Tab Down", "Button Walk Down"], ear.Heard);
        Assert.Equal(SpeedState.Run, bot.Get<SimpleController>()!.CurrentState);
        // The point lies along +X, which is a yaw of 90 degrees when +Z is 0.
        bot.Get<AI>()!.AimintToPoint(bot.Transform.Position + new System.Numerics.Vector3(5, 0, 0));
        yard.Game.Frames(1);
        Assert.Equal(90, bot.Transform.EulerAngles.Y, 0.1f);
    }

    [Fact]
    public void It_fights_and_another_one_comes_back()
    {
        using var yard = new Yard();
        var loader = Open(yard);
        var ear = new Ear(Message.FighterChase, Message.SetPage);
        StaticType.UnitsContainer.AddSubscriber(ear);
        var (unit, stand) = (loader.CurrentUnit!, loader.UnitPointBase!.Object);
        // Without a map this message leaves the unit as it is, so no controller is added yet.
        StaticType.UI.Reaction(Message.ToBattle, true);
        Assert.Null(unit.Get<SimpleController>());
        StaticType.UI.Reaction(Message.ToBattle, "town", new MapEntity());
        // Sent twice on purpose: the unit must still be announced once and have a single
        // AnimatorHandler.
        StaticType.UI.Reaction(Message.ToBattle, "town", new MapEntity());
        yard.Game.Frames(1);
        Assert.Equal(
            (true, false, true), (unit.IsActive, stand.Active, BehaviourBase.GameManager!.Current == unit.Get<SimpleController>()));
        Assert.Equal(["FighterChase Transform on Ada"], ear.Heard);
        Assert.Single(unit.GetAllBelow<AnimatorHandler>());
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        yard.Game.Frames(1);
        // The fighter is destroyed rather than put back, and the new unit on the stand has no
        // controller.
        Assert.Equal((true, true, false), (unit.IsDestroyed, stand.Active, loader.CurrentUnit!.Get<SimpleController>() is not null));
    }

    /// <summary>
    /// A brain is given only to a unit that is one's own and asked for with ai. The last row asks
    /// for one on a foreign unit and gets none.
    /// </summary>
    [Theory]
    [InlineData(true, true, "Unit_Enemy", false)]
    [InlineData(true, false, "Player", true)]
    [InlineData(false, true, "Default", false)]
    public void Others_are_steered_by_whom_one_says(bool isMine, bool ai, string layer, bool isPlayers)
    {
        using var yard = new Yard();
        var unit = Open(yard).Create(1, isMine, ai)!;
        var controller = unit.Get<SimpleController>()!;
        Layer[] layers = [Layers.Default, Layers.Player, UnitLayers.UnitEnemy];
        // Compares layer numbers to find a name; a unit on any other layer makes First throw.
        Assert.Equal(
            (layer, isPlayers, isMine && ai),
            (layers.First(known => known.Number == unit.Layer).Name, controller.IsMine, controller.AI is not null));
    }
}
