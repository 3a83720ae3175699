namespace Fairground.Engine;

// What the game shows.
partial class Widgets
{
    /// <summary>How much there is of something, or how far it has come, from 0 to 1; with a word on it or without.</summary>
    public static SceneObject Bar(float value, string key = "") => On(Look.Sunken, new SceneObject(key.Length > 0 ? key : "Bar")
    {
        new BarGauge { Value = value, Track = Look.Sunken.Box, Fill = Look.Fill },
        key.Length > 0 ? Caption(key, 32).Filling() : null,
    }).Size(400, 44).AtLeast(120, 44).Grows(1, 0);

    /// <summary>The same as a ring, with something in the middle.</summary>
    public static SceneObject Ring(float value, SceneObject? middle = null, float size = 160) => new SceneObject("Ring")
    {
        new RingGauge { Value = value, Track = Look.Deep.WithAlpha(0.35f), Fill = Look.Active },
        middle?.At(Spot.Middle),
    }.Size(size, size).AtLeast(size, size);

    /// <summary>How much the player has of something. It counts when its <see cref="CountingLabel"/> gets a new value.</summary>
    public static SceneObject Counter(Picture icon, double value)
    {
        var number = Caption("", 40).Right().With(new CountingLabel { Value = value }).Named("Number");
        var row = On(Look.Sunken, Row(Picture(icon, 80), number)).Named(icon.ToString()).With(new Box { Look = Look.Sunken.Box! });
        return row.Padded(new(4, 4, 32, 4)).Spaced(8).Size(300, 88).AtLeast(200, 88).Grows(0, 0);
    }
}
