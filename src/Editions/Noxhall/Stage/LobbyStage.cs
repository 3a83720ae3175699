using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>
/// Shows the player's people behind the pages of the lobby: some friends and the hunter, or one of them alone where he is looked
/// at more closely.
/// </summary>
public sealed class LobbyStage : BehaviourBase, ISubscriber
{
    /// <summary>In narrower windows the camera sees more from top to bottom, so that nobody is cut off.</summary>
    const float UsualShape = 16 / 9f;

    const float Angle = 30, WidestAngle = 75;

    /// <summary>In an upright window whoever is alone stands above his numbers, and as large as there is room.</summary>
    const float AngleAbove = 54;

    static readonly Vector3 ahead = new(5, 0, 0), above = new(21, -13, 0);

    /// <summary>In a wide window he stands above the list of all who can be chosen.</summary>
    static readonly Vector3 aboveList = new(8.4f, 0, 0);

    /// <summary>Where friends stand, the chosen one before the others, and how they look at the player.</summary>
    static readonly (Vector3 Place, float Yaw)[] friends =
    [
        (new(-2.75f, 0, 0.6f), 160), (new(-4.1f, 0, 2.2f), 165), (new(-1.5f, 0, 2.4f), 190),
    ];

    static readonly (Vector3 Place, float Yaw) hunter = (new(2.9f, 0, 0.4f), 200), alone = (new(-1.95f, 0, -0.9f), 172);

    readonly List<SceneObject> shown = [];
    string cast = "";
    Page page = Page.Base;
    bool isStale = true;

    public Camera Camera { get; set; } = null!;

    /// <summary>Lights up a hunter who stands alone, as the one beside the friends has his.</summary>
    public SceneObject? RedLight { get; set; }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    /// <summary>Somebody whom the player looks at without having chosen him; null for the chosen one.</summary>
    [NotAuthored]
    public DataUnitNoxhall? Guest
    {
        get;
        set
        {
            field = value;
            isStale = true;
        }
    }

    bool IsAlone => page is Page.UnitInfo or Page.UnitUpgrade or Page.UnitLevelUp;

    static DataUnitsNoxhall? Units => Records.Units.Data;

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SetPage)
            (page, Guest) = (parameters.Get<Page>(), null);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (Units is { } units)
            Listen(units.OnChangedCollection, () => isStale = true);
    }

    protected override void OnUpdate()
    {
        Look();
        if (!isStale || Units is not { } units)
            return;
        isStale = false;
        if (IsAlone)
            Show([Guest ?? units.GetCurrent()], [alone]);
        else
            Show([.. Friends(units), units.GetCurrent(1)], [.. friends, hunter]);
    }

    void Look()
    {
        var isAbove = IsAlone && !Canvas.IsWide;
        var shape = Display.Size.X / Display.Size.Y;
        Camera.Angle = isAbove ? AngleAbove : MathF.Min(WidestAngle, Camera.Widen(Angle, MathF.Max(1, UsualShape / shape)));
        Camera.Transform.LocalEulerAngles = isAbove ? above : IsAlone ? aboveList : ahead;
    }

    // The chosen one, and the first two others.
    static IEnumerable<DataUnitNoxhall?> Friends(DataUnitsNoxhall units) =>
        units.GetByTeam(0).OrderByDescending(unit => unit == units.GetCurrent(0)).Take(friends.Length);

    void Show(DataUnitNoxhall?[] people, (Vector3 Place, float Yaw)[] places)
    {
        var now = string.Join(' ', people.Select(person => person?.Reference?.Id));
        if (now == cast)
            return;
        cast = now;
        foreach (var figure in shown)
            figure.Destroy();
        shown.Clear();
        for (var i = 0; i < people.Length; i++)
        {
            if (Costume.Of(people[i]?.Reference?.Id.Split('.')[^1] ?? "") is not { } costume)
                continue;
            var figure = new SceneObject("Place", places[i].Place, places[i].Yaw) { FarmFigure.Make(costume) };
            Object.Add(figure);
            shown.Add(figure);
        }
        RedLight?.Active = people is [{ Reference.Team: 1 }];
    }
}
