/*
 * Checks how a wish for a map, sent as a UI message, becomes the main scene, with ScenesManager
 * going by name or cheat number and SimpleScenesManager by map type. Start builds the services
 * with a scene table, a manager and a listener, and keeps them through scene changes. The tests
 * then send requests, let time pass, and compare the main scene with the lines that Hearing has
 * collected. The templates are empty scenes; a path in a table without a template plays the
 * missing map.
 */
namespace Fairground.Runtime.Tests;

public sealed class MapTests : IDisposable
{
    [Template("MapTests/Harbour")]
    static SceneObject Harbour() => [];

    [Template("MapTests/Desert")]
    static SceneObject Desert() => [];

    [Template("MapTests/Garage")]
    static SceneObject Garage() => [];

    internal sealed class Hearing : Component, ISubscriber
    {
        public List<string> Heard { get; } = [];

        public string Description { get; set; } = "";

        protected override void OnStart() => StaticType.UI.AddSubscriber(this);

        public void Reaction(Message message, params object?[] parameters)
        {
            // A line is the message's name and its parameters, parted by spaces. A map entity is
            // written as its path, so that whole lines can be compared, such as "LevelLoaded
            // MapTests/Harbour Battle".
            if (message is Message.LevelLoaded or Message.LevelLoading or Message.ToBattle or Message.ShowWarning)
                Heard.Add($"{message} {string.Join(" ", parameters.Select(value => value is IMapEntity map ? map.Path : value))}");
        }
    }

    internal sealed class Maps : ProfileBase
    {
        public Maps() => Own("scenes", new DataScenesBase<DataSceneBase>());
    }

    /// <summary>
    /// The same type of table as ReferenceScenes, but with plain ReferenceSceneBase records, which
    /// know nothing of battle flags set by the shooter's maps.
    /// </summary>
    sealed class ReferenceLevels() : ReferenceTable<ReferenceSceneBase>(ReferenceType.Scenes);

    readonly TestGame game = new();

    /// <summary>
    /// Can be asked after a map was loaded only because the services object outlives the scene
    /// change.
    /// </summary>
    static List<string> Heard => Scenes.First<Hearing>()!.Heard;

    public void Dispose() => game.Dispose();

    void Start(ReferenceCollection scenes, StaticBehaviour manager, ProfileBase? profile = null)
    {
        var services = new SceneObject("services")
        {
            new UIMain { PathToLoading = "" }, new Files(), new ReferencesContainerBase { Tables = { scenes } }, manager, new Hearing(),
        };
        // The profile has to join before the services enter the game, so that it starts together
        // with the others.
        if (profile is not null)
            services.Add(profile);
        game.Add(services).SurviveSceneChanges();
        game.Seconds(1);
    }

    static ReferenceScenes ShooterMaps() => new()
    {
        ["scenes.harbour"] = new() { ID = 3, Path = "MapTests/Harbour", IsBattle = true, MapType = MapType.Battle },
        ["scenes.desert"] = new() { ID = 4, Path = "MapTests/Desert", IsBattle = true },
        ["scenes.hidden"] = new() { ID = 5, Path = "MapTests/Hidden", IsBattle = true, IsAvailable = false },
        ["scenes.garage"] = new() { ID = 6, Path = "MapTests/Garage", MapType = MapType.Hangar },
    };

    /// <summary>
    /// An empty name falls back on the cheat, where 4 is the ID of the desert. A name is found
    /// whatever its case, and the path then has the table's spelling. A name also wins over the
    /// cheat: the garage is loaded although 4 is set.
    /// </summary>
    [Theory]
    [InlineData("", 4, "MapTests/Desert", true)]
    [InlineData("maptests/HARBOUR", -1, "MapTests/Harbour", true)]
    [InlineData("MapTests/Garage", 4, "MapTests/Garage", false)]
    public void The_shooter_loads_the_map_that_was_asked_for(string name, int cheat, string path, bool isBattle)
    {
        Start(ShooterMaps(), new ScenesManager());
        StaticType.UI.Reaction(Message.Cheat, Cheat.SetMap, (float)cheat, "");
        StaticType.UI.Reaction(Message.LoadLevelRequest, name);
        // Comes while the first map is loading and must change nothing: no complaint is expected,
        // and the first wish is still the one that is loaded.
        StaticType.UI.Reaction(Message.LoadLevelRequest, "MapTests/Nowhere");
        Assert.Equal(Page.Loading, BehaviourBase.UI!.CurrentPage);
        // Loading must go on while game time stands still.
        Time.Scale = 0;
        game.Seconds(0.2);
        Assert.Equal(path, Scenes.Main.Path);
        Assert.Equal(isBattle, BehaviourBase.ScenesManager!.InBattle);
        // For the desert the last line reads "LevelLoaded 4 MapTests/Desert True MapTests/Desert".
        Assert.Equal(["LevelLoading 1", $"LevelLoaded {BehaviourBase.ScenesManager.Current!.ID} {path} {isBattle} {path}"], Heard[^2..]);
        Assert.Equal(isBattle, Heard[0].StartsWith("ToBattle"));
    }

    /// <summary>
    /// Lost is in the table but has no scene, and Unknown is not in the table at all. By type,
    /// Tutorial leads to the same lost record, and Loading to no record.
    /// </summary>
    [Theory]
    [InlineData("MapTests/Lost", "There is no scene 'MapTests/Lost'")]
    [InlineData("MapTests/Unknown", "Scene by name 'MapTests/Unknown' is not found!")]
    [InlineData(MapType.Tutorial, "There is no scene 'MapTests/Lost'")]
    [InlineData(MapType.Loading, "Map type: Loading was not found!")]
    public void A_map_that_is_missing_leads_back_and_is_no_other_scene(object wish, string fault)
    {
        game.Expect(fault);
        // The kind of wish decides the manager: a string is for ScenesManager, a map type for
        // SimpleScenesManager.
        StaticBehaviour manager = wish is string ? new ScenesManager() : new SimpleScenesManager();
        var maps = ShooterMaps();
        maps["scenes.lost"] = new() { Path = "MapTests/Lost", MapType = MapType.Tutorial };
        Start(maps, manager, new Maps());
        // The page is left on GameMode first, so that the check below can tell that a failed load
        // returns to where the player was.
        StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
        StaticType.UI.Reaction(Message.LoadLevelRequest, wish);
        game.Seconds(1);
        Assert.Equal((Page.GameMode, "ShowWarning map_missing"), (BehaviourBase.UI!.CurrentPage, Heard[^1]));

        // This scene is opened directly and not by a request, yet the manager must notice it,
        // report it and make it the current map.
        game.Open("MapTests/Garage");
        Assert.EndsWith(manager is ScenesManager ? "6 MapTests/Garage False MapTests/Garage" : "MapTests/Garage Hangar", Heard[^1]);
        Assert.Equal("MapTests/Garage", BehaviourBase.ScenesManager!.Current!.Path);
        // A failed wish must not block the next one. By type this leads to the harbour, the record
        // that names Battle.
        StaticType.UI.Reaction(Message.LoadLevelRequest, wish is string ? "MapTests/Harbour" : MapType.Battle);
        game.Seconds(1);
        Assert.Equal("MapTests/Harbour", Scenes.Main.Path);
    }

    /// <summary>
    /// The services live inside the scene itself, so the manager starts when its map is already
    /// open and has to find the matching record by path.
    /// </summary>
    [Template("MapTests/First")]
    static SceneObject First() =>
    [
        new SceneObject("services")
        {
            new UIMain { PathToLoading = "" }, new Files(), new SimpleScenesManager(), new Maps(), new Hearing(),
            new ReferencesContainerBase
            {
                Tables = { new ReferenceScenes { ["scenes.first"] = new() { Path = "MapTests/First", MapType = MapType.Hangar } } },
            },
        },
    ];

    [Fact]
    public void The_first_scene_is_known_before_the_profile_is()
    {
        game.Open("MapTests/First");
        Assert.Equal("LevelLoaded MapTests/First Hangar", Heard[^1]);
    }

    [Fact]
    public void Maps_load_by_their_type_and_a_second_wish_waits()
    {
        var levels = new ReferenceLevels
        {
            ["scenes.harbour"] = new() { Path = "MapTests/Harbour", MapType = MapType.Battle },
            ["scenes.garage"] = new() { Path = "MapTests/Garage", MapType = MapType.Hangar },
            ["scenes.lost"] = new() { Path = "MapTests/Nowhere", MapType = MapType.Tutorial },
        };
        Start(levels, new SimpleScenesManager(), new Maps());
        StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Battle);
        // Sent while the battle map is still loading; a second later the harbour is the main scene
        // nevertheless.
        StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Hangar);
        Assert.Equal(Page.Loading, BehaviourBase.UI!.CurrentPage);
        game.Seconds(1);
        Assert.Equal(("MapTests/Harbour", true), (Scenes.Main.Path, BehaviourBase.ScenesManager!.InBattle));
        Assert.Equal(["LevelLoading 1", "LevelLoaded MapTests/Harbour Battle"], Heard[^2..]);

        game.Expect("'MapTests/Nowhere'");
        StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Tutorial);
        game.Seconds(1);
        // A scene that can't be found leaves the former map in place and brings the page back to
        // Base.
        Assert.Equal(("MapTests/Harbour", Page.Base), (Scenes.Main.Path, BehaviourBase.UI.CurrentPage));
        game.Expect("Map type: Loading was not found!");
        StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Loading);
        // Follows the failed wish without a frame between them. As no record was found, no loading
        // has begun, and this wish is obeyed at once.
        StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Hangar);
        game.Seconds(1);
        Assert.Equal("MapTests/Garage", Scenes.Main.Path);
    }
}
