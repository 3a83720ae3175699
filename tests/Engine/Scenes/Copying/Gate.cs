/*
 * Declares sample components and data types whose members vary in type, accessor and visibility:
 * settable, init-only, required, get-only and privately set, holding numbers, scene objects,
 * components, interfaces, delegates and collections. The types carry data and hardly any
 * behaviour. References may be null, while the collections start as instances.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

/// <summary>One component with a member of every kind that can be authored.</summary>
public class Gate : Component
{
    public int Width { get; set; } = 1;
    public float Height = 2;
    internal string Inscription = "";
    public Vector3 Way { get; init; }
    public required string Owner { get; set; }

    public Gate? Neighbour { get; set; }
    public SceneObject? Sign { get; set; }
    public object? Anything { get; set; }
    public IPaint? Paint { get; set; }
    public (SceneObject? Thing, int Count) Pair { get; set; }
    public Hinge? Upper { get; set; }
    public Hinge? Lower { get; set; }
    /// <summary>
    /// Get-only, but the hinge it holds is mutable: its Size and Holds can change while the
    /// instance stays.
    /// </summary>
    public Hinge Middle { get; } = new();
    public Blueprint? Plan { get; set; }

    /// <summary>
    /// Starts with one element, so adding 8 without clearing gives 7, 8.
    /// </summary>
    public List<int> Numbers { get; } = [7];
    public List<SceneObject?> Posts { get; set; } = [];
    public Gate?[] Others { get; set; } = [];
    public Dictionary<string, Hinge> Hinges { get; set; } = [];
    public IReadOnlyList<SceneObject> Fixed { get; set; } = [];

    public SceneEvent Opened { get; } = new();
    public Func<int>? Price { get; set; }

    [NotAuthored]
    public int Visitors { get; set; }
    /// <summary>
    /// The setter is private, so other classes raise it through Repair, by one a call.
    /// </summary>
    public int Repairs { get; private set; }

    public void Repair() => Repairs++;
}

public sealed class WideGate : Gate
{
    public int Wings { get; set; }
}

public interface IPaint;

public sealed class Varnish : IPaint
{
    public int Coats { get; set; }
}

public class Hinge
{
    public int Size { get; set; }
    public SceneObject? Holds { get; set; }
}

public sealed class HeavyHinge : Hinge
{
    public float Weight;
}

[Shared]
public sealed class Blueprint
{
    public int Page { get; set; }
}
