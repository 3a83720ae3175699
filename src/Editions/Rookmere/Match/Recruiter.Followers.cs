namespace Fairground.Rookmere;

// Where followers would walk: in rings around their leader. Nobody is ever recruited.
public sealed partial class Recruiter
{
    readonly Dictionary<Transform, PController> points = [];
    readonly List<Transform> freeTransforms = [];

    public int PositionsInLine { get; set; } = 8;

    /// <summary>From one ring to the next.</summary>
    public float PositionsSize { get; set; } = 2.25f;

    /// <summary>Asks somebody to join, who never does.</summary>
    public Transform? SetMine(ColliderInfo other, bool attack) => null;

    /// <summary>Whoever walked there has left: somebody else can.</summary>
    public void Remove(Transform point)
    {
        if (points.Remove(point))
            freeTransforms.Add(point);
    }
}
