namespace Fairground.Rookmere;

/// <summary>Makes a motorbike of a car.</summary>
public sealed class MotobikeComponent : MultipleComponentBase<MotobikeComponent>
{
    public CarComponent? CarComponent { get; private set; }

    /// <summary>Leans into bends, with the rider on it.</summary>
    public Transform? Frame => field ??= Object.Descendant("Frame")?.Transform;

    public Transform? Seat => field ??= Object.Descendant("Seat")?.Transform;

    /// <summary>Its steering says how far it leans.</summary>
    public Wheel? ForwardWheel => field ??= Object.GetBelow<WheelVisual>()?.WheelCollider;

    /// <summary>Who is seen on it.</summary>
    [NotAuthored]
    public SceneObject? Rider { get; set; }

    /// <summary>The square of its speed in the last physics step.</summary>
    [NotAuthored]
    public float LastSpeed { get; set; }

    protected override void OnWake() => CarComponent = Get<CarComponent>();
}
