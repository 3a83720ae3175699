namespace Fairground.World;

// What the player's own vehicle must know of the game that it drives in.

/// <summary>Follows the vehicle, and steps back from it and near to it.</summary>
public interface IVehicleCamera
{
    void SetTarget(Transform target);

    /// <summary>Jumps to where the target is.</summary>
    void SetTargetPosition();

    /// <summary>Stands at once where it begins to come near.</summary>
    void StartZoom();

    /// <param name="reverse">Away from the vehicle.</param>
    void SetZoom(bool reverse);
}

/// <summary>The level that it drives through.</summary>
public interface IVehicleLevel
{
    /// <summary>Waits at the stop; null when nobody does.</summary>
    SceneObject? Passenger { get; }
}

/// <summary>The player's table of vehicles, as it is asked for models and paint.</summary>
public interface IVehicleTable
{
    /// <summary>Raised when another vehicle is chosen, too.</summary>
    Signal OnChangedCollection { get; }

    IVehicleChoice? Current { get; }

    /// <summary>Any of the colours that a vehicle of the road can have; null for models that nobody can choose.</summary>
    Material? GetPaint(string model);
}

/// <summary>One vehicle of that table.</summary>
public interface IVehicleChoice
{
    string ReferenceId { get; }

    /// <summary>The path of its template.</summary>
    string Model { get; }

    /// <summary>As they were designed: the vehicle copies what it needs.</summary>
    Settings Settings { get; }

    /// <summary>The colour that it has now.</summary>
    Material? Paint { get; }

    Signal OnPaintChanged { get; }
}
