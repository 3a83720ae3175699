namespace Fairground.Runtime;

/// <summary>
/// Makes things see-through while the player looks through a scope. Join it to whoever tells of that.
/// No game uses it yet.
/// </summary>
public sealed class AlphaTweener : BehaviourBase, ISubscriber
{
    public List<Drawer> Renderers { get; } = [];

    public float Alpha { get; set; } = 0.1f;

    [NotAuthored]
    public string Description
    {
        get => $"[AlphaTweener] {Name}";
        set => Object.Name = value;
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Zoom)
            return;
        var alpha = parameters.Get<bool>() ? Alpha : 1;
        foreach (var renderer in Renderers)
            renderer.OwnMaterial.Color = renderer.OwnMaterial.Color.WithAlpha(alpha);
    }
}
