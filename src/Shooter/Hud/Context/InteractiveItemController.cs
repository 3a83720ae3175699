/*
 * Turns the GrenadesUse and TurretUse messages into a count, a tint and a timer. Both kinds share
 * Use and differ in the image and label they pass to it. OnStart links this object with the UI in
 * both directions, as listener and as sender.
 */
namespace Fairground.Shooter;

/// <summary>How many grenades and turrets are left, and a clock over each that is out there.</summary>
public sealed class InteractiveItemController : Component, IInteractiveItem, ISender, ISubscriber
{
    static readonly Color gone = Color.Hex(0xFF0000);

    public Image? GrenadeImage { get; set; }

    public Label? GrenadeCount { get; set; }

    public Image? TurretImage { get; set; }

    public Label? TurretCount { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => "[InteractiveItemController] "; set { } }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.GrenadesUse)
            Use(GrenadeImage, GrenadeCount, parameters);
        else if (message == Message.TurretUse)
            Use(TurretImage, TurretCount, parameters);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (StaticType.UI.Instance() is ISubscriber hub)
            Subscribers.Add(hub, this);
    }

    void Use(Image? image, Label? count, object?[] parameters)
    {
        // One is taken off the number received: 3 shows 2, 1 shows 0 in red but still starts a
        // timer, and 0 gives -1, which shows 0 and starts none.
        var left = parameters.Int() - 1;
        if (left >= 0)
        {
            image?.Object.Active = true;
            if (parameters.Get<Transform>() is { } thing)
                UIItemType.InteractiveTimer.Create(Object, thing, parameters.Get<int>(1), parameters.Str());
        }
        count?.Text = $"{Math.Max(0, left)}";
        image?.Tint = left < 1 ? gone : Color.White;
    }
}
