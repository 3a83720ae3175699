using System.Numerics;
using Jitter2;
using Jitter2.Collision;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Fairground.Engine;

/// <summary>
/// The bodies and shapes behind the scenes of one run. Scene objects only say that something has changed; what it
/// means is found out when it matters: before a step, or when somebody looks into the world.
/// </summary>
sealed class Simulation
{
    const int Parts = 2;

    /// <summary>With fewer moving bodies, waking the other threads takes longer than the work.</summary>
    const int BodiesWorthThreads = 150;

    /// <summary>Seconds. Each step is worked out in parts, which keeps piles still.</summary>
    public const float PartOfStep = Time.Step / Parts;

    // Piles of twenty still stand with these; more rounds of solving only cost time. Solved in a fixed order, group by
    // group, the same moves give the same game, and each group stays within the processor's reach.
    readonly World world = new()
    {
        SubstepCount = Parts,
        SolverIterations = (4, 2),
        SolveMode = SolveMode.Deterministic,
    };

    readonly DynamicTree[] trees;
    readonly List<SceneObject> changed = [];
    int number;
    int step;

    public Simulation()
    {
        Triggers = new TriggerSearch(this);
        trees = [world.DynamicTree, Triggers.Tree];
        Search = new Search(this);
        world.DynamicTree.Filter = CanPush;
        world.BroadPhaseFilter = new BoxPairs(world);
        world.IslandDeactivated += Rest;
    }

    public Vector3 Gravity { get => world.Gravity; set => world.Gravity = value; }

    /// <summary>The shapes of all solid things, and those of triggers if any is on one of these layers.</summary>
    public ReadOnlySpan<DynamicTree> TreesFor(int layers) => trees.AsSpan(0, Triggers.AreOn(layers) ? 2 : 1);

    public LayerTable Layers { get; } = new();

    public Meetings Meetings { get; } = new();

    public TriggerSearch Triggers { get; }

    public Search Search { get; }

    /// <summary>Bodies whose colliders have changed.</summary>
    public List<Body> Unsettled { get; } = [];

    /// <summary>Bodies for which forces wait.</summary>
    public List<Body> Pushed { get; } = [];

    /// <summary>Bodies that are shown on their way through the last step.</summary>
    public List<Body> Smooth { get; } = [];

    /// <summary>Bodies whose numbers make no sense any more.</summary>
    public List<Body> Lost { get; } = [];

    /// <summary>The object that the simulation itself is moving: nothing new to it.</summary>
    public SceneObject? Moving { get; set; }

    public int NextNumber() => ++number;

    public RigidBody CreateBody(Component owner)
    {
        var rigid = world.CreateRigidBody();
        rigid.Tag = owner;
        rigid.BeginCollide += Meetings.OnTouch;
        rigid.EndCollide += Meetings.OnPart;
        return rigid;
    }

    public static void Remove(RigidBody rigid) => rigid.World.Remove(rigid);

    public void MarkChanged(SceneObject thing)
    {
        if (thing == Moving || thing.IsMarkedChanged)
            return;
        thing.IsMarkedChanged = true;
        changed.Add(thing);
    }

    /// <summary>For a rule that all colliders stand by.</summary>
    public void RenewAll()
    {
        foreach (var tree in trees)
        {
            foreach (var proxy in tree.Proxies.Elements)
                ((IPart)proxy).Collider.Renew();
        }
    }

    /// <summary>Takes in all that has changed in the scenes.</summary>
    public void Follow()
    {
        for (var i = 0; i < changed.Count; i++)
        {
            changed[i].IsMarkedChanged = false;
            Follow(changed[i]);
        }
        changed.Clear();
        for (var i = 0; i < Unsettled.Count; i++)
            Settle(Unsettled[i]);
        Unsettled.Clear();
    }

    public void Step()
    {
        Follow();
        foreach (var body in Pushed)
            body.ApplyForces();
        Pushed.Clear();
        Smooth.Clear();
        Simulate();
        step++;
        foreach (var rigid in world.RigidBodies.Active)
            (rigid.Tag as Body)?.Move(step);
        foreach (var body in Lost)
            body.BeginAnew();
        Lost.Clear();
        Triggers.Run(step);
        Meetings.Tell();
    }

    public void Show(float partOfStep)
    {
        if (Smooth.Count == 0)
            return;
        Follow();
        foreach (var body in Smooth)
            body.Show(partOfStep);
    }

    // One body with impossible numbers makes all of it fail. It is found and stopped afterwards; the game goes on.
    void Simulate()
    {
        try
        {
            world.Step(Time.Step, Physics.UsesThreads && world.RigidBodies.ActiveCount >= BodiesWorthThreads);
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }

    // A shape that can't be made, of a mesh without corners or without volume, costs only its own thing.

    static void Follow(SceneObject thing)
    {
        try
        {
            foreach (var component in thing.Components)
            {
                if (component is Body body)
                    body.Follow();
                else if (component is Collider collider)
                    collider.Follow();
            }
        }
        catch (Exception e)
        {
            Log.Exception(e, thing);
        }
    }

    static void Settle(Body body)
    {
        try
        {
            body.Settle();
        }
        catch (Exception e)
        {
            Log.Exception(e, body);
        }
    }

    // Bodies fall asleep with the last bit of speed they had, and would show it for as long as they lie there.
    static void Rest(Island island)
    {
        foreach (var rigid in island.Bodies)
        {
            if (rigid.MotionType == MotionType.Dynamic)
                rigid.Velocity = rigid.AngularVelocity = JVector.Zero;
        }
    }

    // Called from several threads, for shapes that come near each other. What stands still never meets its like.
    bool CanPush(IDynamicTreeProxy one, IDynamicTreeProxy other)
    {
        var first = ((IPart)one).Collider;
        var second = ((IPart)other).Collider;
        return first.Carrier != second.Carrier && Layers.CanMeet(first.Layer, second.Layer)
            && !first.Ignores(second) && !second.Ignores(first);
    }
}
