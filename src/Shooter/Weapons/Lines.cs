using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Draws the ways of shots. One for all scenes has the material of the lines.</summary>
public sealed class Lines : Component, ISubscriber
{
    const float StartWidth = 0.03f, EndWidth = 0.01f;

    internal static readonly Color Red = new(1, 0, 0);

    static readonly PerRun<Lines?> instance = new(() => null);

    public Material? LineMaterial { get; set; }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    /// <summary>A line from a thing straight ahead.</summary>
    /// <param name="time">Seconds until it is gone; without any it stays.</param>
    public static LineDrawer Create(Transform parent, float distance, Color start, Color end, float time = -1)
    {
        var line = new LineDrawer
        {
            IsInWorld = true,
            StartWidth = StartWidth,
            EndWidth = EndWidth,
            StartColor = start,
            EndColor = end,
            Points = { parent.Position, parent.Position + distance * parent.Forward },
        };
        if (instance.Value.Alive()?.LineMaterial is { } material)
            line.Material = material;
        var thing = new SceneObject($"Line_{parent.Name}") { line };
        if (time > 0)
            thing.Add(new DestroyByTimer { Timer = time });
        Scenes.Main.Add(thing);
        return line;
    }

    public static LineDrawer Create(Transform parent, Color color) => Create(parent, distance: 100, color, color);

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.WeaponUsed && parameters.Get<Transform>() is { } from)
            Create(from, distance: 100, Red, Red, time: 10);
    }

    protected override void OnWake()
    {
        instance.Value = this;
        Object.SurviveSceneChanges();
    }
}

/// <summary>Shows where a grenade will fly, for as long as somebody holds it back.</summary>
public sealed class LocalLine : Component, ISubscriber
{
    /// <summary>Whoever holds it back says so in each frame.</summary>
    const double SecondsToForget = 0.1;

    LineDrawer? line;
    double shownAt;

    public WeaponBehavior? Weapon { get; set; }

    [NotAuthored]
    public string Description { get => "[Weapon]"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.WeaponUsed)
            Hide();
        else if (message == Message.WeaponPrepared)
            Show(parameters.Get<Vector3[]>());
    }

    protected override void OnStart()
    {
        Weapon?.AddSubscriber(this);
        Weapon?.AddSubscriberToWeapon(this);
    }

    protected override void OnUpdate()
    {
        if (Time.Now - shownAt > SecondsToForget)
            Hide();
    }

    protected override void OnDisable() => Hide();

    void Hide() => line.Alive()?.Object.Active = false;

    void Show(Vector3[]? way)
    {
        shownAt = Time.Now;
        line = line.Alive() ?? Lines.Create(Transform, distance: 1, Lines.Red, Lines.Red, time: 10);
        line.Object.Active = true;
        if (way is null)
            return;
        line.Points.Clear();
        line.Points.AddRange(way);
        line.Renew();
    }
}
