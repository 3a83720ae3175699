namespace Fairground.Rookmere;

/// <summary>On some maps the water rises in the end.</summary>
public sealed partial class FloodSystem : BehaviourBase
{
    static readonly PerRun<FloodState> flood = new(() => new());

    /// <summary>This map has such water.</summary>
    public static bool Active { get => flood.Value.IsActive; private set => flood.Value.IsActive = value; }

    public static bool Constricting { get => flood.Value.IsConstricting; private set => flood.Value.IsConstricting = value; }

    /// <summary>Its height in the world.</summary>
    public static float WaterLevel { get => flood.Value.Level; private set => flood.Value.Level = value; }

    sealed class FloodState
    {
        public bool IsActive;
        public bool IsConstricting;
        public float Level;
    }
}
