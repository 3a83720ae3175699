namespace Fairground.Tarnvey;

/// <summary>Tells who lies there by whom, and how long it takes. Meanwhile he can look around.</summary>
public sealed class DeathView : BehaviourBase, ISubscriber
{
    string killer = "";
    double backAt;
    bool isTurning;

    /// <summary>Where it is told.</summary>
    public Label? Seconds { get; set; }

    [NotAuthored]
    public string Description { get => $"[DeathView] {Name}"; set => Object.Name = value; }

    bool IsDead => backAt > Time.Now;

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Result when parameters.Get<ResultContext>() == ResultContext.PlayerDead && parameters.Get<bool>():
                (killer, backAt) = ("", Time.Now + HitPointsSystem.SecondsDead);
                StaticType.CameraSwitcher.Reaction(Message.Destroy);
                break;
            // Nobody rises while the result stands.
            case Message.Result when parameters.Get<ResultContext>() == ResultContext.CalculatedResult: backAt = 0; break;
            case Message.Result when !isTurning && parameters.Get<ResultContext>() == ResultContext.None: Rise(); break;
            case Message.NetMessageReceive when parameters.Get<INetPlayer>() is { IsMine: true }
                && parameters.Get<NetEvent>() == NetEvent.PlayerDead:
                killer = parameters.Get<INetPlayer>(1)?.NickName ?? "";
                break;
            case Message.Button when IsDead && IsSwitch(parameters): ClearView(); break;
        }
    }

    /// <summary>From the next place that has a camera.</summary>
    public void Look()
    {
        StaticType.CameraSwitcher.Reaction(Message.Button, ButtonKey.SwitchCamera, ButtonMode.Down);
        ClearView();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Input);
        this.Hear(StaticType.NetEventsDispatcher);
    }

    protected override void OnUpdate()
    {
        if (!IsDead || Seconds is null)
            return;
        var left = (int)Math.Ceiling(backAt - Time.Now);
        Seconds.Text = killer.Length > 0
            ? string.Format("dead_by".Translate(), killer, left)
            : string.Format("dead_back".Translate(), left);
    }

    static bool IsSwitch(object?[] parameters) =>
        parameters.Get<ButtonKey>() == ButtonKey.SwitchCamera && parameters.Get<ButtonMode>() == ButtonMode.Down;

    void Rise()
    {
        StaticType.CameraSwitcher.Reaction(Message.Respawn);
        StaticType.UI.Reaction(Message.ShowWindowRequest, false);
        if (backAt > 0)
            StaticType.UI.Reaction(Message.Respawn, true);
        backAt = 0;
    }

    // The table is in the way.
    void ClearView()
    {
        isTurning = true;
        StaticType.UI.Reaction(Message.Result, false);
        isTurning = false;
        StaticType.UI.Reaction(Message.ShowWindowRequest, true);
    }
}
