using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// In the last minute a ring closes, and whoever is outside is hurt. All its ranges are squares: so they are compared with
/// distances in every frame, and so the border moves evenly.
/// </summary>
public sealed class BattleRoyalSystem : SceneSystem, ISubscriber
{
    static readonly PerRun<State> state = new(() => new());

    float closingFor = -1, openRange;

    public GameConfig? GameConfig { get; set; }

    public float StartRange { get; set; } = 228 * 228;

    /// <summary>Leaves nobody room to wait.</summary>
    public float EndRange { get; set; } = 6 * 6;

    /// <summary>It begins when the match has so many seconds left, and ends with it.</summary>
    public int Seconds { get; set; } = 70;

    /// <summary>A second.</summary>
    public float Damage { get; set; } = 7;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public static float CurrentRangeSq { get => state.Value.Range; private set => state.Value.Range = value; }

    /// <summary>The map has a ring.</summary>
    public static bool Active { get => state.Value.IsActive; private set => state.Value.IsActive = value; }

    /// <summary>It closes, or has closed.</summary>
    public static bool Constricting { get => state.Value.IsClosing; private set => state.Value.IsClosing = value; }

    /// <summary>Its Y is the world's Z.</summary>
    public static Vector2 Center { get => state.Value.Center; private set => state.Value.Center = value; }

    public static bool IsOutside(Vector3 place) => Vector2.DistanceSquared(new Vector2(place.X, place.Z), Center) > CurrentRangeSq;

    /// <summary>As wide as it can be, around one of the map's places.</summary>
    public void Init()
    {
        (closingFor, Constricting) = (-1, false);
        Active = GameComponent.CurrentLevelConfig?.BattleRoyalRing == true;
        Open();
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.RequestPage && parameters.Get<Page>() == Page.Base)
            Init();
        if (message != Message.Timer)
            return;
        Active = GameComponent.CurrentLevelConfig?.BattleRoyalRing == true;
        if (Active && parameters.Get<int>() == Seconds)
            Constrict();
    }

    protected override void Join()
    {
        Hear(GameComponent.OnGameStart, Init);
        // There is nobody left to be driven together.
        Hear(GameComponent.OnGameWin, static () => Active = false);
    }

    protected override void OnStart()
    {
        Init();
        this.Hear(StaticType.UI);
    }

    protected override void OnUpdate()
    {
        if (!Active)
            return;
        if (closingFor >= 0 && closingFor < Seconds)
        {
            closingFor = MathF.Min(closingFor + Time.Delta, Seconds);
            CurrentRangeSq = float.Lerp(openRange, EndRange, Easing.At(Ease.OutQuad, closingFor / Seconds));
        }
        var units = UnitComponent.Items;
        for (var i = units.Count - 1; i >= 0; i = Math.Min(i, units.Count) - 1)
        {
            if (units[i].Lives > 0 && IsOutside(units[i].Transform.Position))
                UnitComponent.OnDamage.Raise(units[i], units[i], Time.Delta * Damage, GameConfig?.BattleRoyaleDamageConfig);
        }
    }

    void Constrict()
    {
        (closingFor, Constricting) = (0, true);
        Open();
    }

    /// <summary>Around one of the map's places, and so wide that nobody is outside before it closes.</summary>
    void Open()
    {
        DrawCenter();
        openRange = StartRange;
        if (WalkableGround.Current is { Area: var map })
        {
            var (west, east) = (map.Min.X - Center.X, map.Max.X - Center.X);
            var (south, north) = (map.Min.Z - Center.Y, map.Max.Z - Center.Y);
            openRange = MathF.Max(openRange, MathF.Max(west * west, east * east) + MathF.Max(south * south, north * north));
        }
        CurrentRangeSq = openRange;
    }

    static void DrawCenter() =>
        Center = GameComponent.CurrentLevelConfig?.BRRCenters is { Count: > 0 } centers ? centers[Chance.Range(0, centers.Count)] : default;

    sealed class State
    {
        public float Range;
        public bool IsActive, IsClosing;
        public Vector2 Center;
    }
}
