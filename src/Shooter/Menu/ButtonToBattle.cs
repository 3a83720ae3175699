/*
 * Turns a press into Message.ToBattle for its subscribers, the UI among them where it can listen.
 * Send disables the button, and Reaction shows and enables it again once SetPage or SignIn names
 * the base page.
 */
namespace Fairground.Shooter;

/// <summary>Sends the player into a match. It is there on the base page, and one press is enough.</summary>
public sealed class ButtonToBattle : UIBase, ISender, ISubscriber
{
    public Button? Button { get; set; }

    public bool HideOnStart { get; set; } = true;

    public GameMode GameMode { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[ButtonToBattle] {Name}"; set => Object.Name = value; }

    public void ToBattle() => Send(GameMode, true);

    public void ToBattle(int players) => Send(players, GameMode, true);

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message is not (Message.SetPage or Message.SignIn) || parameters.Get<Page>() != Page.Base)
            return;
        Object.Active = true;
        Button?.Interactable = true;
    }

    protected override void OnStart()
    {
        if (HideOnStart)
            Object.Active = false;
        this.Hear(StaticType.UI);
        if (StaticType.UI.Instance() is ISubscriber hub)
            Subscribers.Add(hub, this);
    }

    void Send(params object[] wish)
    {
        // Disabled before the message goes out, so a listener's answer that enables it again is
        // not overwritten here.
        Button?.Interactable = false;
        Subscribers.Tell(Message.ToBattle, wish);
    }
}
