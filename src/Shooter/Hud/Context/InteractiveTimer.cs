namespace Fairground.Shooter;

/// <summary>Counts the seconds that a thrown grenade or a turret has left.</summary>
public sealed class InteractiveTimer : ItemContext, IUIItem
{
    Transform? target;
    double until;

    public Label? TimerText { get; set; }

    public Image? CaptionImage { get; set; }

    [NotAuthored]
    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.InteractiveTimer;

    public void Initialize(object?[] parameters) =>
        StartTime(parameters.Int(), parameters.Get<Transform>(), parameters.Str() ?? "");

    /// <param name="image">The path of the picture that says what it is.</param>
    public void StartTime(int seconds, Transform? position, string image)
    {
        LocalOffset = default;
        SetTarget(target = position);
        CaptionImage?.Picture = ResourcesLoader?.Load<Picture>(image);
        until = Time.Now + seconds;
        TimerText?.Text = $"{seconds}";
    }

    public void DestroySelf() => Object.Destroy();

    /// <summary>What it hangs over may be gone before its time.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (until <= Time.Now || !target.IsAlive())
            DestroySelf();
        else
            TimerText?.Text = $"{Math.Ceiling(until - Time.Now)}";
    }
}
