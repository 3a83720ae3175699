/*
 * Checks that the cache gives back what it kept, makes it anew when the stamp or the file no
 * longer fits, and gets by when the disk refuses. The number in the text comes from the made
 * counter: a repeated number is a hit, a higher one a new making.
 */
using System.Text;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class AppCacheTests : IDisposable
{
    readonly TemporaryCache cache = new();
    int made;

    public void Dispose() => cache.Dispose();

    string Get(string stamp = "recipe") => Encoding.UTF8.GetString(AppCache.Get("folder/thing.txt", stamp, () =>
    {
        made++;
        return Encoding.UTF8.GetBytes($"thing {made}");
    }).Span);

    [Fact]
    public void A_thing_is_made_once_and_again_when_its_recipe_changes()
    {
        Assert.Equal(["thing 1", "thing 1", "thing 2", "thing 2"], [Get(), Get(), Get("new recipe"), Get("new recipe")]);
        Assert.Single(Directory.GetFiles(cache.Folder, "*", SearchOption.AllDirectories));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(10)]
    [InlineData(38)]
    [InlineData(1000)]
    public void A_damaged_thing_is_made_anew(int length)
    {
        Get();
        // OpenWrite leaves the old bytes in place, so this cuts the kept file short or lengthens
        // it behind an unchanged beginning.
        using (var file = File.OpenWrite(Path.Combine(cache.Folder, "folder", "thing.txt")))
            file.SetLength(length);
        Assert.Equal(["thing 2", "thing 2"], [Get(), Get()]);
    }

    [Fact]
    public void What_was_asked_for_last_stays_when_there_is_no_more_room()
    {
        string[] names = ["older", "old", "new", "photo.jpg"];
        foreach (var (days, name) in names.Index())
        {
            AppCache.Keep(Path.Combine("folder", name), new byte[92], "recipe");
            File.SetLastWriteTimeUtc(Path.Combine(cache.Folder, "folder", name), DateTime.UnixEpoch.AddDays(days));
        }
        // Finding a thing counts as asking for it: older has the earliest date, yet old is the one
        // that goes.
        Assert.NotNull(AppCache.Find("folder/older", "recipe"));
        // The filter passes over photo.jpg, which takes up no room either: the other three hold 3
        // * 92 = 276 bytes, over 250, while two with 184 fit.
        AppCache.Tidy("folder", static name => !name.EndsWith(".jpg"), room: 250);
        var left = new DirectoryInfo(Path.Combine(cache.Folder, "folder")).GetFiles().Select(static file => file.Name);
        Assert.Equal(["new", "older", "photo.jpg"], left.Order());
    }

    [Fact]
    public void Without_a_place_to_keep_it_a_thing_is_made_each_time()
    {
        // A file where the folder should be keeps the cache from storing anything.
        File.WriteAllBytes(Path.Combine(cache.Folder, "folder"), []);
        using var game = new Harness.TestGame();
        Assert.Equal(["thing 1", "thing 2"], [Get(), Get()]);
        Assert.Contains("folder", game.Lines[0].Text);
    }

    /// <summary>Each took the other's unfinished file away, and the log spoke of a loss.</summary>
    [Fact]
    public void Who_comes_second_with_the_same_thing_loses_nothing()
    {
        using var game = new Harness.TestGame();
        Get();
        // A folder under the name of the unfinished file gets in the way of the write that
        // follows.
        Directory.CreateDirectory(Path.Combine(cache.Folder, "folder", "thing.txt.new"));
        AppCache.Keep("folder/thing.txt", Encoding.UTF8.GetBytes("thing 1"), "recipe");
        Assert.Equal(("thing 1", 0), (Get(), game.Lines.Count));
    }
}
