namespace Fairground.Bench;

/// <summary>A scene whose frames are timed. Its own components do whatever happens in it.</summary>
/// <param name="NeedsStep">Only frames with one physics step say what it costs.</param>
public sealed record BenchScene(string Name, Func<SceneObject> Make, bool NeedsStep = false);

/// <summary>Scenes that another engine can run too, under the same names and in a window of the same size.</summary>
public static class PeerScenes
{
    public static readonly BenchScene[] All =
    [
        new("empty", () => []),
        new("objects", Movers.Make),
        new("labels", () => Labels.Make()),
        new("labels_change", () => [Labels.Make(), new LabelChanger()]),
        new("spawn", () => [new Spawner()]),
        new("messages", Pings.Make),
        new("boxes", Boxes.Make, NeedsStep: true),
    ];
}
