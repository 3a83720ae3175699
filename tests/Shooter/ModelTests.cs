/*
 * Checks that a weapon's model appears at the right place of a unit, by way of ModelPoint,
 * WeaponModelSwitcher and WeaponSync. A model is looked up by a path of base, slot and
 * TemplateBase, such as Models/Weapons/Primary/musket; Held and Worn offer the same musket under
 * two bases. WeaponSync is given a mere ID, which the EntitiesContainer turns into the entity
 * Known.
 */
using System.Numerics;

namespace Fairground.Shooter.Tests;

public sealed class ModelTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    [Template("Models/Weapons/Primary/musket")]
    static SceneObject Held() => Musket();

    [Template("worn/Primary/musket")]
    static SceneObject Worn() => Musket();

    /// <summary>
    /// The setting holds the position expected at a FirstPerson point. The bolt is there to show
    /// that children get the layer as well.
    /// </summary>
    static SceneObject Musket() => new("musket")
    {
        new ModelWeapon { WeaponClass = WeaponClass.Shotgun, Settings = { new(ModelPointType.FirstPerson, new Vector3(1, 2, 3)) } },
        new SceneObject("bolt"),
    };

    static WeaponEntity Entity(string template) =>
        new() { Slot = WeaponSlot.Primary, WeaponClass = WeaponClass.Shotgun, TemplateBase = template };

    [Fact]
    public void A_place_shows_one_model_and_keeps_it_when_the_next_is_missing()
    {
        var point = new ModelPoint { PointType = ModelPointType.FirstPerson };
        var hand = yard.Game.Add(new SceneObject("hand") { point });
        point.InstantiateModel(Entity("musket"));
        // The second call must replace the first model, as the hand ends up with a single child.
        var shown = point.InstantiateModel(Entity("musket"))!;
        // Announces the error before the call that logs it. There is no template for a bow, so the
        // call gives null and the musket stays.
        yard.Game.Expect("hand path: Models/Weapons/Primary/bow - not found!");
        Assert.Null(point.InstantiateModel(Entity("bow")));
        Assert.Equal([shown.Transform.Object], hand.Children.ToArray());
        Assert.Equal(new Vector3(1, 2, 3), shown.Transform.LocalPosition);
        Assert.Equal(UnitLayers.LocalPlayer.Number, shown.Transform.Object.ChildAt(0).Layer);
    }

    [Fact]
    public void A_weapon_without_a_place_of_its_own_takes_the_rifles()
    {
        var switcher = new WeaponModelSwitcher { Path = "worn", Message = Message.WeaponChase };
        var ear = new Ear(Message.ModelInstantiated);
        // Neither point is meant for a Shotgun; the model must go to the AssaultRifle's and not to
        // the HandGun's.
        yard.Game.Add(new SceneObject("unit")
        {
            switcher,
            new SceneObject("back") { new WeaponPoint { WeaponClass = WeaponClass.AssaultRifle } },
            new SceneObject("belt") { new WeaponPoint { WeaponClass = WeaponClass.HandGun } },
        });
        yard.Game.Frames(1);
        switcher.Subscribers.Add(ear, switcher);
        var musket = Entity("musket");
        // Chosen twice, the weapon is announced twice, yet one model remains.
        for (var i = 0; i < 2; i++)
            StaticType.UI.Reaction(Message.WeaponChase, musket, musket.ID, musket.WeaponClass, musket.Slot, 0);
        Assert.Equal(2, ear.Heard.Count);
        Assert.Equal("back", Assert.Single(Scenes.All<ModelWeapon>()).Object.Parent!.Name);
    }

    [Fact]
    public void Of_somebody_elsewhere_one_sees_the_weapon_and_hears_its_shots()
    {
        var (point, ear) = (new WeaponPoint(), new Ear(Message.ModelInstantiated, Message.EffectRequest, Message.SoundRequest));
        var sync = new WeaponSync { WeaponPoint = point };
        yard.Game.Add(new SceneObject("weapons") { new EntitiesContainer { WeaponsEntitiesPath = "elsewhere", ShopEntitiesPath = "" } });
        yard.Game.Add(new SceneObject("unit") { sync, new SceneObject("hand") { point } });
        yard.Game.Frames(1);
        sync.Subscribers.Add(ear, sync);
        sync.SetWeaponId(7);
        // The same ID again is no change, so there is one model and one ModelInstantiated.
        sync.SetWeaponId(7);
        sync.Attack();
        Assert.Single(point.Object.Children.ToArray());
        // The ear writes the message's name first, then its values after a space; the names are
        // enough here.
        Assert.Equal(["ModelInstantiated", "EffectRequest", "SoundRequest"], ear.Heard.Select(heard => heard.Split(' ')[0]));
    }

    [Resource("elsewhere/musket")]
    static WeaponEntity Known() => new() { ID = 7, Slot = WeaponSlot.Primary, WeaponClass = WeaponClass.Shotgun, TemplateBase = "musket" };
}
