namespace Fairground.Shooter;

/// <summary>Everybody can hurt everybody. Whether the unit still lives is its own business.</summary>
public sealed class SimpleHPSystemProcessor : HPSystemProcessor
{
    public override void Process(int performerId, Collider? collider, Settings parameters, int team)
    {
        var (zone, multiplier) = Feel(collider);
        Unit.Damage(performerId, zone, Draw(parameters) * multiplier);
    }
}

/// <summary>For a unit that this machine plays: its own side can't hurt it. No game uses it yet.</summary>
public sealed class LocalHPSystemProcessor : HPSystemProcessor
{
    public override void Process(int performerId, Collider? collider, Settings parameters, int team)
    {
        if (IsDestroyed || team == Unit.Team)
            return;
        var (zone, multiplier) = Feel(collider);
        var dealt = MathF.Min(Draw(parameters) * multiplier, HitPoints.Current);
        Unit.Subscribers.Tell(Message.Hit, [HitType.None, dealt]);
        StaticType.UI.Reaction(Message.Hit, dealt, Unit.Transform.Position, Unit.Transform, zone);
        Take(performerId, dealt);
    }
}

/// <summary>For the player's own unit: luck and the place of a hit don't count. No game uses it yet.</summary>
public sealed class MyHPSystemProcessor : HPSystemProcessor
{
    public override void Process(int performerId, Collider? collider, Settings parameters, int team)
    {
        if (IsDestroyed || team == Unit.Team)
            return;
        var dealt = MathF.Truncate(parameters.ValueOf(SettingName.Damage));
        Unit.Subscribers.Tell(Message.Hit, [HitType.None, dealt]);
        Take(performerId, dealt);
    }
}

/// <summary>For a unit of another machine: that one, and the master of the match, decide what comes of it. No game uses it yet.</summary>
public sealed class RemoteHPSystemProcessor : HPSystemProcessor
{
    public override void Process(int performerId, Collider? collider, Settings parameters, int team)
    {
        Log.Told(
            $"{Unit.Name} process: collider: {collider.GetName()}; parameters: {parameters}; performer: {performerId}; team: {team}", Unit);
        var (zone, multiplier) = Feel(collider);
        var dealt = MathF.Min(parameters[SettingName.Damage].RandomValue() * multiplier, HitPoints.Current);
        if (StaticType.Master.Instance<IMaster>() is not { } master)
            return;
        if (master.GetPlayerByOwnerID(performerId) is not { } performer)
        {
            Log.Error($"{Unit.Name} nwPlayer is null! PeformerId: {performerId}", Unit);
            return;
        }
        if (dealt > 0 && performer.IsMine)
            Count(dealt);
        if (!master.TeamDamage && performer.TeamID == Unit.Team)
        {
            Log.Told($"{Unit.Name} nwPlayer.TeamID == hpSystem.Team! Team: {Unit.Team}", Unit);
            return;
        }
        Unit.Subscribers.Tell(Message.Hit, [HitPoints.Clone(), performer.Transform]);
        if (performer.IsMine)
            master.Damage(performerId, Unit.ViewID, dealt, zone);
    }

    static void Count(float dealt)
    {
        StaticType.Statistics.Reaction(Message.StatisticUpdate, StatisticParameter.Damage, dealt, true);
        StaticType.Statistics.Reaction(Message.StatisticUpdate, StatisticParameter.Hits, 1f, true);
        StaticType.UI.Reaction(Message.BattleAchieveRequest, "iHit", (int)dealt);
    }
}
