/*
 * Plays sound events out of a container, through getters, a player in the scene, music for pages,
 * and containers that belong to one object. Nearly all tests use the template made by Car, whose
 * engine is a loop steered by \"speed\" and whose horn sounds once. After each step they compare
 * Heard, which lists the numbers of the sounds playing now, a loop with a plus. Messages that the
 * game is to log are expected just before the call that causes them.
 */
namespace Fairground.Runtime.Tests;

public sealed class SoundEventTests : SoundTest
{
    /// <summary>
    /// Getters name only the last part of this path, \"test.car\".
    /// </summary>
    [Template("Sounds/Containers/test.car")]
    internal static SceneObject Car() => new()
    {
        new SoundNodesContainer
        {
            // The horn is listed twice on purpose: the tests hear 2 and not 3, so the later entry
            // counts. On the engine's curve, speed 0 gives pitch 1 and speed 1 gives pitch 2.
            SettingsList =
            {
                new("engine", new SoundNodePitchParameter
                {
                    Id = "speed",
                    Curve = { { 0, 1 }, { 1, 2 } },
                    Output = new SoundNodeLoop { Output = Sound(1) },
                }),
                new("horn", Sound(3)),
                new("horn", Sound(2)),
            },
        },
    };

    readonly SoundGetter engine = new("test.car", "engine");

    [Fact]
    public void A_loop_plays_once_for_all_and_hears_its_parameters()
    {
        var first = engine.Play(null, default);
        Game.Expect("Sources '(SoundContainer)engine' is not null!");
        // Another getter with the same names reaches the same event: it gets the sources that
        // already play, and further down its Stop ends the loop that the first one began.
        Assert.Same(first, new SoundGetter("test.car", "engine").Play(null, default));
        Assert.Equal("1+", Heard);
        engine.UpdateParameter("speed", 1);
        Game.Frames(1);
        Assert.Equal(2, first![0].Pitch);
        new SoundGetter("test.car", "engine").Stop();
        Assert.Equal("", Heard);
        new SoundGetter("test.car", "horn").Play(null, default);
        Assert.Equal("2", Heard);
    }

    [Fact]
    public void Who_leaves_takes_nobody_elses_sound_along()
    {
        var horn = new SoundGetter("test.car", "horn");
        var car = Game.Add(new SceneObject("car"));
        horn.Play(car.Transform, default);
        horn.Play(null, default);
        car.Destroy();
        Game.Seconds(1);
        // The horn of the lost car sounds to its end, and so does the one that belonged to nobody.
        Assert.Equal("2 2", Heard);
        horn.Play(null, default);
        Game.Seconds(1.5);
        // The first two are over after 2.5 seconds, while the third, 1.5 seconds old, still
        // sounds.
        Assert.Equal("2", Heard);
    }

    [Fact]
    public void A_getter_without_container_plays_its_own_sound_once()
    {
        Game.Expect("Container is null, Sounds/Containers/nowhere");
        // The path leads nowhere, which is logged, and the getter falls back on the sound it was
        // given.
        var hum = new SoundGetter(new SoundNodeLoop { Output = Sound(2) }) { ContainerPath = "nowhere" };
        var car = Game.Add(new SceneObject("car"));
        hum.Play(car.Transform, default);
        Game.Expect("Sources '(SoundGetter)sound' is not null!");
        hum.Play(car.Transform, default);
        Assert.Equal("2+", Heard);
        // Unlike a horn, a loop would never end by itself, so it must stop with the object it was
        // played for. After that the getter can play again.
        car.Destroy();
        Game.Frames(1);
        Assert.Equal("", Heard);
        hum.Play(null, default);
        Assert.Equal("2+", Heard);
        hum.Stop();
        Assert.Equal("", Heard);
        // A stop with nothing left to stop must pass quietly.
        hum.Stop();
    }

    [Fact]
    public void A_place_that_goes_lets_its_sound_fade()
    {
        var brook = Game.Add(new SceneObject("brook") { new SoundEventPlayer { SoundGetter = engine } });
        Game.Frames(1);
        var source = Scenes.First<SoundSource>()!;
        brook.Destroy();
        Game.Seconds(0.25);
        // The fade takes half a second: after 0.25 seconds half the volume is left, after 0.55 the
        // source is gone.
        Assert.Equal(0.5f, source.Volume, 1);
        Game.Seconds(0.3);
        Assert.Equal("", Heard);
        Assert.True(source.IsDestroyed);
        Game.Seconds(2);
    }

    [Fact]
    public void Music_of_designed_sounds_follows_the_pages_and_the_numbers_of_the_game()
    {
        var music = new MusicControllerNodeSetPage
        {
            Settings = { new() { Placement = "road", Sound = engine }, new() { Placement = "menu", Sound = new("test.car", "horn") } },
            SettingsPages = { new(Page.Battle, "road"), new(Page.Base, "menu") },
        };
        Game.Add(new SceneObject("music") { music });
        Game.Frames(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Battle);
        // No placement belongs to Settings, so music and current page both stay as they were.
        StaticType.UI.Reaction(Message.RequestPage, Page.Settings);
        Assert.Equal(("1+", Page.Battle), (Heard, music.CurrentPage));
        music.CurrentMusic!.UpdateParameter("speed", 1);
        Game.Frames(1);
        Assert.Equal(2, Assert.Single(Scenes.All<SoundSource>()).Pitch);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Assert.Equal("2", Heard);
        Game.Expect("placement 'nowhere' was not found");
        // An unknown placement is logged and leaves the music playing.
        music.Play("nowhere");
        Assert.Equal("2", Heard);
    }

    [Fact]
    public void Each_car_has_its_own_engine()
    {
        SoundEventsContainerBehaviour[] cars = [new(), new()];
        foreach (var car in cars)
        {
            car.ContainerTemplate = Resources.Load<SoundNodesContainer>("Sounds/Containers/test.car");
            Game.Add(new SceneObject("car") { car });
            car.Play("engine,horn");
        }
        // Each behaviour plays from a container of its own, so two engines run at once, where two
        // getters would share one. Stopping or destroying one car must leave the other's alone.
        Assert.Equal("1+ 1+", Heard);
        cars[0].Stop("engine");
        Assert.Equal("1+", Heard);
        cars[1].Object.Destroy();
        Game.Frames(1);
        Assert.Equal("", Heard);
    }
}
