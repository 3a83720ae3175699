using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>
/// Dresses a piece of road. Small things near it tell the speed, large ones far away the country. Distances to the
/// right are positive, those to the left negative.
/// </summary>
sealed class Roadside
{
    /// <summary>What is taller hides a car that comes from the side.</summary>
    const float Tall = 2;

    /// <summary>So near to a street and to the road nothing tall stands.</summary>
    const float ClearAlong = 17;
    const float ClearAside = 20;

    /// <summary>The shelter of a stop needs room for itself.</summary>
    const float ClearStop = 4.5f;

    /// <summary>On its other side the camera flies to the garage and back.</summary>
    const float ClearFlight = 14;

    const float PostEvery = 6;
    const float PostAside = 5;

    static readonly Mesh hill = new Pen().Ball(Hue.Hill, 1, default, sides: 20).Build();

    readonly Stretch road;
    readonly Material material;
    readonly Random dice;
    readonly SceneObject things = new("Roadside");
    readonly MeshBuilder small = new();

    Roadside(Stretch road, Material material) => (this.road, this.material, dice) = (road, material, new Random(road.Seed));

    /// <param name="material">That of the road, with the strip of the country on it.</param>
    public static SceneObject Dress(Stretch road, long country, Material material)
    {
        var side = new Roadside(road, material);
        side.Posts();
        if (country == Countries.Coast)
            side.Coast();
        else if (country == Countries.Desert)
            side.Desert();
        else
            side.Alps();
        side.things.Add(side.Thing("Small", side.small.Build(), castsShadow: false).With(new NearOnly()));
        return side.things;
    }

    void Coast()
    {
        Strew(RoadModels.Patch, 0.25f, -34, -9);
        Strew(RoadModels.Tuft, 0.9f, -30, -7);
        Strew(RoadModels.Flowers, 0.5f, -22, -7);
        Strew(RoadModels.Tuft, 0.25f, 6.5f, 9);
        Strew(CoastModels.Wave, 0.8f, 26, 90);
        Row(CoastModels.Palm, 15, 10, spread: 1.2f, luck: 0.8f);
        Row(CoastModels.Palm, 22, -9.5f, spread: 3, size: 1.1f, luck: 0.8f);
        Row(CoastModels.Bush, 7, -7.2f, spread: 3, size: 0.9f, luck: 0.7f);
        Row(CoastModels.Bush, 5, -22, spread: 12, size: 2, luck: 0.7f);
        Row(CoastModels.Umbrella, 9, 11.5f, spread: 3, luck: 0.75f);
        Row(CoastModels.Villa, 27, -16, spread: 4, luck: 0.75f, turns: false);
        Row(CoastModels.Hut, 34, 12, spread: 1, luck: 0.6f, turns: false);
        Row(CoastModels.Sailboat, 45, 48, spread: 40, luck: 0.8f);
        Hills(24, -46, spread: 14, size: 15, flat: 0.62f);
    }

    void Desert()
    {
        Strew(RoadModels.Patch, 0.5f, -40, 40, size: 1.2f);
        Strew(RoadModels.Tuft, 0.7f, -26, 26);
        Row(DesertModels.Cactus, 17, 8.5f, spread: 5, luck: 0.8f);
        Row(DesertModels.Cactus, 15, -8.5f, spread: 7, size: 1.1f, luck: 0.8f);
        Row(DesertModels.Rocks, 9, 7.5f, spread: 14, size: 0.7f, luck: 0.7f);
        Row(DesertModels.Rocks, 9, -7.5f, spread: 14, size: 0.8f, luck: 0.7f);
        Row(DesertModels.Mesa, 34, -38, spread: 16, luck: 0.9f);
        Row(DesertModels.Mesa, 40, 42, spread: 18, size: 1.15f, luck: 0.8f);
        Row(DesertModels.Motel, 44, -16, spread: 2, luck: 0.6f, turns: false);
        Row(DesertModels.Sign, 38, 8, luck: 0.7f, turns: false);
    }

    void Alps()
    {
        Strew(RoadModels.Patch, 0.5f, -34, 34, size: 1.1f);
        Strew(RoadModels.Tuft, 1.2f, -28, 28);
        Strew(RoadModels.Flowers, 1.2f, -20, 20);
        Row(AlpsModels.Fence, 3, 7.4f, turns: false, size: 1);
        foreach (var side in (float[])[-1, 1])
        {
            Row(AlpsModels.Fir, 9, side * 9, spread: 7, luck: 0.75f);
            Row(AlpsModels.Fir, 6, side * 24, spread: 16, size: 1.5f, luck: 0.7f);
            Hills(26, side * 48, spread: 12, size: 16, flat: 0.7f);
        }
        Row(AlpsModels.Cow, 19, 13, spread: 8, luck: 0.6f);
        Row(AlpsModels.Barn, 37, -16, spread: 3, luck: 0.7f, turns: false);
    }

    void Posts()
    {
        for (var at = PostEvery / 2; at < road.Length; at += PostEvery)
        {
            if (road.ToStreet(at) < 8)
                continue;
            foreach (var side in (float[])[-PostAside, PostAside])
                Lay(RoadModels.Post, road.Beside(at, side).At, road.Beside(at, side).Yaw, 1);
        }
        foreach (var street in road.Streets.Where(street => street - StopLine >= 0 && street - StopLine < road.Length))
        {
            var (place, yaw) = road.Beside(street - StopLine, 6.8f);
            things.Add(Thing("Stop sign", RoadModels.StopSign).Put(place, yaw));
        }
    }

    /// <summary>Before the middle of a street: who decides there can still stop.</summary>
    public const float StopLine = 18;

    /// <summary>One every few metres, if it is lucky.</summary>
    /// <param name="spread">How much farther from the road it may stand.</param>
    /// <param name="turns">Any way; else as the road does.</param>
    void Row(Mesh model, float every, float aside, float spread = 0, float size = 1, float luck = 1, bool turns = true)
    {
        for (var at = every / 2; at < road.Length; at += every)
        {
            var (isThere, metres) = (dice.NextSingle() < luck, at + (dice.NextSingle() - 0.5f) * every * (spread > 0 ? 0.5f : 0));
            var (place, yaw) = road.Beside(metres, aside + MathF.Sign(aside) * dice.NextSingle() * spread);
            var (turn, scale) = (turns ? dice.Next(360) : 0, size * (spread > 0 ? 0.85f + 0.3f * dice.NextSingle() : 1));
            if (!isThere || !HasRoom(model, metres, aside))
                continue;
            if (model.Bounds.Size.Y * size < Tall)
                Lay(model, place, yaw + turn, scale);
            else
                things.Add(Thing("Thing", model).Put(place, yaw + turn, scale));
        }
    }

    bool HasRoom(Mesh model, float metres, float aside)
    {
        var toStop = MathF.Abs(metres - road.Stop ?? float.MaxValue);
        if (aside is > 0 and < ClearAside && toStop < ClearStop + model.Bounds.Size.X / 2)
            return false;
        var toStreet = road.ToStreet(metres);
        return model.Bounds.Size.Y > Tall && MathF.Abs(aside) < ClearAside
            ? toStreet > ClearAlong && (aside > 0 || toStop > ClearFlight)
            : toStreet > 7 + model.Bounds.Size.X / 2;
    }

    /// <summary>Anywhere between two distances from the road, so that the ground is never bare.</summary>
    void Strew(Mesh model, float perMetre, float from, float to, float size = 1)
    {
        for (var i = 0; i < road.Length * perMetre; i++)
        {
            var (metres, aside) = (dice.NextSingle() * road.Length, from + (to - from) * dice.NextSingle());
            var (place, yaw) = road.Beside(metres, aside);
            // The road itself stays free, and so does the street.
            if (MathF.Abs(aside) > 6.5f && road.ToStreet(metres) > 9)
                Lay(model, place, yaw + dice.Next(-20, 20), size * (0.7f + 0.6f * dice.NextSingle()));
        }
    }

    void Hills(float every, float aside, float spread, float size, float flat)
    {
        for (var at = every / 2; at < road.Length; at += every)
        {
            var (place, yaw) = road.Beside(at, aside + MathF.Sign(aside) * dice.NextSingle() * spread);
            var radius = size * (0.7f + 0.6f * dice.NextSingle());
            if (road.ToStreet(at) < radius)
                continue;
            var rising = Thing("Hill", hill, castsShadow: false).Put(place - new Vector3(0, radius * 0.15f, 0), yaw);
            rising.Transform.LocalScale = new Vector3(1.2f, flat, 1) * radius;
            things.Add(rising);
        }
    }

    /// <summary>Small things of one piece of road are one mesh.</summary>
    void Lay(Mesh model, Vector3 at, float yaw, float size) => small.Add(model, Color.White, at, new(0, yaw, 0), new(size));

    SceneObject Thing(string name, Mesh model, bool castsShadow = true) =>
        new(name) { new MeshDrawer { Mesh = model, Material = material, CastsShadow = castsShadow } };
}
