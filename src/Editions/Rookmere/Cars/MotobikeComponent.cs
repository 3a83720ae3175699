namespace Fairground.Rookmere;

/// <summary>Makes a motorbike of a car: it leans into its bends, one sees who rides it, and it throws him off.</summary>
public sealed class MotobikeComponent : MultipleComponentBase<MotobikeComponent>
{
    public CarComponent? CarComponent { get; private set; }

    /// <summary>Below it the rider sits.</summary>
    public Transform? Seat { get; set; }

    /// <summary>What leans.</summary>
    public Transform? Frame { get; set; }

    /// <summary>Its steering says how far.</summary>
    public Wheel? ForwardWheel { get; set; }

    /// <summary>In the last physics step, in units a second.</summary>
    [NotAuthored]
    public float LastSpeed { get; set; }

    [NotAuthored]
    public SceneObject? Rider { get; set; }

    protected override void OnWake() => CarComponent = Get<CarComponent>();
}
