/*
 * Begins a small edition, opens its first scene twice and checks which services are there
 * afterwards. Sample leaves one service out, and a template here supplies its own events queue.
 */
namespace Fairground.Runtime.Tests;

public sealed class EditionTests : IDisposable
{
    sealed class Sample : Edition
    {
        public override string Name => "Sample";
        public override string FirstScene => "EditionTests/Title";
        public override IReadOnlyList<string> LeftOut => ["SystemInstantiator/VibrationSystem"];
    }

    internal sealed class FullQueue : EventsQueue;

    [Template("EditionTests/Title")]
    static SceneObject Title() => [];

    /// <summary>
    /// The queue service is built from this path, so the test finds a FullQueue where the common
    /// one would be.
    /// </summary>
    [Template("SystemInstantiator/EventsQueue")]
    static SceneObject Queue() => [new FullQueue()];

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_game_has_its_services_in_all_scenes_with_its_own_in_place_of_common_ones()
    {
        var sample = new Sample();
        sample.Begin();
        // Taken before any scene is opened, to show that the same service outlives both openings.
        var updates = BehaviourBase.UpdateSystem;
        game.Open(sample.FirstScene);
        game.Open(sample.FirstScene);
        Assert.NotNull(updates);
        Assert.Same(updates, StaticType.UpdateSystem.Instance());
        Assert.IsType<FullQueue>(BehaviourBase.EventsQueue);
        Assert.Null(BehaviourBase.VibrationSystem);
        foreach (var type in (StaticType[])
        [
            StaticType.Coroutines, StaticType.Pool, StaticType.TweenContainer, StaticType.TweenEngine, StaticType.Console,
        ])
            Assert.True(type.Exists(), $"{type}");
    }
}
