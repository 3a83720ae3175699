namespace Fairground.Bench;

/// <summary>
/// A scene whose frames are timed; its own components do whatever happens in it. Another engine can play these too,
/// under the same names and in a window of the same size.
/// </summary>
/// <param name="NeedsStep">Only frames with one physics step say what it costs.</param>
/// <param name="IsLarge">Of a picture that is drawn anew in each frame, its size says most.</param>
public sealed record PeerScene(string Name, Func<SceneObject> Make, bool NeedsStep = false, bool IsLarge = false)
{
    public static readonly PeerScene[] All =
    [
        new("empty", () => []),
        new("objects", Movers.Make),
        new("labels", Labels.Make),
        new("labels_change", () => [Labels.Make(), new LabelChanger()]),
        new("spawn", () => [new Spawner()]),
        new("messages", Pings.Make),
        new("boxes", Boxes.Make, NeedsStep: true),
        new("street", Street.Make, IsLarge: true),
    ];
}
