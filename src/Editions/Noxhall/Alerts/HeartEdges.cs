/*
 * Tints an image by the distance that AlertHeart measures, and brightens it at each stroke. The
 * heart comes by message or is looked up at the start, whichever finds it; Follow drops the old
 * subscription first, so finding the same one twice doesn't count beats double.
 */
namespace Fairground.Noxhall;

/// <summary>The edges of the picture turn red when the hunter is near, and beat with the player's heart.</summary>
public sealed class HeartEdges : BehaviourBase, ISubscriber
{
    /// <summary>From so many metres on.</summary>
    const float Reach = 22;

    const float Steady = 0.34f, Stroke = 0.4f, Fading = 5;

    AlertHeart? heart;
    float stroke;

    public Image Edges { get; set; } = null!;

    [NotAuthored]
    public string Description { get => $"[HeartEdges] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.AlertCreated && parameters.Get<AlertHeart>() is { } beating)
            Follow(beating);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (GameManager?.Current?.Transform.Object.Get<AlertHeart>() is { } beating)
            Follow(beating);
    }

    protected override void OnUpdate()
    {
        // Fades exponentially, so the frame rate doesn't matter: after 0.2 seconds about 37
        // percent is left.
        stroke *= MathF.Exp(-Fading * Time.Delta);
        // At 11 metres fear is 0.5, which gives an alpha of 0.37 right at a stroke and 0.17
        // between strokes.
        var fear = heart.Alive() is { } beating && IsAwake ? Math.Clamp(1 - beating.Distance.Current / Reach, 0, 1) : 0;
        Edges.Tint = Theme.Red.WithAlpha(fear * (Steady + Stroke * stroke));
    }

    protected override void OnDestroy() => heart?.OnAlert -= Beat;

    static bool IsAwake => GameManager?.Me is null or { State: PlayerState.Normal or PlayerState.Injured or PlayerState.Knocked };

    void Follow(AlertHeart beating)
    {
        heart?.OnAlert -= Beat;
        heart = beating;
        heart.OnAlert += Beat;
    }

    void Beat() => stroke = 1;
}
