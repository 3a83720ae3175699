/*
 * Measures allocated bytes and repainting, once for a page at rest and once for a long list in
 * motion. Each test lets its scene settle, paints it through Paint and then repeats the same work
 * inside AllocatedBy. What was painted is read from the Diary or from the first sheet of Canvases,
 * both shared by the whole process.
 */
using System.Numerics;
using Fairground.Harness;
using static Fairground.Engine.Widgets;

namespace Fairground.Engine.Tests;

/// <summary>What an interface costs while nobody touches it, and while somebody scrolls.</summary>
public sealed class StillnessTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_page_that_rests_allocates_nothing_and_is_not_painted_again()
    {
        game.Add(Gallery.Page()).Add(new SceneObject("all of it") { new Patch() });
        game.Seconds(2);
        Paint();
        Assert.Equal("all of it:1", Diary.Read());
        // These are 40 frames in all, as the action runs twice. The paint after them must leave
        // the diary empty.
        Assert.Equal(0, AllocatedBy(() => game.Frames(20)));
        Paint();
        Assert.Equal("", Diary.Read());
    }

    [Fact]
    public void Scrolling_200_rows_allocates_nothing_and_paints_only_what_is_seen()
    {
        var list = List([.. Enumerable.Range(1, 200).Select(number => Slot(Text($"Row {number}").Left(), Button("Take")))]).Filling();
        game.Add(new SceneObject { new Canvas(), list });
        game.Seconds(1);
        var view = list.Get<ScrollView>()!;
        Assert.True(view.Content!.Height > 20_000);
        view.Position = new Vector2(0, 0.5f);
        Paint();
        var allocated = AllocatedBy(() =>
        {
            for (var i = 0; i < 20; i++)
            {
                view.Position = new Vector2(0, 0.5f - 0.01f * i);
                game.Frames(1);
                Paint();
            }
        });
        Assert.Equal(0, allocated);
        // With even one thing for each of the 200 rows there would be more than 80, so rows out of
        // sight must be left out.
        Assert.InRange(Canvases.Sheets[0].Painting.Things.Length, 30, 80);
    }

    /// <summary>
    /// The action runs twice and only the second run counts, so that first-time costs such as
    /// compiling stay out. It must bear repeating, and allocations on other threads are not seen.
    /// </summary>
    static long AllocatedBy(Action act)
    {
        act();
        var before = GC.GetAllocatedBytesForCurrentThread();
        act();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    /// <summary>
    /// Reading Painting is the whole purpose here; the value itself is not needed.
    /// </summary>
    static void Paint()
    {
        foreach (var sheet in Canvases.Sheets)
            _ = sheet.Painting;
    }
}
