/*
 * Tests weapons from picking up to firing, reloading, switching and laying down, and how their
 * settings are loaded. The constructor puts one unit with a brain at the origin of a Yard, looking
 * along +Z. Most tests make a weapon with Yard.Weapon, hand it over with Take, pull the trigger
 * with Yard.Fire and then compare hit points or the number left in SettingName.Cage. Unless a test
 * says otherwise, a hit does 10 damage, a unit has 100 hit points and a magazine holds 7.
 */
namespace Fairground.Shooter.Tests;

public sealed class WeaponTests : IDisposable
{
    readonly Yard yard = new();
    readonly HitPointsSystem shooter;
    readonly AI brain;
    readonly WeaponSwitcher hands;

    public WeaponTests()
    {
        shooter = yard.Stand("shooter", default);
        brain = yard.Think(shooter);
        hands = shooter.Get<WeaponSwitcher>()!;
        yard.Game.Frames(1);
    }

    public void Dispose() => yard.Dispose();

    /// <summary>
    /// Waits two seconds so that the weapon is ready to fire. The settings returned are the live
    /// ones: tests read the counters from them and also write to them.
    /// </summary>
    Settings Take(SceneObject weapon)
    {
        Assert.True(hands.GetWeapon(weapon, dropCurrent: false));
        yard.Game.Seconds(2);
        return weapon.Get<SettingsContainer>()!.Settings;
    }

    [Fact]
    public void A_held_trigger_fires_at_the_weapons_rate_and_the_first_in_line_is_hit()
    {
        var (enemy, behind) = (yard.Stand("enemy", new(0, 0, 20), team: 2), yard.Stand("behind", new(0, 0, 30), team: 2));
        // At 120 a minute a shot falls every 0.5 seconds, so 1.3 seconds hold three, at about 0,
        // 0.5 and 1.0: 100 - 3 * 10 = 70. The unit behind is covered by the one in front.
        Take(yard.Weapon("rifle", numbers: (SettingName.RPM, 120)));
        yard.Fire(brain, seconds: 1.3);
        Assert.Equal((70, 100, 100), (enemy.HitPoints.Current, behind.HitPoints.Current, shooter.HitPoints.Current));
    }

    [Fact]
    public void Whoever_has_fallen_fires_no_more()
    {
        var enemy = yard.Stand("enemy", new(0, 0, 20), team: 2);
        Take(yard.Weapon("rifle"));
        // 100 damage brings the shooter to exactly 0, which is enough to stop the trigger.
        shooter.Damage(2, ColliderType.Body, 100);
        yard.Fire(brain, seconds: 1);
        Assert.Equal((0, 100), (shooter.HitPoints.Current, enemy.HitPoints.Current));
    }

    [Fact]
    public void A_magazine_is_filled_from_what_is_left_and_waits_when_that_is_nothing()
    {
        // 6000 a minute is faster than the frames, so the three rounds are gone within 0.2
        // seconds.
        var numbers = Take(yard.Weapon("rifle", numbers: [(SettingName.RPM, 6000), (SettingName.Cage, 3), (SettingName.Ammunition, 4)]));
        yard.Fire(brain, seconds: 0.2);
        Assert.Equal((0, 4), (numbers.ValueOf(SettingName.Cage), numbers.ValueOf(SettingName.Ammunition)));
        yard.Game.Seconds(1);
        // The magazine loads by itself: 3 of the 4 rounds go in and 1 is left.
        Assert.Equal((3, 1), (numbers.ValueOf(SettingName.Cage), numbers.ValueOf(SettingName.Ammunition)));
        // Long enough to fire the three, load the last one and fire that too.
        yard.Fire(brain, seconds: 1.3);
        yard.Game.Seconds(0.2);
        Assert.Equal((0, 0), (numbers.ValueOf(SettingName.Cage), numbers.ValueOf(SettingName.Ammunition)));
        yard.Game.Seconds(5);
        // Five seconds with nothing to load must not end the wait: new rounds go in without a
        // button being pressed.
        numbers[SettingName.Ammunition].Current = 2;
        yard.Game.Seconds(1.1);
        Assert.Equal((2, 0), (numbers.ValueOf(SettingName.Cage), numbers.ValueOf(SettingName.Ammunition)));
    }

    [Fact]
    public void Who_has_nothing_left_to_load_can_fire_what_is_loaded()
    {
        var numbers = Take(yard.Weapon("rifle"));
        numbers[SettingName.Ammunition].Current = 0;
        // A reload with nothing to load must not block the trigger. One shot then takes the
        // magazine from 7 to 6.
        brain.Subscribers.Tell(Message.Button, [ButtonKey.Reload, ButtonMode.Down]);
        yard.Game.Seconds(2);
        yard.Fire(brain);
        Assert.Equal(6, numbers.ValueOf(SettingName.Cage));
    }

    [Fact]
    public void The_player_hits_what_he_looks_at_and_a_bot_what_is_before_it()
    {
        // The camera looks along +X while the bot at the same spot looks along +Z, so the two aims
        // have different targets.
        var eye = new SceneObject("eye", default, yaw: 90) { new Camera() };
        eye.Add(new CameraBehaviour { Rig = eye.Transform, Camera = eye.Get<Camera>()! });
        yard.Game.Add(eye);
        var player = yard.Stand("player", new(0, 0, -20), team: 0, isMine: true);
        var (seen, ahead) = (yard.Stand("seen", new(20, 0, 0), team: 2), yard.Stand("ahead", new(0, 0, 20), team: 2));
        yard.Game.Frames(1);
        player.Get<WeaponSwitcher>()!.GetWeapon(yard.Weapon("one"), dropCurrent: false);
        // The two seconds that Take waits also make the player's weapon ready.
        Take(yard.Weapon("other"));
        // The player's trigger comes from the input controller, the bot's from its brain.
        yard.Fire((ISender)BehaviourBase.InputController!);
        Assert.Equal((90, 100), (seen.HitPoints.Current, ahead.HitPoints.Current));
        yard.Fire(brain);
        Assert.Equal((90, 90), (seen.HitPoints.Current, ahead.HitPoints.Current));
    }

    [Fact]
    public void A_blade_meets_every_part_within_reach_but_nobody_cuts_himself()
    {
        var enemy = yard.Stand("enemy", new(0, 0, 1.5f), team: 2);
        Take(yard.Weapon("blade", WeaponType.Melee, (SettingName.Scope, 2)));
        yard.Fire(brain);
        // Both colliders of the enemy are met by one blow, one for 10 and the other for ten times
        // that. Hit points aren't held at zero: 100 - 10 - 100 = -10.
        Assert.Equal((100 - 10 - 10 * 10, 100), (enemy.HitPoints.Current, shooter.HitPoints.Current));
    }

    [Fact]
    public void A_turret_that_can_stand_nowhere_stays_in_the_hand()
    {
        // The yard has no ground to put a turret on, so a second of trying uses up nothing.
        var numbers = Take(yard.Weapon("turret", WeaponType.Spawner));
        yard.Fire(brain, seconds: 1);
        Assert.Equal(7, numbers.ValueOf(SettingName.Cage));
    }

    [Fact]
    public void What_one_has_left_is_left_when_the_weapon_comes_back_into_the_hand()
    {
        var (rifle, pistol) = (yard.Weapon("rifle"), yard.Weapon("pistol"));
        var numbers = Take(rifle);
        yard.Fire(brain);
        Take(pistol);
        Assert.False(rifle.IsActive);
        // A step of 0.04 is too small to switch; -0.2 below goes back to the rifle.
        hands.ChangeWeapon(0.04f);
        Assert.Same(pistol.Get<WeaponBehavior>(), hands.CurrentWeapon);
        hands.ChangeWeapon(-0.2f);
        Assert.Same(rifle.Get<WeaponBehavior>(), hands.CurrentWeapon);
        Assert.Equal(6, numbers.ValueOf(SettingName.Cage));
    }

    [Fact]
    public void Who_takes_more_than_he_can_carry_lays_down_what_he_had()
    {
        // The inventory sets the limit: at a weight of 10 each, two weapons fit and a third
        // doesn't.
        shooter.Object.Add<Inventory>();
        yard.Game.Frames(1);
        var (first, second, third) = (yard.Weapon("first"), yard.Weapon("second"), yard.Weapon("third"));
        Take(first);
        var numbers = Take(second);
        Assert.False(hands.GetWeapon(third, dropCurrent: false));
        // A carried weapon can't be picked up; once it is laid down it can be again.
        Assert.False(second.Get<InteractiveBehavior>()!.Interactable);
        Assert.True(hands.GetWeapon(third, dropCurrent: true));
        Assert.Equal([first, third], hands.Weapons);
        Assert.True(second.Get<InteractiveBehavior>()!.Interactable);
        yard.Game.Seconds(1);
        yard.Fire(brain);
        // These are the numbers of the second weapon, still at 7 because the shot came from the
        // third.
        Assert.Equal(7, numbers.ValueOf(SettingName.Cage));
        // That is the one in his hand, and not what he took last.
        hands.SetCurrent(0);
        var fourth = yard.Weapon("fourth");
        Assert.True(hands.GetWeapon(fourth, dropCurrent: true));
        Assert.Equal([third, fourth], hands.Weapons);
    }

    [Fact]
    public void A_steady_sight_fires_by_itself_at_enemies_alone()
    {
        var eye = new SceneObject("eye", new(0, 0, -20)) { new Camera() };
        eye.Add(new CameraBehaviour { Rig = eye.Transform, Camera = eye.Get<Camera>()! });
        yard.Game.Add(eye);
        var player = yard.Stand("player", new(0, 0, -22), team: 0, isMine: true);
        yard.Game.Frames(1);
        player.Get<WeaponSwitcher>()!.GetWeapon(yard.Weapon("rifle"), dropCurrent: false);
        yard.Game.Seconds(1);
        StaticType.UI.Reaction(Message.Zoom, true);
        // The sight has to rest on an enemy for about a second: nothing after 0.9 seconds, one hit
        // after 1.1.
        yard.Game.Seconds(0.9);
        Assert.Equal(100, shooter.HitPoints.Current);
        yard.Game.Seconds(0.2);
        Assert.Equal(90, shooter.HitPoints.Current);
        // Now on the player's own team, so two more seconds bring no shot.
        shooter.Get<INetPlayer>()!.TeamID = 0;
        yard.Game.Seconds(2);
        Assert.Equal(90, shooter.HitPoints.Current);
        // What he has laid down looks at nobody any more.
        shooter.Get<INetPlayer>()!.TeamID = 1;
        player.Get<WeaponSwitcher>()!.GetWeapon(yard.Weapon("blade", WeaponType.Melee, (SettingName.Scope, 1)), dropCurrent: true);
        yard.Game.Seconds(3);
        Assert.Equal(90, shooter.HitPoints.Current);
    }

    [Fact]
    public void Weapons_are_read_from_files_as_people_and_the_game_write_them()
    {
        var (files, storage, slow) = (new JsonParcer(), new WeaponStorage { CreateSettings = true }, new Settings());
        // The three numbers are min, current and max, so 2 and 3 are read back below.
        slow[SettingName.RPM] = new(1, 2, 3);
        storage.Weapons.Add(new("bow") { Id = 4, WeaponClass = WeaponClass.SniperRifle, AnimatorController = [], Settings = slow });
        yard.Game.Add(new SceneObject("storage") { files, storage });
        yard.Game.Frames(1);
        const string text = """
            {"id": 9, "weaponClass": 10, "settings": [{"settingName": 2, "value": {"min": 1, "current": 5, "max": 6}}]}
            """;
        // Written when the storage is already running, so GetSettings has to find a weapon that
        // was not in its list.
        files.SaveTextToFile(text, AssetBundleType.Weapons, "blade");
        Assert.Equal(("bow", 4, WeaponClass.SniperRifle, 2, 3), Read("bow", SettingName.RPM));
        Assert.Equal(("blade", 9, WeaponClass.Melee, 5, 6), Read("blade", SettingName.Damage));

        (string, int, WeaponClass, float, float) Read(string name, SettingName number)
        {
            var weapon = (WeaponSettings)storage.GetSettings(name)!;
            var value = weapon.Settings[number];
            return (weapon.Name, weapon.Id, weapon.WeaponClass, value.Current, value.Max);
        }
    }
}
