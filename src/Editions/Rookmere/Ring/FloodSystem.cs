/*
 * Sets the map's water to its starting height and, once the match timer reaches Seconds, lets it
 * climb to its end height. Init runs at the start and again whenever the base page is requested.
 * Constrict starts the rise together with the leak and the sinking hole, taking the first
 * component of each kind. Constricting, Active and WaterLevel are static and share one State, so
 * others can ask without holding the system.
 */
namespace Fairground.Rookmere;

/// <summary>Lets the water of a map rise when the match has only so many seconds left.</summary>
public sealed class FloodSystem : BehaviourBase, ISubscriber
{
    const float SinkingTime = 0.5f, Depth = -100;

    static readonly PerRun<State> state = new(() => new());

    /// <summary>-1 for never.</summary>
    public int Seconds { get; set; } = -1;

    /// <summary>How long the water rises.</summary>
    public float Duration { get; set; } = 20;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    /// <summary>The map has such water.</summary>
    public static bool Active { get => state.Value.IsActive; private set => state.Value.IsActive = value; }

    public static bool Constricting { get => state.Value.IsRising; private set => state.Value.IsRising = value; }

    public static float WaterLevel { get => state.Value.Level; private set => state.Value.Level = value; }

    public void Init()
    {
        Constricting = false;
        Active = First(FloodWaterComponent.Items) is not null;
        if (First(FloodWaterComponent.Items) is not { } water)
            return;
        // A rise still under way would lift the water again after the reset, so its tween is
        // stopped first.
        TweenEngine?.Stop(water.Transform);
        water.Transform.LocalPosition = water.Transform.LocalPosition with { Y = water.StartLevel };
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        // The rise starts on equality, so the Timer message must carry the very number: with
        // Seconds at 30, neither 31 nor 29 sets it off.
        if (message == Message.RequestPage && parameters.Get<Page>() == Page.Base)
            Init();
        else if (message == Message.Timer && parameters.Get<int>() == Seconds)
            Constrict();
    }

    protected override void OnStart()
    {
        Init();
        this.Hear(StaticType.UI);
    }

    protected override void OnUpdate()
    {
        // This is the world height, whereas StartLevel and EndLevel are local to the water's
        // parent; the two differ if that parent is raised.
        if (First(FloodWaterComponent.Items) is { } water)
            WaterLevel = water.Transform.Position.Y;
    }

    void Constrict()
    {
        Constricting = true;
        if (First(FloodWaterComponent.Items) is { } water)
            TweenEngine?.LocalMoveY(water.Transform, water.EndLevel, Duration);
        First(FloodLeakComponent.Items)?.Ps?.Play();
        if (First(FloodHoleComponent.Items) is { } hole)
            TweenEngine?.LocalMoveY(hole.Transform, Depth, SinkingTime);
    }

    static T? First<T>(IReadOnlyList<T> items) where T : class => items.Count > 0 ? items[0] : null;

    sealed class State
    {
        public bool IsActive, IsRising;
        public float Level;
    }
}
