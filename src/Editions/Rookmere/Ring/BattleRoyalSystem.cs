using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>In the last minute of a match a ring closes, and whoever stands outside is hurt.</summary>
public sealed partial class BattleRoyalSystem : BehaviourBase
{
    static readonly PerRun<RingState> ring = new(() => new());

    /// <summary>Squared metres from the centre, seen from above; 0 while there never was a ring.</summary>
    public static float CurrentRangeSq { get => ring.Value.RangeSq; private set => ring.Value.RangeSq = value; }

    /// <summary>In the world, by X and Z.</summary>
    public static Vector2 Center { get => ring.Value.Center; private set => ring.Value.Center = value; }

    /// <summary>This map has one.</summary>
    public static bool Active { get => ring.Value.IsActive; private set => ring.Value.IsActive = value; }

    public static bool Constricting { get => ring.Value.IsConstricting; private set => ring.Value.IsConstricting = value; }

    public static bool IsOutside(Vector3 place) => Vector2.DistanceSquared(new(place.X, place.Z), Center) > CurrentRangeSq;

    sealed class RingState
    {
        public float RangeSq;
        public Vector2 Center;
        public bool IsActive;
        public bool IsConstricting;
    }
}
