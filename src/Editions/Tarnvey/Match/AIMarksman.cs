using System.Numerics;
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Tarnvey;

/// <summary>
/// A marksman's habits. He kneels behind a post, rises and looks; whom he sees, he aims at, shoots, and kneels again. After a
/// while he runs to another post, and sooner if there is nobody to see from this one.
/// </summary>
public sealed partial class AIMarksman : AI, ISubscriber
{
    enum Deed
    {
        Go,
        Hide,
        Look,
        Aim,
    }

    const float StopDistance = 0.3f;

    /// <summary>In degrees a second.</summary>
    const float TurnSpeed = 260;

    Presence me = null!;
    Skill skill = null!;
    Waypoint? post;
    Deed deed;
    double until, lonelySince;
    int risings;
    float yaw, wantedYaw;
    bool isWalking;
    double stuckSince;
    Vector3 lastPlace;

    /// <summary>He has somebody in his glass, which flashes in the sun.</summary>
    public bool IsAiming => deed == Deed.Aim && !me.IsDead;

    public override int Team => me.Team;

    static GamePhase Phase => StaticType.Master.Instance<LocalMaster>()?.Phase ?? GamePhase.Game;

    static LocalConnector? Room => StaticType.Connector.Instance<LocalConnector>();

    static IReadOnlyList<LocalSync> Marksmen => Room?.Seats ?? [];

    /// <summary>True when he has done with the post.</summary>
    public override bool MoveToPoint(Vector3 point, float stopDistance)
    {
        // Nobody runs through the player's first picture: they wait until all are there.
        if (me.IsDead || Phase is GamePhase.Result or GamePhase.WaitingForPlayers)
        {
            Walk(false);
            return false;
        }
        switch (deed)
        {
            case Deed.Go: return !GoTo(point, stopDistance);
            case Deed.Hide: return !Hide();
            case Deed.Look: LookAround(); break;
            case Deed.Aim: TakeAim(); break;
        }
        return false;
    }

    public override void EndAction(AIActionBase action)
    {
        base.EndAction(action);
        ChoosePost();
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        const float chanceToDuck = 0.7f;
        if (message == Message.Respawn)
        {
            Begin();
        }
        else if (message == Message.Hit)
        {
            me.Attacker = parameters.Get<Transform>()?.Object.Get<Presence>() ?? me.Attacker;
            if (Chance.Value < chanceToDuck)
                Duck();
        }
    }

    /// <summary>That was close.</summary>
    public void Duck()
    {
        if (deed is Deed.Look or Deed.Aim)
            Do(Deed.Hide, Chance.Range(1.5f, 3f));
    }

    protected override void OnStart()
    {
        base.OnStart();
        me = Get<Presence>()!;
        skill = Skill.Of(Get<LocalSync>()?.ViewID ?? 0);
        if (Get<HitPointsSystem>() is { } life)
            life.Subscribers.Add(this, life);
        Begin();
    }

    protected override void OnUpdate()
    {
        if (me.IsDead)
            return;
        var turn = (wantedYaw - yaw + 540) % 360 - 180;
        yaw += Math.Clamp(turn, -TurnSpeed * Time.Delta, TurnSpeed * Time.Delta);
        var ahead = Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(0, yaw, 0));
        Subscribers.Tell(Message.Aiming, [me.Eyes + ahead, new Ray(me.Eyes, ahead)]);
    }

    /// <summary>Whatever he had in mind is over.</summary>
    void Begin()
    {
        ClearActions();
        // Death has let go of the buttons.
        isWalking = false;
        target = null;
        yaw = wantedYaw = Transform.EulerAngles.Y;
        ChoosePost();
    }

    // From post to post.

    void ChoosePost()
    {
        // The level has a way for each side, which leads over all its posts.
        var posts = StaticType.Ways.Instance<IWays>()?.GetByIndex(Team)?.Waypoints ?? [];
        var free = posts.Where(place => place != post && !IsTaken(place)).ToList();
        post = free.RandomElement() ?? posts.RandomElement();
        risings = Chance.Range(3, 6);
        Do(Deed.Go, 0);
        AddAction(AIStatus.Calmness, new MovementAction(post?.Position ?? Transform.Position, StopDistance, this));
    }

    bool IsTaken(Waypoint place)
    {
        const float room = 3;
        foreach (var other in Marksmen)
        {
            if (other.Object != Object
                && (other.Get<AIMarksman>()?.post == place || Vector3.Distance(other.Transform.Position, place.Position) < room))
                return true;
        }
        return false;
    }

    /// <summary>False when he can't get there.</summary>
    bool GoTo(Vector3 point, float stopDistance)
    {
        var left = point - Transform.Position;
        if (MathF.Abs(left.Y) < 1 && (left with { Y = 0 }).Length() < stopDistance)
        {
            Walk(false);
            lonelySince = Time.Now;
            Do(Deed.Hide, Chance.Range(0.6f, 1.6f));
            return true;
        }
        Kneel(false);
        if (Navigation?.GetWayNonAlloc(Transform.Position, point, this, Way) > 1)
            left = Way[1] - Transform.Position;
        Face(left);
        Walk(true);
        return !IsStuck();
    }

    // Behind the post.

    /// <summary>False when it is time for another post.</summary>
    bool Hide()
    {
        const float patience = 9;
        Kneel(true);
        wantedYaw = post?.Transform.EulerAngles.Y ?? wantedYaw;
        // He can't see through the curtain.
        if (Phase != GamePhase.Game)
            lonelySince = Time.Now;
        if (Time.Now < until || Phase != GamePhase.Game)
            return true;
        if (--risings < 0 || Time.Now - lonelySince > patience)
            return false;
        Do(Deed.Look, Chance.Range(1.8f, 3.3f));
        return true;
    }

    void Do(Deed next, float seconds)
    {
        (deed, until, sawSince) = (next, Time.Now + seconds, Time.Now);
        if (next == Deed.Go)
            (stuckSince, lastPlace) = (Time.Now, Transform.Position);
        if (next == Deed.Aim)
            lonelySince = Time.Now;
    }

    bool IsStuck()
    {
        const float patience = 0.8f, step = 0.5f;
        if (Vector3.Distance(Transform.Position, lastPlace) > step)
            (stuckSince, lastPlace) = (Time.Now, Transform.Position);
        return Time.Now - stuckSince > patience;
    }

    // He presses buttons as a player does.

    void Walk(bool value)
    {
        if (value == isWalking)
            return;
        isWalking = value;
        Subscribers.Tell(Message.Axis, [Axis.Vertical, value ? 1f : 0f]);
    }

    void Kneel(bool value)
    {
        if (value != me.IsLow)
            Subscribers.Tell(Message.Button, [ButtonKey.Sit, ButtonMode.Down]);
    }

    void Face(Vector3 way) => wantedYaw = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));
}
