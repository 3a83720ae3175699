/*
 * Shows the name of a dropped thing for as long as messages keep pointing at it. Each
 * ShowDropedItem sets text, target and time, and OnUpdate lets go of the target once they stop. It
 * also turns the cursor key into ViewInteractiveUse messages.
 */
namespace Fairground.Tarnvey;

/// <summary>While the pointer is free, the weapon that it lies on has a name.</summary>
public sealed class ThingName : ItemContext, ISubscriber
{
    /// <summary>
    /// ShowDropedItem has to come again within this time, or the name disappears.
    /// </summary>
    const double SecondsToForget = 0.2;

    double seenAt;

    public Label? Label { get; set; }

    [NotAuthored]
    public string Description { get => $"[ThingName] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        // Press is left out, so holding the key sends nothing: Down sends true, any other mode
        // false.
        if (message == Message.Button && parameters.Get<ButtonKey>() == ButtonKey.Cursor
            && parameters.Get<ButtonMode>() != ButtonMode.Press)
            StaticType.UI.Reaction(Message.ViewInteractiveUse, parameters.Get<ButtonMode>() == ButtonMode.Down);
        else if (message == Message.ShowDropedItem && parameters.Get<Transform>() is { } thing)
            Show(thing);
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Input);
        SetTarget(null);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Time.Now - seenAt > SecondsToForget)
            SetTarget(null);
    }

    void Show(Transform thing)
    {
        seenAt = Time.Now;
        Label?.Text = (thing.Get<WeaponInitializer>()?.Config?.Name ?? thing.Name).Translate();
        SetTarget(thing);
    }
}
