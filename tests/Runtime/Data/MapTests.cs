namespace Fairground.Runtime.Tests;

public sealed class MapTests : IDisposable
{
    [Template("MapTests/Harbour")]
    static SceneObject Harbour() => [];

    [Template("MapTests/Desert")]
    static SceneObject Desert() => [];

    [Template("MapTests/Garage")]
    static SceneObject Garage() => [];

    sealed class Hearing(List<string> heard) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            if (message is Message.LevelLoaded or Message.LevelLoading or Message.ToBattle)
                heard.Add($"{message} {string.Join(" ", parameters.Where(value => value is not IMapEntity))}");
        }
    }

    internal sealed class Maps : ProfileBase
    {
        public Maps() => Own("scenes", new DataScenesBase<DataSceneBase>());
    }

    sealed class ReferenceLevels() : ReferenceTable<ReferenceSceneBase>(ReferenceType.Scenes);

    readonly TestGame game = new();
    readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    void Start(ReferenceCollection scenes, StaticBehaviour manager, ProfileBase? profile = null)
    {
        var services = new SceneObject("services")
        {
            new UIMain { PathToLoading = "" }, new Files(), new ReferencesContainerBase { Tables = { scenes } }, manager,
        };
        if (profile is not null)
            services.Add(profile);
        game.Add(services).SurviveSceneChanges();
        StaticType.UI.AddSubscriber(new Hearing(heard));
        game.Seconds(1);
    }

    static ReferenceScenes ShooterMaps() => new()
    {
        ["scenes.harbour"] = new() { ID = 3, Path = "MapTests/Harbour", IsBattle = true },
        ["scenes.desert"] = new() { ID = 4, Path = "MapTests/Desert", IsBattle = true },
        ["scenes.hidden"] = new() { ID = 5, Path = "MapTests/Hidden", IsBattle = true, IsAvailable = false },
        ["scenes.garage"] = new() { ID = 6, Path = "MapTests/Garage", MapType = MapType.Hangar },
    };

    [Theory]
    [InlineData("", 4, "MapTests/Desert", true)]
    [InlineData("maptests/HARBOUR", -1, "MapTests/Harbour", true)]
    [InlineData("MapTests/Garage", 4, "MapTests/Garage", false)]
    public void The_shooter_loads_the_map_that_was_asked_for(string name, int cheat, string path, bool isBattle)
    {
        Start(ShooterMaps(), new ScenesManager());
        StaticType.UI.Reaction(Message.Cheat, Cheat.SetMap, (float)cheat);
        StaticType.UI.Reaction(Message.LoadLevelRequest, name);
        game.Frames(1);
        Assert.Equal(path, Scenes.Main.Path);
        Assert.Equal(isBattle, BehaviourBase.ScenesManager!.InBattle);
        Assert.Equal(["LevelLoading 1", $"LevelLoaded {BehaviourBase.ScenesManager.Current!.ID} {path} {isBattle}"], heard[^2..]);
        Assert.Equal(isBattle, heard[0].StartsWith("ToBattle"));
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
        StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Hangar);
        Assert.Equal(Page.Loading, BehaviourBase.UI!.CurrentPage);
        game.Seconds(1);
        Assert.Equal(("MapTests/Harbour", true), (Scenes.Main.Path, BehaviourBase.ScenesManager!.InBattle));
        Assert.Equal(["LevelLoading 1", "LevelLoaded Battle"], heard[^2..]);

        game.Expect("'MapTests/Nowhere'");
        StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Tutorial);
        game.Seconds(1);
        Assert.Equal(("MapTests/Harbour", Page.Base), (Scenes.Main.Path, BehaviourBase.UI.CurrentPage));
        game.Expect("Map type: Loading was not found!");
        StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Loading);
        StaticType.UI.Reaction(Message.LoadLevelRequest, MapType.Hangar);
        game.Seconds(1);
        Assert.Equal("MapTests/Garage", Scenes.Main.Path);
    }
}
