/*
 * Tests searches for components, children and tags in a tree and across scenes. Most use the same
 * house, whose cellar is switched off after building, so that inactive parts are skipped or found
 * as asked. NameOf turns whatever a search returns into a name that can be compared.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class SearchTests : IDisposable
{
    internal interface ILamp;

    internal sealed class Candle : Component, ILamp;

    internal sealed class Lantern : Component, ILamp;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>A house with a dark cellar, put into the scene or left as a template.</summary>
    static SceneObject House() => new("house")
    {
        new SceneObject("cellar") { new Lantern(), new SceneObject("barrel") { new Candle() } },
        new SceneObject("hall")
        {
            new SceneObject("table") { new Candle(), new SceneObject("cup") },
            new SceneObject("door") { new Lantern() },
        },
        new SceneObject("attic") { new Lantern() },
    };

    /// <summary>
    /// Takes an object or a component, for which it answers the name of its object; null becomes
    /// "nothing".
    /// </summary>
    static string NameOf(object? found) => (found as SceneObject ?? (found as Component)?.Object)?.Name ?? "nothing";

    /// <summary>
    /// The cellar is inactive when these run. Its lantern would come first in the tree, so a plain
    /// search below answers the table, and only alsoInactive brings the cellar. Child looks at
    /// direct children or follows a path, while Descendant looks at any depth.
    /// </summary>
    public static TheoryData<string, Func<SceneObject, object?>, string> Searches => new()
    {
        { "on the object alone", house => house.Get<ILamp>(), "nothing" },
        { "below, the nearest to the front first", house => house.GetBelow<ILamp>(), "table" },
        { "below, also what is inactive", house => house.GetBelow<ILamp>(alsoInactive: true), "cellar" },
        { "below, one kind", house => house.GetBelow<Lantern>(), "door" },
        { "below something inactive", house => house.Child("cellar")!.GetBelow<Candle>(), "nothing" },
        { "the thing itself before others", house => house.Child("attic")!.GetBelow<ILamp>(), "attic" },
        { "above", house => house.Child("hall/table/cup")!.GetAbove<ILamp>(), "table" },
        { "above something inactive", house => house.Child("cellar/barrel")!.GetAbove<Lantern>(), "cellar" },
        { "a child that is inactive", house => house.Child("cellar"), "cellar" },
        { "a child of a child is none", house => house.Child("cup"), "nothing" },
        { "a descendant", house => house.Descendant("cup"), "cup" },
    };

    [Theory]
    [MemberData(nameof(Searches))]
    public void Parts_of_a_tree_find_each_other(string what, Func<SceneObject, object?> search, string expected)
    {
        // One house stays loose and the other enters the game; every search has to answer the same
        // in both.
        var (template, house) = (House(), House());
        game.Add(house);
        foreach (var tree in new[] { template, house })
        {
            // Switched off only after the house was added, so in the game its lamps have already
            // been awake.
            tree.Child("cellar")!.Active = false;
            Assert.Equal((what, expected), (what, NameOf(search(tree))));
        }
    }

    [Fact]
    public void Tags_are_found_in_all_scenes_on_whatever_is_active()
    {
        using var game = new TestGame();
        // The tagged object hangs below an untagged root, so looking at the roots alone would miss
        // it.
        var player = game.Add(new SceneObject { new SceneObject("player") { Tag = "Player" } }).ChildAt(0);
        game.Add(new SceneObject("hidden") { Tag = "Player", Active = false });
        var lasting = game.Add(new SceneObject("lasting") { Tag = "Player" });
        lasting.SurviveSceneChanges();
        // The lasting one comes first although it was added last, and the hidden one is left out
        // for being inactive.
        Assert.Equal([lasting, player], Engine.Scenes.Tagged("Player"));
    }

    [Fact]
    public void All_of_a_kind_are_found_in_their_order()
    {
        var house = game.Add(House());
        house.Child("cellar")!.Active = false;
        Assert.Equal(["table", "door", "attic"], house.GetAllBelow<ILamp>().Select(NameOf));
        Assert.Equal(["table", "door", "attic"], Scenes.All<ILamp>().Select(NameOf));
        // Front to back, each object before what hangs below it: cellar, barrel, then the hall's
        // table and door, then attic.
        Assert.Equal(["cellar", "barrel", "table", "door", "attic"], Scenes.All<ILamp>(alsoInactive: true).Select(NameOf));
        Assert.Equal("table", NameOf(Scenes.First<ILamp>()));
        house.Active = false;
        // Only the root was switched off, yet nothing below it counts as active any more.
        Assert.Null(Scenes.First<ILamp>());
    }

    [Fact]
    public void What_is_missing_can_be_added()
    {
        var house = game.Add(House());
        // The first call adds the candle and the second finds it, so both answer one instance.
        Assert.Same(house.GetOrAdd<Candle>(), house.GetOrAdd<Candle>());
        // The house now has a lamp itself and comes before its table.
        Assert.Equal("house", NameOf(house.GetBelow<ILamp>()));
    }
}
