using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// Gangs stand in their yards and let nobody near. Who comes too close to one of them or hurts him has all of them after him,
/// until he is dead or gone.
/// </summary>
public sealed class GangsSystem : SceneSystem
{
    /// <summary>The square of how near one may come.</summary>
    const float Temper = 10;

    /// <summary>Their posts lie within this much of the middle of the yard.</summary>
    const float Yard = 10;

    const float CoolingTime = 1;

    /// <summary>So many seconds after the last hit they let go whoever is outside their yard.</summary>
    const float Anger = 10;

    const int Cartridges = 1000;

    bool gameActive;

    public GameConfig? GameConfig { get; set; }

    protected override void Join()
    {
        Hear(GameComponent.OnGameStart, () => gameActive = TutorialSystem.IsComplete());
        Hear(GameComponent.OnGameEnd, OnGameFinish);
        Hear(GameComponent.OnGameMenu, OnGameFinish);
        Hear(UnitComponent.OnDamage, OnUnitDamage);
        Hear(UnitComponent.OnDeath, OnUnitDeath);
        Hear(GangComponent.PlayerEnterZone, PlayerEnterZone);
        GangComponent.OnAddEvent += GangAdd;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        GangComponent.OnAddEvent -= GangAdd;
    }

    protected override void OnUpdate()
    {
        if (!gameActive || GameComponent.CurrentUnit is not { Lives: > 0 } player)
            return;
        foreach (var gang in GangComponent.Items)
        {
            if (!gang.IsAgressive && IsTooNear(gang, player))
                AttackPlayer(gang);
            else if (gang is { State: GangState.Attack, IsPlayerInside: false } && Time.Now > gang.AngryUntil)
                Run(ReleasePlayer(gang));
        }
    }

    public static void AttackPlayer(GangComponent gang)
    {
        (gang.IsAgressive, gang.State, gang.AngryUntil) = (true, GangState.Attack, Time.Now + Anger);
        foreach (var member in gang.Members)
        {
            if (member.IsAlive() && gang.Weapons.RandomElement() is { } weapon)
                WeaponComponent.OnPick.Raise(member, weapon, Cartridges);
        }
    }

    static bool IsTooNear(GangComponent gang, UnitComponent player)
    {
        foreach (var member in gang.Members)
        {
            if (member is { IsRunning: true, Lives: > 0 }
                && Vector3.DistanceSquared(member.Transform.Position, player.Transform.Position) < Temper)
                return true;
        }
        return false;
    }

    void OnGameFinish() => gameActive = false;

    void GangAdd(GangComponent gang)
    {
        gang.State = GangState.Watch;
        Run(Settle(gang));
    }

    /// <summary>Once the whole map stands. Whoever builds the units answers at once, and adds the new member.</summary>
    static IEnumerator<Wait> Settle(GangComponent gang)
    {
        yield return Wait.Frame;
        for (var i = 0; i < gang.MembersCount && gang.IsAlive(); i++)
        {
            var place = gang.Transform.Position + Yard * new Vector3(Chance.Range(-1f, 1f), 0, Chance.Range(-1f, 1f));
            if (Navigation?.GetPoint(place, out var free) == true)
                place = free;
            StaticType.UI.Reaction(Message.SpawnGangMember, gang.SkinNPC?.Skin ?? 0, place, gang);
            if (gang.Members.Count <= i)
                yield break;
            var post = new SceneObject("Post");
            gang.Object.Add(post);
            post.Transform.Position = place;
            gang.Posts[gang.Members[i]] = post.Transform;
        }
    }

    static void OnUnitDamage(UnitComponent receiver, UnitComponent? dealer, float amount, DamageConfig? kind)
    {
        if (receiver.Gang is { } gang && dealer is { IsAi: false })
            AttackPlayer(gang);
    }

    void OnUnitDeath(UnitComponent dead, UnitComponent? killer, DamageConfig? kind)
    {
        if (dead.IsAi)
            return;
        foreach (var gang in GangComponent.Items)
        {
            gang.IsPlayerInside = false;
            Run(ReleasePlayer(gang));
        }
    }

    void PlayerEnterZone(GangComponent gang, bool entered)
    {
        if (!entered)
            Run(ReleasePlayer(gang));
    }

    /// <summary>They go back to their posts, and put their guns away.</summary>
    IEnumerator<Wait> ReleasePlayer(GangComponent gang)
    {
        gang.State = GangState.Release;
        yield return Wait.Seconds(CoolingTime);
        (gang.IsAgressive, gang.State) = (false, GangState.Watch);
        foreach (var member in gang.Members)
        {
            if (!member.IsAlive() || member.Ai is not { } brain)
                continue;
            if (GameConfig is { } config)
                WeaponComponent.OnPick.Raise(member, config.Hands, Cartridges);
            brain.Stop();
            (brain.BotType, brain.UnitTarget, brain.TargetTransform, member.DoFollow) = (BotType.PassiveWatching, null, null, false);
        }
    }
}
