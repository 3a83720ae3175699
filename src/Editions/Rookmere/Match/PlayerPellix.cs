namespace Fairground.Rookmere;

/// <summary>
/// A unit as one who takes part in the match: his name and colour, his place, what he has done, and what follows from his
/// death. Townspeople, the police and gangs have one too, but take no part.
/// </summary>
public sealed partial class PlayerPellix : BehaviourBase, IPlayer
{
    /// <summary>Above the ground, for what floats over heads.</summary>
    const float LabelHeight = 4;

    const long KillVibration = 700;

    /// <summary>Nobody chooses this word for a name: it begins those that the game gives.</summary>
    const string NoName = "Player";

    static readonly PerRun<int> deaths = new(() => 0);

    IUnitController? controller;
    Recruiter? recruiter;
    SceneObject? root;
    bool isConnected;

    /// <summary>His group has died.</summary>
    public Signal OnChange { get; } = new();

    public string Nick { get; set; } = "";

    public Color Color { get; private set; }

    public bool IsMine { get; private set; }

    public bool IsDead { get; private set; }

    public bool Inited { get; private set; }

    /// <summary>He came with more companions than usual.</summary>
    public bool BigStart { get; private set; }

    /// <summary>How many died before him.</summary>
    public int DeathNumber { get; private set; }

    public int Team => Controller?.Team ?? 0;

    /// <summary>Where his label floats.</summary>
    public Transform? Root => root.Alive()?.Transform;

    public ColliderInfo? ColliderInfo { get; private set; }

    public IUnitController? Controller => controller ??= Get<IUnitController>();

    public Recruiter? Recruiter => recruiter.Alive() ?? (recruiter = GetBelow<Recruiter>());

    /// <summary>Townspeople, police and gangs have other things to do.</summary>
    bool TakesPart => Team is not (TeamColors.Nobody or TeamColors.Police or TeamColors.Gang);

    public void SetSpeed(float speed)
    {
        Controller?.Speed = speed;
        foreach (var follower in controllers)
            follower.PController?.Speed = speed;
    }

    public void SetRadius(float radius) => Recruiter?.Radius = radius;

    protected override void OnStart()
    {
        ColliderInfo = Get<ColliderInfo>();
        (ColliderInfo?.Model ?? Object).Add(root = new SceneObject("UI_Point", new(0, LabelHeight, 0)));
        Color = GameManager?.GetColor(Team) ?? Color.White;
        IsMine = Controller?.IsMine == true;
        if (IsMine)
            Introduce();
        Listen(UnitComponent.OnDeath, OnUnitDeath);
        Listen(NPCComponent.OnDeath, OnPedestrianDeath);
        if (!TakesPart)
            return;
        isConnected = true;
        StaticType.UI.Reaction(Message.Connected, this);
        // Guards are known by name, but no place of the match is theirs: the winner would be second to them.
        if (Team != TeamColors.Guard)
            GameManager?.AddPlayer(Object);
        Inited = true;
    }

    protected override void OnDestroy()
    {
        Disconnect();
        GameManager?.RemovePlayer(Object);
        StopBonuses();
        root?.Destroy();
    }

    void Introduce()
    {
        var login = CommonRecords.Login.Data?.Value ?? NoName;
        Nick = login.Contains(NoName) ? "player_you".Translate() : login;
        BigStart = Records.PeoplesBonus.Data?.Value > 0;
    }

    void OnUnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? damageConfig)
    {
        // Whoever drowns or stays outside the ring is his own killer, and has beaten nobody.
        if (killer is not null && killer != dead && killer.Object == Object)
            CountKill();
        if (dead.Object != Object || IsDead)
            return;
        SetDead();
        if (IsMine)
            StaticType.UI.Reaction(Message.RequestPage, Page.Respawn, this, killer?.Get<PlayerPellix>(), damageConfig);
    }

    void OnPedestrianDeath(NPCComponent dead, UnitComponent? killer)
    {
        if (dead.Object == Object)
            SetDead();
    }

    void SetDead()
    {
        if (IsDead)
            return;
        IsDead = true;
        DeathNumber = ++deaths.Value;
        Object.Name += " (Dead)";
        SetNeutral();
        OnChange.Raise();
        Recruiter?.Object.Active = false;
        Disconnect();
    }

    void CountKill()
    {
        if (Recruiter is not { } tie)
            return;
        tie.Kills++;
        SetStat("kills", tie.Kills);
        if (!IsMine)
            return;
        StaticType.UI.Reaction(Message.Kills, tie.Kills);
        Get<ISoundSettings>()?.Play(EffectTarget.Kill);
        Records.Kills.Data?.Increment(1);
        Records.KillsSession.Data?.Set(tie.Kills);
        tie.Vibrate(KillVibration);
    }

    void Disconnect()
    {
        if (!isConnected)
            return;
        isConnected = false;
        StaticType.UI.Reaction(Message.Disconnected, Team, this);
    }
}
