using System.Numerics;

namespace Fairground.World;

/// <summary>Who drives a vehicle and where to. It is a component beside the vehicle's own.</summary>
public interface ICarRecord
{
    /// <summary>It follows its way by itself; else it moves only with a driver.</summary>
    bool IsAi { get; }

    /// <summary>Nobody is in the way of a vehicle that drives by itself.</summary>
    bool FreeWay { get; }

    IUnitController? Driver { get; }

    /// <summary>The player at this machine drives.</summary>
    bool IsDriverMine { get; }

    /// <summary>Where the driver wants to go, as long as he wants to be fast: at most 1.</summary>
    Vector3 Movement { get; }

    Vector3 Aim { get; }
}

/// <summary>The record of vehicles that nobody enters: they follow their way.</summary>
public sealed class RoadCar : Component, ICarRecord
{
    public bool IsAi => true;

    public bool FreeWay { get; set; } = true;

    IUnitController? ICarRecord.Driver => null;

    bool ICarRecord.IsDriverMine => false;

    Vector3 ICarRecord.Movement => Vector3.Zero;

    Vector3 ICarRecord.Aim => Vector3.Zero;
}
