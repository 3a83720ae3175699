using System.Numerics;

namespace Fairground.Shooter;

/// <summary>Draws the ways of shots. One for all scenes has the material of the lines.</summary>
public sealed class Lines : Component, ISubscriber
{
    internal const float EndWidth = 0.01f;

    const float StartWidth = 0.03f;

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

    const int CornersOfRing = 24;

    LineDrawer? line, ring;
    double shownAt;

    public WeaponBehavior? Weapon { get; set; }

    /// <summary>The line begins with one colour and ends with the other.</summary>
    public Color StartColor { get; set; } = Lines.Red;

    public Color EndColor { get; set; } = Lines.Red;

    /// <summary>In metres. What ends far away has to be wide there to be seen.</summary>
    public float EndWidth { get; set; } = Lines.EndWidth;

    /// <summary>Around the place where it will land, in metres; 0 for none.</summary>
    public float Ring { get; set; }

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

    void Hide()
    {
        line.Alive()?.Object.Active = false;
        ring.Alive()?.Object.Active = false;
    }

    void Show(Vector3[]? way)
    {
        shownAt = Time.Now;
        line = line.Alive() ?? Lines.Create(Transform, distance: 1, StartColor, EndColor, time: 10);
        line.EndWidth = EndWidth;
        line.Object.Active = true;
        if (way is null)
            return;
        line.Points.Clear();
        line.Points.AddRange(way);
        line.Renew();
        if (Ring > 0 && way.Length > 0)
            Surround(way[^1]);
    }

    void Surround(Vector3 end)
    {
        const float aboveGround = 0.05f, width = 0.3f;
        ring = ring.Alive() ?? Lines.Create(Transform, distance: 1, EndColor, EndColor, time: 10);
        (ring.LiesFlat, ring.StartWidth, ring.EndWidth) = (true, width, width);
        ring.Object.Active = true;
        ring.Points.Clear();
        for (var i = 0; i <= CornersOfRing; i++)
        {
            var turn = Vector3.Transform(Ring * Vector3.UnitZ, Angles.FromEuler(0, 360f * i / CornersOfRing, 0));
            ring.Points.Add(end + turn + aboveGround * Vector3.UnitY);
        }
        ring.Renew();
    }
}
