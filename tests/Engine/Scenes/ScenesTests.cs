/*
 * Tests loading, adding and removing scenes, and which objects leave with them. The two templates
 * below are found by the path in their attribute, and a scene is named after the last part of it.
 * A load is only requested at first and carried out in the next frame, so tests run one before
 * they look at the result. Diaries in the templates record the order.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class ScenesTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Template("Scenes/Meadow")]
    static SceneObject Meadow() => new()
    {
        new SceneObject("sheep") { new Diary() },
        new SceneObject("shepherd") { new Diary() },
    };

    [Template("Scenes/Barn")]
    static SceneObject Barn() => new() { new SceneObject("cow") { new Diary() } };

    [Fact]
    public void A_scene_change_waits_for_the_next_frame_and_tells_when_all_have_started()
    {
        Scenes.Loaded.Add(scene => Diary.Write($"({scene} is there)"));
        var load = Scenes.Load("Scenes/Meadow");
        Assert.Equal("", Diary.Read());
        game.Frames(1);
        Assert.True(load.IsDone);
        Assert.Equal(
            "sheep:wake shepherd:wake sheep:enable shepherd:enable sheep:start shepherd:start (Meadow is there)",
            Diary.Read());

        Scenes.Load("Scenes/Barn");
        game.Frames(1);
        // The old scene goes object by object, each disabled and destroyed before the next, and
        // all of it before the new one wakes.
        Assert.StartsWith(
            "sheep:disable sheep:destroy shepherd:disable shepherd:destroy cow:wake", Diary.Read());
        Assert.Equal("Barn", Scenes.Main.Name);
    }

    [Fact]
    public void What_survives_scene_changes_leaves_last_of_all()
    {
        game.Open("Scenes/Meadow");
        Scenes.First<Diary>()!.Object.SurviveSceneChanges();
        game.Open("Scenes/Barn");
        // Sorted by name, so the check does not depend on the order of the search.
        Assert.Equal(["cow", "sheep"], Scenes.All<Diary>().Select(diary => diary.Name).Order());
        Diary.Read();
        Game.End();
        // The sheep is older than the cow but leaves after her, because it outlived its scene.
        Assert.Equal("cow:disable cow:destroy sheep:disable sheep:destroy", Diary.Read());
    }

    [Fact]
    public void Scenes_can_be_added_and_removed_and_keep_what_was_made_in_them()
    {
        game.Open("Scenes/Meadow");
        var barn = Scenes.Add("Scenes/Barn");
        game.Frames(1);
        var calf = new SceneObject("calf");
        // The calf is made loose and joins the barn's scene only through its parent; that is why
        // it goes when the scene is removed.
        calf.SetParent(barn.Scene!.First<Diary>()!.Object);
        Assert.Same(barn.Scene, calf.Scene);
        Scenes.Remove(barn.Scene);
        game.Frames(1);
        Assert.False(calf.IsAlive());
        Assert.Equal(2, Scenes.All<Diary>().Count);
        Assert.Equal("Meadow", Scenes.Main.Name);
    }

    [Fact]
    public void What_a_goodbye_still_makes_leaves_with_its_scene()
    {
        game.Open("Scenes/Meadow");
        Scenes.Add("Scenes/Barn");
        game.Frames(1);
        foreach (var diary in Scenes.All<Diary>())
            (diary.When, diary.Then) = ("destroy", _ => Scenes.Main.Add(new SceneObject("ghost") { new Diary() }));
        Diary.Read();
        game.Open("Scenes/Barn");
        var heard = Diary.Read().Split(' ');
        // Sheep, shepherd and cow each make one ghost in their destroy hook, so three wake and
        // three must go. The ghosts' diaries have no Then, which ends the chain.
        Assert.Equal((3, 3), (heard.Count(line => line == "ghost:wake"), heard.Count(line => line == "ghost:destroy")));
    }

    [Fact]
    public void A_missing_scene_leaves_the_present_one_alone()
    {
        game.Open("Scenes/Meadow");
        game.Expect("'Scenes/Nowhere'");
        var load = Scenes.Load("Scenes/Nowhere");
        game.Frames(1);
        // A failed load is done as well, so IsDone alone does not promise a scene.
        Assert.True(load is { IsDone: true, Scene: null });
        Assert.Equal(2, Scenes.All<Diary>().Count);
    }
}
