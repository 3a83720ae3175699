namespace Fairground.Rookmere;

// Those who would follow him. Nobody does in this game: a group is its leader.
public sealed partial class PlayerPellix : IDestroyObject, IUpdateObject, INamedObject
{
    readonly List<AIGangs> controllers = [];
    readonly Clamper zoomConstraints = new(1, 1, 200);

    /// <summary>The leader and those who follow him.</summary>
    public int Count => controllers.Count + 1;

    string INamedObject.Name => Nick;

    Action? IDestroyObject.OnDestroyObject { get; set; }

    Action<float>? IUpdateObject.OnUpdate { get; set; }

    /// <summary>Everybody goes his own way again, in everybody's clothes.</summary>
    public void SetNeutral()
    {
        Get<Attacker>()?.Recruiter = null;
        foreach (var follower in controllers)
        {
            follower.Owner = null;
            follower.ClearActions();
            follower.Get<Attacker>()?.Recruiter = null;
            follower.Object.Layer = Layers.Neutral;
            if (Records.Skins.Data?.Neutral is { } neutral)
                follower.Get<ColliderInfo>()?.Customizer?.SetData(neutral, neutral.Reference?.Material);
        }
        controllers.Clear();
        UpdateZoom();
    }

    // A crowd needs room on the screen.
    void UpdateZoom()
    {
        const int step = 10;
        zoomConstraints.Set(Count);
        if (IsMine && Count % step == 0)
            StaticType.UI.Reaction(Message.Zoom, zoomConstraints.Percent);
    }
}
