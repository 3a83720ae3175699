/*
 * Tells the UI hub its message once the tween of a press has ended, and shows or hides its object
 * when a listed message reaches it. The click goes straight to the hub, while Event speaks to the
 * button's own Subscribers. Both hiding flags start as true, so a button that should stay in view
 * has to turn them off.
 */
namespace Fairground.Runtime;

/// <summary>Sends a message when it is clicked, and comes and goes with others.</summary>
public sealed class UIButton : UIButtonBase, ISender, ISubscriber
{
    public List<Message> MessagesToShow { get; } = [];

    /// <summary>They have the last word.</summary>
    public List<Message> MessagesToHide { get; } = [];

    public Message MessageOnClick { get; set; } = Message.None;

    public bool HideOnClick { get; set; } = true;

    public bool HideOnStart { get; set; } = true;

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description
    {
        get => $"[ButtonToBattle] {Name}";
        set => Object.Name = value;
    }

    public void Event(Message message, params object?[] parameters)
    {
        Log.Info($"{Name} Event: {message}", this);
        Subscribers.Tell(message, parameters);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (MessagesToShow.Contains(message))
            Object.Active = true;
        if (MessagesToHide.Contains(message))
            Hide();
    }

    public void Hide() => Object.Active = false;

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (HideOnStart)
            Hide();
    }

    /// <summary>
    /// Hides before it tells, so that whatever the message sets off can show the button again; in
    /// the other order the hiding would undo that. With Message.None it only hides.
    /// </summary>
    protected override void OnTweenComplete()
    {
        base.OnTweenComplete();
        if (HideOnClick)
            Hide();
        if (MessageOnClick == Message.None)
            return;
        Log.Info($"[UIButton] Click event to button {Name}", this);
        StaticType.UI.Reaction(MessageOnClick);
    }
}
