namespace Fairground.Rookmere;

/// <summary>Feels for things around somebody on foot, whom no wall ever touches.</summary>
public sealed class AttackerReach : Component, ITriggerEnter
{
    public Attacker? Attacker { get; set; }

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (Attacker is { } attacker)
            Attacker.OnCheckTrigger.Raise(attacker, other);
    }
}
