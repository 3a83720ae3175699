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
        using (var file = File.OpenWrite(Path.Combine(cache.Folder, "folder", "thing.txt")))
            file.SetLength(length);
        Assert.Equal(["thing 2", "thing 2"], [Get(), Get()]);
    }

    [Fact]
    public void Without_a_place_to_keep_it_a_thing_is_made_each_time()
    {
        File.WriteAllBytes(Path.Combine(cache.Folder, "folder"), []);
        using var game = new Harness.TestGame();
        Assert.Equal(["thing 1", "thing 2"], [Get(), Get()]);
        Assert.Contains("folder", game.Lines[0].Text);
    }
}
