namespace Fairground.Rookmere;

/// <summary>Moves everybody in the city, seen from above.</summary>
public sealed partial class TopDownPController : PController
{
    /// <summary>Plays a part in a scripted scene: never fires by itself.</summary>
    public bool IsActor { get; set; }

    /// <summary>Seconds in which the unit can do nothing.</summary>
    [NotAuthored]
    public float Stunned { get; set; }
}
