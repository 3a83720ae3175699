/*
 * Turns the plan of the town into one scene object. Make first sets up light, walkable ground,
 * canyon and decor, then goes through the plan's squares and blocks and adds a house, tower, cover
 * or other thing for each that it finds. Places and turns come from the plan, and small
 * differences from the dice of a square.
 */
using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// A dusty town in a canyon, put together from its plan. It always stands, behind the camp as well; what a round needs in it
/// comes and goes with <see cref="TownLevel"/>.
/// </summary>
static class Town
{
    /// <summary>Of those who live here, for the ways that they find.</summary>
    const float Radius = 0.35f, Height = 1.8f;

    /// <summary>From the middle of a post's square.</summary>
    const float CoverDistance = 0.95f;

    static readonly Mesh well = Masonry.Well();

    public static SceneObject Make()
    {
        // The walkable space reaches one body's height above the deck of the towers, so that there
        // is room to stand up there.
        var town = new SceneObject("Town")
        {
            TownLight.Afternoon,
            new WalkableGround
            {
                Area = new(
                    new(-TownPlan.Size.X / 2, -0.5f, -TownPlan.Size.Y / 2),
                    new(TownPlan.Size.X / 2, WatchTower.Deck + Height, TownPlan.Size.Y / 2)),
                Cell = 0.5f,
                Radius = Radius,
                Height = Height,
            },
            TownGround.Make(),
            TownScatter.Make(),
            CanyonWalls.Make(),
            TownDecor.Make(),
        };
        AddHouses(town);
        foreach (var block in TownPlan.Blocks(TownPlan.Tower))
            town.Add(WatchTower.Make(block.First.Team).Put(block.Middle, block.First.Yaw));
        // Neighbours along a row get different covers, while two rows share a number: column 3 in
        // row 4 gives 5, and so the second of four kinds.
        foreach (var post in TownPlan.Squares(TownPlan.Post))
            town.Add(PostCover.Make(post.Column + post.Row / 2).Put(post.Middle + CoverDistance * post.Front, post.Yaw));
        AddThings(town);
        return town;
    }

    static void AddHouses(SceneObject town)
    {
        const float lane = 0.7f;
        var blocks = TownPlan.Blocks(TownPlan.LowHouse).Concat(TownPlan.Blocks(TownPlan.HighHouse));
        // Numbers run on from the low houses to the high ones. They choose what is on the roof, so
        // a house added to the plan changes the roofs of those after it.
        foreach (var (number, block) in blocks.Index())
            town.Add(
                new House(block.Middle, block.Size - new Vector2(lane), TownPlan.At(block.First) == TownPlan.HighHouse, number).Make());
    }

    static void AddThings(SceneObject town)
    {
        foreach (var place in TownPlan.Squares(TownPlan.Rock))
            town.Add(Boulder(place));
        // The collider fits the trunk and leaves out the arms.
        foreach (var place in TownPlan.Squares(TownPlan.Cactus))
            town.Add(Thing("Cactus", Plants.Cactus, new(0.6f, 2.4f, 0.6f)).Put(place.Middle, 360 * place.Dice(1)));
        foreach (var place in TownPlan.Squares(TownPlan.Well))
            town.Add(Thing("Well", well, new(2, 1, 2)).Put(place.Middle));
    }

    /// <summary>
    /// The collider is raised by half its height, so it stands on the ground as the mesh must.
    /// </summary>
    static SceneObject Thing(string name, Mesh mesh, Vector3 size) =>
        new(name) { mesh, new BoxCollider { Size = size, Center = new(0, size.Y / 2, 0) } };

    static SceneObject Boulder(TownSquare place)
    {
        var size = new Vector3(2.5f, 2.2f, 2.2f);
        var stone = Color.Hex(0xDE9A68).Lighter(0.16f * place.Dice(2) - 0.08f);
        // The big stone is sunk by 0.3 and ends at 1.9, which is the height of its collider.
        var boulder = new MeshBuilder()
            .Add(MeshShapes.Box(size, 0.65f, 2), stone, new(0, size.Y / 2 - 0.3f, 0))
            .Add(
                MeshShapes.Box(size * new Vector3(0.6f, 0.5f, 0.7f), 0.35f, 2),
                stone.Lighter(0.06f),
                new(size.X * 0.42f, size.Y * 0.16f, -size.Z * 0.25f),
                new(0, 20, 0));
        // Colour and turn use different dice, or stones of one shade would all face the same way.
        return Thing("Boulder", boulder.Build().Grounded(1.4f, 0.68f), new(2.3f, 1.9f, 2)).Put(place.Middle, 360 * place.Dice(3));
    }
}
