/*
 * Shows how many players the room has, and the number that comes with PrepareToStartBattle.
 * OnStart hears UI and the dispatcher of net events and hides the panel; JoinRoom shows it, and
 * Connected and Disconnected refresh the count. Follow opens the timer on PrepareToStartBattle and
 * hides everything on StartBattle.
 */
namespace Fairground.Shooter;

/// <summary>How many have come, and how many the match still waits for.</summary>
public sealed class PanelWaiting : Component, ISubscriber
{
    public Label? Count { get; set; }

    public Label? Timer { get; set; }

    public SceneObject? TimerPanel { get; set; }

    [NotAuthored]
    public string Description { get => $"[PanelWaiting] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            // The count is read anew from the connector rather than stepped up or down, so a
            // repeated message can't skew it; without a connector the old text stays.
            case Message.Connected or Message.Disconnected when StaticType.Connector.Instance<IConnector>() is { } room:
                Count?.Text = $"{room.PlayersCount}";
                break;
            case Message.NetMessageReceive: Follow(parameters.Get<NetEvent>(), parameters.Int()); break;
            case Message.JoinRoom: Show(true); break;
        }
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.NetEventsDispatcher);
        TimerPanel?.Active = false;
        Show(false);
    }

    void Follow(NetEvent netEvent, int value)
    {
        if (netEvent == NetEvent.StartBattle)
        {
            // The timer has a state of its own: left on, it would show again with the panel at the
            // next JoinRoom.
            TimerPanel?.Active = false;
            Object.Active = false;
        }
        else if (netEvent == NetEvent.PrepareToStartBattle)
        {
            Log.Told($"PrepareToStartBattle: {value}", this);
            TimerPanel?.Active = true;
            Timer?.Text = $"{value}";
        }
    }

    void Show(bool show)
    {
        Log.Told($"ToMatchMaker: {(show ? "enable" : "disable")}", this);
        Object.Active = show;
    }
}
