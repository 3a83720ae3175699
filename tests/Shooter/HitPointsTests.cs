/*
 * Checks what a hit costs, who may hurt whom, how a unit dies and returns, and what the player is
 * shown. Units come from the yard's Stand; Hit goes the way of a shot, from the collider through
 * CollidersContainer to the unit, while other tests call Damage or a certain processor directly.
 * Referee records the requests made to a master, and Victim notes that it was killed.
 */
namespace Fairground.Shooter.Tests;

public sealed class HitPointsTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    [Theory]
    [InlineData("Head", 10)]
    [InlineData("Rear", 2)]
    [InlineData("Left", 1.5f)]
    [InlineData("Foot", 0.5f)]
    [InlineData("Front", 1)]
    [InlineData("head", 1)]
    public void What_a_hit_costs_depends_on_where_it_was(string part, float multiplier)
    {
        var unit = yard.Stand("unit", default);
        unit.Object.Add(new SceneObject(part) { new BoxCollider() });
        // The part is added after Stand has built the unit, so Init has to run for its collider to
        // be known.
        unit.Init();
        yard.Game.Frames(1);
        Hit(unit, part, damage: 7);
        // A Head hit of 7 costs 70 and leaves 30, a Foot hit costs 3.5. The name is matched with
        // its case: "head" counts as an ordinary part.
        Assert.Equal(100 - 7 * multiplier, unit.HitPoints.Current);
    }

    static void Hit(HitPointsSystem unit, string part, float damage)
    {
        // Stand already gives a unit parts such as Front and Head. Last picks the one a test has
        // added when two share a name.
        var collider = unit.Object.Children.ToArray().Last(child => child.Name == part).Get<Collider>()!;
        // The damage may lie anywhere up to 0.9 above the given number, but the tests expect exact
        // results, so the fraction must not count.
        var settings = new Settings { [SettingName.Damage] = new(damage, damage, damage + 0.9f) };
        BehaviourBase.CollidersContainer!.GetCollider(collider)!.Process(3, collider, settings, default, 0);
    }

    [Fact]
    public void Who_has_died_can_be_shot_no_more_and_comes_back_whole()
    {
        var place = yard.Game.Add(new SceneObject("place", new(30, 0, 0)) { new Spawn { Team = 1 } });
        var unit = yard.Stand("unit", default);
        var ear = new Ear(Message.Destroy, Message.Respawn);
        yard.Game.Frames(1);
        ((ISender)unit).AddSubscriber(ear);
        // 11 on the Head costs 110 and kills at once. The second hit must not cause another
        // Destroy, and the parts move to the ParallelWorld layer while the unit is dead.
        Hit(unit, "Head", damage: 11);
        Hit(unit, "Front", damage: 11);
        Assert.Equal(["Destroy 1 -1 3 True HPSystem"], ear.Heard);
        Assert.Equal(Layers.ParallelWorld.Number, unit.Object.ChildAt(0).Layer);

        // The return falls between 6.8 and 7.2 seconds after death. It brings full points, the
        // position of the Spawn and the former layer, with Respawn as the last message.
        yard.Game.Seconds(6.8);
        Assert.True(unit.HitPoints.Minimum);
        yard.Game.Seconds(0.4);
        Assert.Equal((100, place.Transform.Position), (unit.HitPoints.Current, unit.Transform.Position));
        Assert.Equal(UnitLayers.RemotePlayer.Number, unit.Object.ChildAt(0).Layer);
        Assert.Equal("Respawn", ear.Heard[^1]);
    }

    [Fact]
    public void Only_the_players_own_wounds_are_shown_to_him()
    {
        var ear = new Ear(Message.ParameterChanged, Message.Result);
        var (own, other) = (yard.Stand("own", default, isMine: true), yard.Stand("other", new(5, 0, 0)));
        yard.Game.Frames(1);
        StaticType.UI.AddSubscriber(ear);
        // The other unit loses all its points without a word to the UI. For the player's own, 100
        // - 40 - 70 is reported as -10, not cut off at 0.
        other.Damage(1, ColliderType.Body, 100);
        own.Damage(1, ColliderType.Body, 40);
        own.Damage(1, ColliderType.Body, 70);
        Assert.Equal(["ParameterChanged HP 60 100", "ParameterChanged HP -10 100", "Result PlayerDead True"], ear.Heard);
    }

    [Fact]
    public void The_own_side_cannot_hurt_a_unit_that_minds_sides()
    {
        var unit = yard.Stand("unit", default, team: 2);
        yard.Game.Frames(1);
        var (front, hit) = (unit.Object.ChildAt(0).Get<Collider>(), new Settings { [SettingName.Damage] = new(30) });
        // The lower bound is raised to the value itself, so that the damage is 30 whatever is
        // drawn from the range.
        hit[SettingName.Damage].Min = 30;
        var local = HPSystemProcessor.For<LocalHPSystemProcessor>(unit);
        local.Process(1, front, hit, team: 2);
        Assert.Equal(100, unit.HitPoints.Current);
        // With 12 points left, 30 damage from another team gives 0 and not -18.
        unit.HitPoints.Current = 12;
        local.Process(1, front, hit, team: 1);
        Assert.Equal(0, unit.HitPoints.Current);
    }

    [Fact]
    public void Who_is_back_can_be_hurt_again_by_rules_of_his_own()
    {
        var unit = yard.Stand("unit", default, team: 2);
        yard.Game.Frames(1);
        unit.Processor = new MyHPSystemProcessor();
        var (front, hit) = (unit.Object.ChildAt(0).Get<Collider>()!, new Settings { [SettingName.Damage] = new(60) });
        // Two hits of 60 are more than 100 and kill. After Respawn a single one leaves 40, so
        // death no longer blocks damage and the points were full again.
        Hurt();
        Hurt();
        Assert.True(unit.HitPoints.Minimum);
        unit.Respawn(unit.Transform);
        Hurt();
        Assert.Equal(40, unit.HitPoints.Current);

        void Hurt() => unit.Process(1, front, hit, default, team: 1);
    }

    /// <summary>Notes what it is asked to decide. The player has number 1.</summary>
    internal sealed class Referee : StaticBehaviour, IMaster
    {
        public INetPlayer? Player;

        public readonly List<(int Performer, float Damage, ColliderType Zone)> Asked = [];

        public override StaticType StaticType => StaticType.Master;

        public CustomizeType[] SyncItems => [];

        public Clamper Timer { get; set; } = new(0);

        public bool TeamDamage { get; set; }

        public bool Respawn { get; set; } = true;

        public int Team { get; set; }

        /// <summary>
        /// Only number 1 leads to a player; other numbers give null.
        /// </summary>
        public INetPlayer? GetPlayerByOwnerID(int ownerId) => ownerId == 1 ? Player : null;

        public void AddHPSystem(IHitPointsSystem system) { }

        public void RemoveHPSystem(IHitPointsSystem system) { }

        public void TransmitKill(Transform killed) { }

        /// <summary>
        /// Only writes the request down and takes no points, which is why the unit in the test
        /// below still has 100.
        /// </summary>
        public void Damage(int performerId, int targetId, float damage, ColliderType colliderType) =>
            Asked.Add((performerId, damage, colliderType));
    }

    [Theory]
    [InlineData(2, false, true)]
    [InlineData(0, false, false)]
    [InlineData(0, true, true)]
    public void Of_a_unit_that_is_played_elsewhere_the_master_decides(int team, bool teamDamage, bool isAsked)
    {
        var (player, unit) = (yard.Stand("player", new(9, 0, 0), team: 0, isMine: true), yard.Stand("unit", default, team));
        var referee = new Referee { Player = player.Player, TeamDamage = teamDamage };
        yard.Game.Add(new SceneObject("master") { referee });
        yard.Game.Frames(1);
        // The second child is the Head, so 7 becomes 70 before the master is asked. Units of the
        // same team are passed over unless TeamDamage is on.
        var (head, hit) = (unit.Object.ChildAt(1).Get<Collider>(), new Settings { [SettingName.Damage] = new(7, 7, 7) });
        HPSystemProcessor.For<RemoteHPSystemProcessor>(unit).Process(1, head, hit, team: 0);
        Assert.Equal(isAsked ? [(1, 70, ColliderType.Head)] : [], referee.Asked);
        Assert.Equal(100, unit.HitPoints.Current);
    }

    /// <summary>Kills from five metres a second on.</summary>
    [Theory]
    [InlineData(5, false, false)]
    [InlineData(6, false, true)]
    [InlineData(6, true, true)]
    public void A_boulder_kills_whom_it_runs_into_if_it_is_fast_enough(float speed, bool isTrigger, bool kills)
    {
        // Without gravity the boulder flies level. Even at 5 it covers the 3 metres to the victim
        // within the second, so that case fails to kill because of its speed and not for want of
        // contact: exactly 5 is not enough, 6 is, for solid bodies and triggers alike.
        var body = new Body { UsesGravity = false };
        yard.Game.Add(new SceneObject("boulder")
        {
            body, new SphereCollider { IsTrigger = isTrigger }, new DamageableObject { DamageType = InteractDamageType.DynamicCollision },
            new SettingsContainer { Settings = new() { [SettingName.Speed] = new(5) } },
        });
        var victim = new Victim();
        // The collider sits on a child while Victim is on the parent, so the kill has to find its
        // way up from the part that was struck.
        yard.Game.Add(new SceneObject("victim", new(0, 0, 3)) { victim, new SceneObject("Front") { new BoxCollider() } });
        yard.Game.Frames(1);
        body.Velocity = new(0, 0, speed);
        yard.Game.Seconds(1);
        Assert.Equal(kills, victim.IsDead);
    }

    internal sealed class Victim : Component, IPlayerData
    {
        public bool IsDead { get; private set; }

        public int ID => 1;

        public IWeaponBehaviour? Weapon { get; set; }

        public IDamageHandler? DamageHandler => null;

        /// <summary>
        /// Being killed leaves no other trace than this flag, which the test reads.
        /// </summary>
        public void Suicide() => IsDead = true;
    }
}
