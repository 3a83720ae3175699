using System.Numerics;

namespace Fairground.Shooter;

/// <summary>How something flies.</summary>
public enum ShellType
{
    None = 0,

    /// <summary>Turns to its target all the way.</summary>
    Missile = 1,

    /// <summary>Follows the arc that was worked out for it.</summary>
    Grenade = 2,
    Bullet = 3,

    /// <summary>Is thrown, and falls where it falls.</summary>
    PhysicsGrenade = 4,
}

public sealed class ShellResource(int id, string path) : Resource(id, path);

/// <summary>Makes what weapons fire, by its number.</summary>
public sealed class Shells : ResourcesContainer
{
    static readonly PerRun<Shells?> instance = new(() => null);

    /// <summary>The scene's; null when nothing flies there.</summary>
    public static Shells? Instance => instance.Value.Alive() ?? (instance.Value = Scenes.First<Shells>());

    public List<ShellResource> List { get; } = [];

    [NotAuthored]
    public override string Description { get => Name; set => Object.Name = value; }

    protected override IReadOnlyList<IResource> GetResources => List;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.ShellRequest)
            return;
        var flight = new ShellFlight(parameters.Get<Settings>() ?? new())
        {
            Target = parameters.Get<Transform>(),
            Point = parameters.Get<Vector3>(1),
            Trajectory = parameters.Get<Vector3[]>(),
        };
        if (Create(parameters.Int(), parameters.Get<Vector3>(), parameters.Get<Quaternion>(), flight) is not { } shell)
            return;
        (shell.PerformerId, shell.Team) = (parameters.Get<int>(1), parameters.Get<int>(2));
    }

    /// <summary>Null when there is none of that number.</summary>
    public ShellBehavior? Create(int id, Vector3 position, Quaternion rotation, ShellFlight flight)
    {
        if (Instantiate(id, position, rotation)?.Get<ShellBehavior>() is not { } shell)
        {
            Log.Error($"Shell [{id}] does not exist!".Color("red"), this);
            return null;
        }
        Log.Info($"Shell [{id}] exists!".Color("green"), this);
        shell.Init(flight.Settings, Create(shell.Type, shell.Rig, flight));
        return shell;
    }

    /// <summary>Null for what nothing steers.</summary>
    static Shell? Create(ShellType type, Body body, ShellFlight flight) => type switch
    {
        ShellType.Missile => new Missile(body, flight),
        ShellType.Grenade => new Grenade(body, flight),
        ShellType.PhysicsGrenade => new PhysicsGrenade(body, flight),
        _ => null,
    };

    protected override void OnWake()
    {
        base.OnWake();
        instance.Value = this;
    }

    protected override void OnStart() => this.Hear(StaticType.Master);
}
