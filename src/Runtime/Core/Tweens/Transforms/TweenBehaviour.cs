/*
 * Starts up to three authored tweens when its object is enabled, or when Tween is called, and
 * stops them when it is disabled. Between the two it passes the end of their cycles on to its own
 * OnEndTween.
 */
namespace Fairground.Runtime;

/// <summary>Moves its object whenever that appears. No game uses it yet.</summary>
public sealed class TweenBehaviour : BehaviourBase
{
    public TweenScale? TweenScale { get; set; }

    public TweenPosition? TweenPosition { get; set; }

    public TweenColor? TweenColor { get; set; }

    public bool TweenOnStart { get; set; } = true;

    /// <summary>At the end of each cycle of each movement.</summary>
    public SceneEvent OnEndTween { get; } = new();

    public void Tween()
    {
        Start(TweenScale, "tweenScale");
        Start(TweenPosition, "tweenPosition");
        Start(TweenColor, "tweenColor");
    }

    protected override void OnEnable()
    {
        // Has to come before Tween: without a tween service, TweenExtensions calls back while
        // Start is still running.
        foreach (var tween in Present)
            tween.OnEndTween += OnEndTweenMethod;
        if (TweenOnStart)
            Tween();
    }

    protected override void OnDisable()
    {
        foreach (var tween in Present)
        {
            tween.OnEndTween -= OnEndTweenMethod;
            tween.Stop();
        }
    }

    IEnumerable<TweenBase> Present => new TweenBase?[] { TweenScale, TweenPosition, TweenColor }.OfType<TweenBase>();

    void Start(TweenBase? tween, string kind)
    {
        // Start also returns false for a tween not in use, so Use is asked first to keep that one
        // out of the log.
        if (tween is { Use: true } && !tween.Start())
            Log.Error($"'{Name}' can't start {kind}: give it something to change.", this);
    }

    void OnEndTweenMethod() => OnEndTween.Raise(this);
}
