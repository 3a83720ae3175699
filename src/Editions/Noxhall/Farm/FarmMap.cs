/*
 * Map builds the scene by going through the cells of FarmPlan and turning each letter into an
 * object at the middle of its cell. Ground, solids, plants, corn and starts go under one object,
 * and buildings and used things stand beside it. Used things are loaded by name and copied, while
 * plants are made directly. Chance comes from FarmPlan.Dice with the cell's column and row.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Puts the farm together from its plan.</summary>
static class FarmMap
{
    /// <summary>
    /// Put before the name it has to give a template's path: with "Door" it is DoorTemplate.Path.
    /// </summary>
    const string Things = "Farm/";

    /// <summary>One in so many squares of corn is a place to flee to.</summary>
    const int CornPerHideout = 23;

    /// <summary>
    /// Their order is a ranking for YawToFree: west, south, east, north.
    /// </summary>
    static readonly Vector3[] sides = [-Vector3.UnitX, -Vector3.UnitZ, Vector3.UnitX, Vector3.UnitZ];

    [Template(SceneTable.Farm)]
    static SceneObject Map()
    {
        var map = new SceneObject
        {
            new SceneObject("Farm")
            {
                FarmLight.Night,
                // Doors are narrow, so the squares of the ways have to be small.
                new WalkableGround
                {
                    Area = new(new(0, -0.5f, 0), new(FarmPlan.Size.X, 2, FarmPlan.Size.Y)), Cell = 0.5f, Radius = 0.35f, Height = 1.8f,
                },
                FarmGround.Make(), FarmSolids.Make(), Plants(), Corn(), Starts(),
            },
            FarmLight.Cameras(),
            new SceneObject("Sounds") { new NightSounds() },
        };
        // Each building brings its own walls and roof, but the leaves of its doors come with the
        // used things below.
        foreach (var building in FarmBuilding.All)
            map.Add(building.Make());
        map.Add(UsedThings());
        return map;
    }

    static SceneObject Starts()
    {
        var starts = new SceneObject("Starts") { new SpawnPlayers() };
        foreach (var (letter, team) in new[] { (FarmPlan.Survivor, 0), (FarmPlan.Hunter, 1) })
        {
            // Each such letter in the plan becomes one start, and its team decides who may appear
            // there: 0 for survivors, 1 for hunters.
            foreach (var place in FarmPlan.Places(letter))
                starts.Add(new SceneObject("Start", place) { new SpawnNoxhall { Team = team } });
        }
        return starts;
    }

    static SceneObject Corn()
    {
        var field = new SceneObject("Corn") { new CornField() };
        // Factor 2.99 keeps the kind of corn within 0 to 2, and the turn is a whole number of
        // quarters. CornField finds the corn among its object's children when it wakes, so each
        // has to be a direct child.
        foreach (var (column, row) in FarmPlan.Cells(FarmPlan.Corn))
            field.Add(FarmPlants.Corn((int)(FarmPlan.Dice(column, row, 4) * 2.99f))
                .Put(FarmPlan.MiddleOf(column, row), (int)(FarmPlan.Dice(column, row, 6) * 4) * 90));
        return field;
    }

    static SceneObject Plants()
    {
        var plants = new SceneObject("Plants");
        // The forest goes on where the plan ends.
        for (var row = -7; row < FarmPlan.Rows + 3; row++)
        {
            // Cells outside the plan are asked for too, beginning with column -8 and row -7, so
            // FarmPlan.At and Dice must have an answer for them.
            for (var column = -8; column < FarmPlan.Columns + 8; column++)
                plants.Add(PlantAt(column, row));
        }
        return plants;
    }

    static SceneObject? PlantAt(int column, int row)
    {
        // Within a fir, each use of Dice passes another last number, so that its turn, size and
        // shift do not go together.
        var (place, turn) = (FarmPlan.MiddleOf(column, row), FarmPlan.Dice(column, row));
        switch (FarmPlan.At(column, row))
        {
            // Cells that fail the condition fall through to the default and stay empty, which
            // leaves gaps in the forest.
            case FarmPlan.Forest when FarmPlan.Dice(column, row, 3) > 0.35f && !IsBeforeGate(column, row):
                var beside = new Vector3(FarmPlan.Dice(column, row, 1) - 0.5f, 0, FarmPlan.Dice(column, row, 2) - 0.5f);
                var size = (0.8f + 0.6f * FarmPlan.Dice(column, row, 5)) * PartGrown(column, row);
                var fir = FarmPlants.Fir().Put(place + beside, turn * 360, size);
                // Behind the others nobody can be.
                return FarmPlan.At(column, row - 2) == FarmPlan.Forest ? fir : Thinned(fir);
            case FarmPlan.Tree:
                return Thinned(FarmPlants.Tree().Put(place, turn * 360, 0.9f + 0.25f * FarmPlan.Dice(column, row, 5)));
            case FarmPlan.Hay:
                return FarmPlants.Hay(FarmPlan.Dice(column, row, 7) < 0.5f).Put(place, turn * 40 - 20);
            case FarmPlan.Fence:
                return FarmWood.Fence().Put(place);
            case FarmPlan.Jetty:
                return FarmWood.Planks().Put(place);
            case FarmPlan.Lamp:
                return ThingLooks.LampPost().Put(place, 180);
            default:
                return null;
        }
    }

    /// <summary>But for the north the forest begins with young trees: tall ones would hide whoever stands before or beside them.</summary>
    static float PartGrown(int column, int row)
    {
        const float atSide = 0.5f;
        // From the second last row of the plan southward the size goes 0.3, 0.55, 0.8 and then 1.
        if (row >= FarmPlan.Rows - 2)
            return Math.Min(1, 0.3f + 0.25f * (row - FarmPlan.Rows + 2));
        // A fir with forest to its west and east is grown up, one at the edge is half as large.
        return FarmPlan.At(column - 1, row) == FarmPlan.Forest && FarmPlan.At(column + 1, row) == FarmPlan.Forest ? 1 : atSide;
    }

    /// <summary>One sees through its branches who stands behind or below it.</summary>
    static SceneObject Thinned(SceneObject tree)
    {
        const float wide = 0.8f, before = 0.8f, behind = 3.5f, rest = 0.3f;
        // Taken from the tree, so it has to be put in its place before it comes here.
        var place = tree.Transform.LocalPosition;
        tree.Add(new RoofLift
        {
            Area = new(place - new Vector3(wide, 0, before), place + new Vector3(wide, 0, 0)),
            Behind = behind,
            Rest = rest,
        });
        return tree;
    }

    /// <summary>
    /// Keeps the two northern rows free of firs up to two columns to each side of a gate's cell, so
    /// that the way out stays open to the eye.
    /// </summary>
    static bool IsBeforeGate(int column, int row) =>
        row is 0 or 1 && FarmPlan.Cells(FarmPlan.Gate).Any(gate => Math.Abs(gate.Column - column) < 3);

    static SceneObject UsedThings()
    {
        var things = new SceneObject("Things") { FarmThings.Propellers(FarmPlan.Places(FarmPlan.Propeller)) };
        foreach (var (letter, name) in new[]
        {
            (FarmPlan.Generator, "Generator"), (FarmPlan.MainSwitch, "MainSwitch"), (FarmPlan.Cage, "Cage"), (FarmPlan.Boat, "Boat"),
        })
        {
            // These stand in the middle of their cell and turn towards a free neighbour.
            foreach (var (column, row) in FarmPlan.Cells(letter))
                things.Add(Thing(name)?.Put(FarmPlan.MiddleOf(column, row), YawToFree(column, row)));
        }
        // With a wall to its west, the door's wall runs from west to east and it keeps yaw 0.
        // Otherwise the wall runs north to south, and the door takes a quarter turn.
        foreach (var (column, row) in FarmPlan.Cells(FarmPlan.Door))
            things.Add(Thing("Door")?.Put(FarmPlan.MiddleOf(column, row), FarmBuilding.IsWall(column - 1, row) ? 0 : 90));
        // All cells of the gate make one gate, halfway between the first and the last. The plan
        // needs at least one, or the index fails.
        var gate = FarmPlan.Places(FarmPlan.Gate).ToArray();
        things.Add(Thing("Gate")?.Put((gate[0] + gate[^1]) / 2, 180));
        // Corn number 0, 23, 46 and so on gives a hideout, and so does a tree with meadow in the
        // cell south of it.
        foreach (var place in Hideouts())
            things.Add(Thing("Hideout")?.Put(place));
        return things;
    }

    /// <summary>In the corn, and before trees that one can stand behind.</summary>
    static IEnumerable<Vector3> Hideouts() => FarmPlan.Places(FarmPlan.Corn).Where((_, number) => number % CornPerHideout == 0)
        .Concat(FarmPlan.Places(FarmPlan.Tree)
            .Select(tree => tree - new Vector3(0, 0, FarmPlan.Cell))
            .Where(place => FarmPlan.At(place) == FarmPlan.Meadow));

    /// <summary>
    /// A copy for each place, so that several cells can share one template. Callers pass a null on
    /// where nothing was loaded.
    /// </summary>
    static SceneObject? Thing(string name) => Resources.Load<SceneObject>(Things + name)?.CopyLoose();

    /// <summary>Things look to where one can stand: to the west, beside what the camera sees of them, if that can be.</summary>
    static float YawToFree(int column, int row)
    {
        var place = FarmPlan.MiddleOf(column, row);
        // Takes the first side in the ranking whose next cell can be stood on. Where none can, it
        // falls back to the west.
        var way = sides.FirstOrDefault(
            side => FarmPlan.At(place + side * FarmPlan.Cell) is FarmPlan.Meadow or FarmPlan.Floor or FarmPlan.Road or FarmPlan.Jetty,
            sides[0]);
        // X comes first because yaw 0 looks along Z: north gives 0, east 90, west -90 and south a
        // half turn.
        return float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));
    }
}
