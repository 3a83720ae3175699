/*
 * Checks in a seeded Duel that the HUD names whoever is looked at, and that the diary strikes off
 * deeds as they are done. Both tests act on the seats directly, let frames pass and read the
 * result.
 */
using System.Numerics;

namespace Fairground.Tarnvey.Tests;

public sealed class HudTests
{
    [Fact]
    public void Whom_one_looks_at_is_named()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        var (eye, friend) = (BehaviourBase.MainCamera!.Camera.Transform, Duel.Seats[2]);
        // Also while he kneels.
        for (var i = 0; i < 5; i++)
        {
            // Repeated each frame, so that he stays in view whatever he does himself.
            friend.Transform.Position = eye.Position + 3 * eye.Forward - Vector3.UnitY;
            duel.Game.Frames(1);
        }
        var plates = Scenes.All<LoginContext>(alsoInactive: true);
        Assert.Equal(5, plates.Count);
        // Five plates exist for the five others, and only the friend's may show.
        Assert.Equal([friend.NickName], plates.Where(plate => plate.Object.IsActive).Select(plate => plate.Label!.Text));
    }

    [Fact]
    public void Each_deed_is_struck_off_the_diary_once_it_is_done()
    {
        using var duel = new Duel();
        var diary = Scenes.First<QuestsController>()!;
        // Six deeds in all: two fall to the head shot, two to the leap, shot and blast, one to the
        // ammunition. Round stays open.
        Assert.Equal(6, diary.GetCurrent().Count);
        duel.PlayUntil(GamePhase.Game);
        Assert.Empty(diary.GetCompleted());
        var me = Duel.Me;
        Duel.Seats[4].Get<HitPointsSystem>()!.Damage(Duel.Seats[0].ViewID, ColliderType.Head, 400);
        Assert.Equal([(int)Deed.Hit, (int)Deed.Head], diary.GetCompleted().Select(quest => quest.ID));
        var weapon = (WeaponBehavior)me.Get<IWeaponSwitcher>()!.CurrentWeapon!;
        duel.Game.Seconds(2);
        me.Transform.Position += 4 * Vector3.UnitY;
        StaticType.Input.Event(Message.Button, ButtonKey.Fire1, ButtonMode.Press);
        duel.Game.Frames(2);
        StaticType.ExplosionSystem.Instance<IExplosionSystem>()!.Explosion(-1, new Settings(), me.Transform.Position, -1);
        Assert.Equal([(int)Deed.Take, (int)Deed.Round], diary.GetCurrent().Select(quest => quest.ID).Order());
        // Acts out a find: the reserve grows first, then the weapon hears that something was
        // applied to it.
        weapon.SettingsContainer!.GetSetting(SettingName.Ammunition).Current += 10;
        weapon.Reaction(Message.ImpactApplied);
        Assert.Equal([(int)Deed.Round], diary.GetCurrent().Select(quest => quest.ID));
    }
}
