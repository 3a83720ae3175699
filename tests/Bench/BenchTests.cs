/*
 * Runs each scene of PeerScene.All and each path of HotPath.All as a test of its own. A scene
 * passes when three frames go by without an exception, a path when its measurement is not
 * negative. Single finds them by name, so names must be unique.
 */
namespace Fairground.Bench.Tests;

/// <summary>Benchmarks are run now and then, and would rot unnoticed.</summary>
public sealed class BenchTests
{
    public static TheoryData<string> Scenes => [.. PeerScene.All.Select(scene => scene.Name)];

    [Theory, MemberData(nameof(Scenes))]
    public void A_scene_plays(string name)
    {
        using var game = new TestGame();
        game.Add(PeerScene.All.Single(scene => scene.Name == name).Make());
        game.Frames(3);
    }

    public static TheoryData<string> Paths => [.. HotPath.All.Select(path => path.Name)];

    [Theory, MemberData(nameof(Paths))]
    public void A_hot_path_can_be_measured(string name)
    {
        using var game = new TestGame();
        Assert.True(HotPath.All.Single(path => path.Name == name).Measure(3) >= 0);
    }
}
