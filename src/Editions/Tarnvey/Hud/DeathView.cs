namespace Fairground.Tarnvey;

/// <summary>
/// Tells who lies there by whom, how it came, and how long it takes. First he sees who has hit him; then comes the table, and he
/// can look around.
/// </summary>
public sealed class DeathView : BehaviourBase, ISubscriber
{
    const float SecondsToSee = 3.2f, SecondsToFade = 0.3f;

    string killer = "", cause = "";
    double backAt;
    bool isTurning;
    (string Killer, int Seconds) told = ("", 0);

    /// <summary>Where it is told.</summary>
    public Label? Seconds { get; set; }

    /// <summary>The table with all that belongs to it.</summary>
    public CanvasGroup? Table { get; set; }

    /// <summary>Where it stands until the table comes.</summary>
    public SceneObject? Notice { get; set; }

    public Label? Words { get; set; }

    [NotAuthored]
    public string Description { get => $"[DeathView] {Name}"; set => Object.Name = value; }

    public bool IsTableThere => Object.IsActive && Table is { Alpha: > 0 };

    bool IsDead => backAt > Time.Now;

    bool IsSeeing => IsDead && backAt - Time.Now > HitPointsSystem.SecondsDead - SecondsToSee;

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Result when parameters.Get<ResultContext>() == ResultContext.PlayerDead && parameters.Get<bool>():
                (killer, backAt) = ("", Time.Now + HitPointsSystem.SecondsDead);
                Table?.Alpha = 0;
                StaticType.CameraSwitcher.Reaction(Message.Destroy);
                break;
            // Nobody rises while the result stands.
            case Message.Result when parameters.Get<ResultContext>() == ResultContext.CalculatedResult: backAt = 0; break;
            case Message.Result when !isTurning && parameters.Get<ResultContext>() == ResultContext.None: Rise(); break;
            case Message.NetMessageReceive when parameters.Get<INetPlayer>() is { IsMine: true }
                && parameters.Get<NetEvent>() == NetEvent.PlayerDead:
                killer = parameters.Get<INetPlayer>(1)?.NickName ?? "";
                cause = CauseOf((parameters.Get<INetPlayer>() as Component)?.Get<HitBox>()?.Part);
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
        Notice?.Active = IsSeeing;
        Table?.Alpha = IsSeeing ? 0 : MathF.Min(1, Table.Alpha + Time.Delta / SecondsToFade);
        Table?.LetsPointerThrough = IsSeeing;
        if (!IsDead)
            return;
        var news = (killer, (int)Math.Ceiling(backAt - Time.Now));
        if (news == told)
            return;
        told = news;
        Seconds?.Says(Tell);
        Words?.Says(Tell);
    }

    string Tell() => told.Killer.Length > 0
        ? string.Format(cause.Translate(), told.Killer, told.Seconds)
        : string.Format("dead_back".Translate(), told.Seconds);

    // What ends it at once is worth a word: he can do something about it.
    static string CauseOf(string? part) => part switch
    {
        "Head" => "dead_head",
        "Rear" => "dead_rear",
        "" => "dead_blast",
        _ => "dead_by",
    };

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
