/*
 * Checks what can be picked up or blown up in the town: weapons, bonuses and barrels. Each test
 * begins a duel of its own, acts on the scene's objects directly instead of through keys, lets
 * time pass where the effect needs it and then reads the objects' state. Nothing is shared between
 * tests, so each may leave its scene in any condition.
 */
using System.Numerics;

namespace Fairground.Tarnvey.Tests;

public sealed class SuppliesTests
{
    /// <summary>
    /// A weapon counts as lying when no weapon switcher is found above it, which leaves out those
    /// in somebody's hands or on his back. The scene is searched anew at every use, so the list
    /// follows each exchange.
    /// </summary>
    static List<PickUpWeapon> Lying => Scenes.All<PickUpWeapon>().FindAll(weapon => weapon.GetAbove<IWeaponSwitcher>() is null);

    [Fact]
    public void Who_takes_a_weapon_lays_his_own_down_and_can_have_it_back()
    {
        using var duel = new Duel();
        var hands = Duel.Me.Get<WeaponSwitcher>()!;
        // He has one for each hand, so to speak: a rifle for a rifle.
        var other = Lying[0].Object;
        // Of the weapons he carries, the last one of the same item type is the one that has to
        // make room. It is noted before the exchange, since afterwards it is no longer among them.
        var own = hands.Weapons.Last(weapon => weapon.Get<InventoryItem>()!.ItemType == other.Get<InventoryItem>()!.ItemType);
        Use(other);
        Assert.Null(own.Parent);
        Assert.True(own.Transform.Position.Y < 0.5f);
        Use(own);
        // A weapon that is taken up goes to the end of the list.
        Assert.Same(own, hands.Weapons[^1]);
        // And so does his list.
        var rows = Scenes.First<PanelWeapons>()!.Root!.Object.GetAllBelow<ItemWeaponBattle>(alsoInactive: true);
        Assert.Equal(
            hands.Weapons.Select(static weapon => weapon.Get<WeaponBehavior>()!.WeaponData!.Name.Translate()).Order(),
            rows.Select(static row => row.Title!.Text).Order());
        // With the match all that lies about is gone.
        StaticType.UI.Reaction(Message.ApplyWindowApply, true, Page.Base);
        duel.Game.Seconds(1);
        Assert.Empty(Lying);

        void Use(SceneObject weapon)
        {
            weapon.Get<InteractiveBehavior>()!.Use(1);
            duel.Game.Seconds(1);
        }
    }

    [Fact]
    public void What_lies_in_the_town_helps_whoever_walks_over_it()
    {
        using var duel = new Duel();
        Assert.Equal(2, Scenes.All<PickUpBonus>().Count);
        var life = Duel.Me.Get<HitPointsSystem>()!.HitPoints;
        life.Current = 20;
        Assert.True(Takes("Dressing"));
        // A dressing gives 50: 20 and 50 make 70.
        Assert.Equal(70, life.Current);
        var reserve = Duel.Me.Get<IWeaponSwitcher>()!.CurrentWeapon!.SettingsContainer!.GetSetting(SettingName.Ammunition);
        reserve.Current = 4;
        Assert.True(Takes("Cartridges"));
        // Cartridges add half of the maximum to the 4 that were left, so the reserve must not
        // simply be filled up.
        Assert.Equal(4 + reserve.Max / 2, reserve.Current);
        // Below zero he is past help. The dressing must stay where it is, and so Takes answers
        // false.
        life.Current = -1;
        Assert.False(Takes("Dressing"));

        bool Takes(string name)
        {
            var loader = Scenes.First<BonusesLoader>()!;
            // The bonus is made at the first waypoint and gets two frames before he is set upon
            // it. He is then moved three units aside, so that he isn't standing there already when
            // the next one appears at the same point.
            var thing = loader.InstantiateModel(Resources.Load<SceneObject>($"Bonuses/{name}")!, Scenes.First<Waypoint>()!.Transform);
            loader.PrepareModelToSpawn(thing);
            duel.Game.Frames(2);
            Duel.Me.Transform.Position = thing.Transform.Position;
            duel.Game.Frames(4);
            Duel.Me.Transform.Position += 3 * Vector3.UnitX;
            duel.Game.Frames(2);
            // Whatever was taken has been switched off.
            return !thing.Active;
        }
    }

    [Fact]
    public void Barrels_go_off_where_the_match_wants_it()
    {
        using var duel = new Duel();
        var (first, second) = (Scenes.All<CrashableObject>()[0], Scenes.All<CrashableObject>()[5]);
        Assert.True(BehaviourBase.CrashableContainer!.DestroyRequest(first.Id));
        var panes = StaticType.FracturedContainer.Instance<FracturedContainer>()!;
        Assert.True(panes.ExplosionRequest(second.Id, second.Transform.Position, 10, 1));
        // Inactive barrels are searched too, so a broken one is found even if it has been switched
        // off. The list must hold these two alone: no third barrel may have gone off with them.
        Assert.Equal([first, second], Scenes.All<CrashableObject>(alsoInactive: true).Where(barrel => barrel.IsBroken));
    }

    [Fact]
    public void One_bullet_of_any_rifle_is_enough_for_a_barrel_and_the_one_beside_it()
    {
        using var duel = new Duel();
        var barrels = Scenes.All<CrashableObject>();
        // Pairs each barrel with each other one and takes the first two that stand less than 1.5
        // apart. First throws if the town has no such pair.
        var (hit, beside) = barrels.SelectMany(_ => barrels, static (one, other) => (one, other)).First(static pair =>
            pair.one != pair.other && Vector3.Distance(pair.one.Transform.Position, pair.other.Transform.Position) < 1.5f);
        // The lowest damage that the weakest rifle can do. If that is enough, every other rifle's
        // bullet is too.
        hit.GetDamage(1, Rifles.All.Min(static rifle => rifle.Damage.From), hit.Transform.Position);
        duel.Game.Frames(5);
        Assert.Equal((true, true), (hit.IsBroken, beside.IsBroken));
    }
}
