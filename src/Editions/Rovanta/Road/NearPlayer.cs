/*
 * Looks once a second, from the start on, and raises Near at every look that finds the player
 * within Reach, so listeners hear it repeatedly while he stays.
 */
using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>Tells once a second that the player is near.</summary>
public sealed class NearPlayer : BehaviourBase
{
    /// <summary>In metres.</summary>
    public float Reach { get; set; } = 100;

    public SceneEvent Near { get; } = new();

    protected override void OnStart() => Run(Look());

    IEnumerator<Wait> Look()
    {
        while (true)
        {
            // Without a player nothing is raised, and the next look tries again.
            if (GameManager?.CurrentTransform is { } player && Vector3.Distance(player.Position, Transform.Position) < Reach)
                Near.Raise(this);
            yield return Wait.Seconds(1);
        }
    }
}
