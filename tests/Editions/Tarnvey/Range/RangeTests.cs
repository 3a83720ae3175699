/*
 * Tests the shooting range, where the player is alone with straw men, barrels and all rifles. The
 * constructor starts the game and goes into battle with the range as the only map on offer; each
 * test then uses keys or calls a system directly, lets time pass and reads the result. The static
 * helpers look up the player, the camera and the weapons at each use, so they follow a change of
 * camera or rifle.
 */
using System.Numerics;

namespace Fairground.Tarnvey.Tests;

public sealed class RangeTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public RangeTests()
    {
        game.Play(new Tarnvey());
        game.Seconds(1);
        // Must come before the message below: with every other map unavailable, the battle can
        // only be on the range.
        foreach (var map in ReferenceType.Scenes.GetRefs<ReferenceScenes>()!.Items.OfType<ReferenceScene>())
            map.IsAvailable = map.Path == SceneTable.Range;
        StaticType.UI.Reaction(Message.ToBattle, GameMode.Squad, true);
        game.Seconds(2);
    }

    static SceneObject Me => BehaviourBase.GameManager!.CurrentTransform!.Object;

    static CameraBehaviour Eyes => (CameraBehaviour)BehaviourBase.MainCamera!;

    static IReadOnlyList<SceneObject> Rifles => ((WeaponSwitcher)Me.Get<IWeaponSwitcher>()!).Weapons;

    /// <summary>
    /// Adds up the rounds in all weapons, so a change of weapon leaves the sum alone and only
    /// shooting or loading moves it. Weapons without settings count as 0.
    /// </summary>
    static float Rounds => Rifles.Sum(rifle => rifle.Get<SettingsContainer>()?.GetSetting(SettingName.Cage).Current ?? 0);

    public void Dispose() => game.Dispose();

    [Fact]
    public void One_shoots_there_with_all_rifles_and_undisturbed()
    {
        Assert.Single(StaticType.Connector.Instance<LocalConnector>()!.Seats);
        Assert.Null(Scenes.First<BattleInfo>());
        Assert.Empty(Scenes.First<WindowBattleInformation>()!.Label!.Text);
        Assert.True(Rifles.Count >= 5);
        // Picks the straw man straight ahead by his exact place, Z = 37.
        var man = Scenes.All<StrawMan>().Find(man => man.Transform.Position.Z == 37)!.Get<HitPointsSystem>()!;
        game.Press(Key.MouseLeft);
        game.Seconds(0.5);
        Assert.True(man.HitPoints.Minimum);
        // The man who was hit must be the only one below 100, so the shot harmed nobody beside
        // him.
        Assert.Single(Scenes.All<StrawMan>(), static man => man.Get<HitPointsSystem>()!.HitPoints.Current < 100);
        // Whoever hits stands upright himself: his glass still brings things nearer.
        game.Press(Key.MouseRight);
        game.Seconds(0.5);
        Assert.True(Eyes.Camera.Angle < Scope.BareEye / 2);
        // Long enough for the man to be whole again.
        game.Seconds(8);
        Assert.Equal(100, man.HitPoints.Current);
    }

    [Fact]
    public void A_blast_meets_all_that_can_fall_or_break()
    {
        var (man, barrel) = (Scenes.First<StrawMan>()!.Get<HitPointsSystem>()!, Scenes.First<CrashableObject>()!);
        foreach (var thing in new Component[] { man, barrel })
        {
            var powder = new Settings { [SettingName.Damage] = new(100, 100, 100), [SettingName.Radius] = new(5) };
            // One metre beside each thing, well inside the radius of 5. The man must be hurt but
            // not felled, the barrel broken.
            StaticType.ExplosionSystem.Instance<IExplosionSystem>()!.Explosion(1, 1, 0, thing.Transform.Position + Vector3.UnitX, powder);
        }
        Assert.True(barrel.IsBroken);
        Assert.InRange(man.HitPoints.Current, 1, 99);
    }

    [Fact]
    public void The_magazine_goes_down_and_comes_up_again_in_the_left_hand()
    {
        var (cage, hand) = (Part("Cage"), Part("HandL"));
        // The parent is kept to prove at the end that the magazine is back in its own place, not
        // merely out of the hand.
        var home = cage.Parent;
        game.Press(Key.MouseRight);
        game.Press(Key.MouseLeft);
        Assert.True(Eyes.Effecter!.InZoom);
        game.Press(Key.R);
        game.Seconds(0.9);
        // For this one looks up from the glass.
        Assert.False(Eyes.Effecter.InZoom);
        // One object lies between hand and magazine, hence the parent's parent.
        Assert.Same(hand, cage.Parent!.Parent);
        // The product with UnitY is the difference in height: the magazine must be more than half
        // a metre below the eye.
        Assert.True(Vector3.Dot(cage.Transform.Position - Eyes.Camera.Transform.Position, Vector3.UnitY) < -0.5f);
        game.Seconds(2.5);
        Assert.Same(home, cage.Parent);

        static SceneObject Part(string name) => Eyes.Object.Descendant(name)!;
    }

    [Fact]
    public void One_can_look_over_ones_shoulder_and_goes_on_shooting()
    {
        var body = Me.Get<Marksman>()!;
        // With the eye in his head his own body is not drawn in the way; from over the shoulder it
        // must be visible.
        Assert.True(body.IsSeenThrough);
        game.Press(Key.V);
        game.Seconds(0.5);
        Assert.IsType<ThirdPersonCamera>(Eyes);
        Assert.False(body.IsSeenThrough);
        var before = Rounds;
        game.Press(Key.MouseLeft);
        game.Seconds(0.2);
        // Exactly one round, so the shot was fired from this view too, and only once.
        Assert.Equal(before - 1, Rounds);
        game.Press(Key.V);
        game.Seconds(0.5);
        Assert.True(body.IsSeenThrough);
    }

    [Fact]
    public void Only_the_first_rifle_fires_by_itself_through_the_glass()
    {
        for (var i = 0; i < 5; i++)
        {
            var (rifle, before) = (Me.Get<IWeaponSwitcher>()!.CurrentWeapon!.WeaponData!.Name, Rounds);
            game.Press(Key.MouseRight);
            game.Seconds(1.8);
            // The left button is never pressed, so rounds can go down only if the rifle fires by
            // itself, and that is allowed to the drover alone.
            Assert.Equal(rifle == "weapons.drover.name", Rounds < before);
            // The glass is lowered before the wheel turns, so every rifle starts from the bare
            // eye.
            game.Press(Key.MouseRight);
            game.Scroll(1);
            game.Seconds(1);
        }
    }
}
