using System.Numerics;

namespace Fairground.World;

/// <summary>Corrects where several doors notice people. No game uses it yet.</summary>
public sealed class DoorAdjuster : BehaviourBase
{
    /// <summary>Seconds, until all doors have started.</summary>
    const float Delay = 1;

    public List<DoorInitializer> DoorsToAdjust { get; } = [];

    public Vector3 DeltaCenter { get; set; }

    public Vector3 DeltaScale { get; set; }

    protected override void OnStart() => Run(Adjust());

    IEnumerator<Wait> Adjust()
    {
        yield return Wait.Seconds(Delay);
        foreach (var door in DoorsToAdjust)
        {
            if (door.TriggerCollider is not { } trigger)
                continue;
            trigger.Center += DeltaCenter;
            trigger.Size += DeltaScale;
        }
    }
}
