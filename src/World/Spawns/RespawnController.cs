using System.Numerics;

namespace Fairground.World;

/// <summary>Knows all places where units can come into the match, and chooses among them.</summary>
public sealed class RespawnController : StaticBehaviour, IRespawnController
{
    /// <summary>So many places are looked at before one is taken as it is.</summary>
    const int Tries = 30;

    static readonly LayerMask units = Layers.Player | Layers.Neutral | Layers.Unit;

    readonly Dictionary<int, List<ISpawn>> dictionary = [];

    public override StaticType StaticType => StaticType.RespawnController;

    public void Register(ISpawn spawn)
    {
        if (!dictionary.TryGetValue(spawn.Team, out var spawns))
            dictionary.Add(spawn.Team, spawns = []);
        spawns.Add(spawn);
    }

    public void UnRegister(ISpawn spawn) => dictionary.GetValueOrDefault(spawn.Team)?.Remove(spawn);

    public Transform? GetPoint(int team, float checkDistance)
    {
        if (!dictionary.TryGetValue(team, out var spawns))
        {
            Log.Error($"Spawns team '{team}' is ABSENT!", this);
            return null;
        }
        var left = spawns.FindAll(spawn => spawn.IsAlive());
        if (left.Count == 0)
            return Transform;
        var first = Choose(left);
        var choice = first;
        for (var tries = 1; IsOccupied(choice, checkDistance); tries++)
        {
            // What is occupied would otherwise be chosen again and again, being the least used.
            left.Remove(choice);
            choice = left.Count > 0 && tries < Tries ? Choose(left) : first;
            if (choice == first)
                break;
        }
        choice.SpawmCount++;
        return choice.Transform;
    }

    public List<Transform> GetNear(int team, Vector3 position, float radius, int count)
    {
        var near = new List<Transform>();
        if (!dictionary.TryGetValue(team, out var spawns))
            Log.Error($"Dictionary is not contain {team}", this);
        foreach (var spawn in spawns ?? [])
        {
            if (Vector3.Distance(spawn.Position, position) < radius)
                near.Add(spawn.Transform);
            if (near.Count >= count)
                break;
        }
        return near;
    }

    public Transform? GetNearest(int team, Vector3 position)
    {
        const int first = -2, last = 4;
        ISpawn? nearest = null;
        for (var number = first; number <= last; number++)
        {
            foreach (var spawn in dictionary.GetValueOrDefault(number) ?? [])
            {
                if (nearest is null || DistanceTo(spawn) < DistanceTo(nearest))
                    nearest = spawn;
            }
        }
        return nearest?.Transform;

        float DistanceTo(ISpawn spawn) => Vector3.DistanceSquared(spawn.Position, position);
    }

    /// <summary>Any of them, unless others were used less often.</summary>
    static ISpawn Choose(List<ISpawn> spawns)
    {
        var choice = spawns.RandomElement()!;
        foreach (var spawn in spawns)
        {
            if (spawn.SpawmCount < choice.SpawmCount)
                choice = spawn;
        }
        return choice;
    }

    static bool IsOccupied(ISpawn spawn, float distance) =>
        Physics.Overlaps(Probe.Sphere(distance), spawn.Transform.Position, units);

    // Where a level has no places of its own, a grid of them is laid over its ground.

    /// <summary>Between the places, in metres.</summary>
    public float Step { get; set; } = 10;

    /// <summary>Without them they are looked for below this object, as "Root/StartCorner" and "Root/EndCorner".</summary>
    public Transform? StartCorner { get; set; }

    public Transform? EndCorner { get; set; }

    /// <summary>The places hang below it.</summary>
    public Transform? SpawnsRoot { get; set; }

    /// <summary>Lays the grid anew. There is a place wherever the ground is as high as at the first corner, and free.</summary>
    public void Init()
    {
        StartCorner ??= Object.Child("Root/StartCorner")?.Transform;
        EndCorner ??= Object.Child("Root/EndCorner")?.Transform;
        SpawnsRoot ??= (Object.Child("Root/Spawns") ?? new SceneObject("Spawns")).Transform;
        if (StartCorner is null || EndCorner is null || Step <= 0)
        {
            Log.Error("A grid of spawns needs two corners and a step above 0.", this);
            return;
        }
        SpawnsRoot.Object.SetParent(Object);
        foreach (var old in SpawnsRoot.Object.Children.ToArray())
            old.DestroyNow();
        var (start, way) = (StartCorner.Position, EndCorner.Position - StartCorner.Position);
        for (var i = 0; i <= (int)MathF.Abs(way.X / Step); i++)
        {
            for (var j = 0; j <= (int)MathF.Abs(way.Z / Step); j++)
                Lay($"Spawn_{i}_{j}", start + Step * new Vector3(way.X < 0 ? -i : i, 0, way.Z < 0 ? -j : j));
        }
    }

    void Lay(string name, Vector3 at)
    {
        const float reach = 10, unevenness = 1, room = 2, above = 2.2f, lift = 0.1f;
        if (!Physics.Ray(at + reach * Vector3.UnitY, -Vector3.UnitY, out var ground, 2 * reach)
            || MathF.Abs(ground.Point.Y - at.Y) > unevenness
            || Physics.Overlaps(Probe.Sphere(room), at + above * Vector3.UnitY))
            return;
        var place = new SceneObject(name);
        SpawnsRoot!.Object.Add(place);
        place.Transform.Position = ground.Point + lift * Vector3.UnitY;
        place.Add(new Spawn());
    }
}
