/*
 * Checks two parts that fit a unit to the player who sees it. Net.AnimatorHandler turns messages
 * about movement and weapons into ones for its subscribers, where an ear notes them.
 * NetObjectsDisabler sets the name, the layer and which objects are active when Init is called.
 */
using System.Numerics;

namespace Fairground.Shooter.Tests;

/// <summary>How units look that are played elsewhere.</summary>
public sealed class NetTests
{
    [Fact]
    public void A_unit_moves_as_its_player_tells()
    {
        using var yard = new Yard();
        // Slow enough to count as standing: its second value comes out as 0, where a speed of 3
        // gives 0.6.
        var slow = new Vector3(0, 0, 0.05f);
        var (relay, ear) = (new Net.AnimatorHandler(), new Ear(Message.Movement, Message.WeaponUsed, Message.Destroy));
        yard.Game.Add(new SceneObject("unit") { relay });
        relay.Subscribers.Add(ear, relay);
        relay.Reaction(Message.Movement, new Vector3(0, 0, 3));
        yard.Game.Frames(1);
        relay.Reaction(Message.Movement, slow);
        yard.Game.Frames(1);
        relay.Reaction(Message.WeaponUsed, 2);
        // Without a number the weapon is taken to be an AssaultRifle.
        relay.Reaction(Message.WeaponUsed);
        relay.Reaction(Message.Destroy);
        // Movement is scaled by 0.33, so 3 becomes 0.99. The slow one is calculated here so that
        // its text is rounded alike.
        Assert.Equal(
            [
                "Movement <0, 0, 0.99> 0.6",
                $"Movement {0.33f * slow} 0",
                "WeaponUsed HandGun", "WeaponUsed AssaultRifle", "Destroy Animator",
            ],
            ear.Heard);
    }

    [Theory]
    [InlineData(true, false, "unit[MINE]")]
    [InlineData(false, true, "unit[AI]")]
    [InlineData(false, false, "unit[REMOTE]")]
    public void One_sees_of_oneself_what_others_dont(bool isMine, bool isMain, string name)
    {
        using var yard = new Yard();
        var (own, theirs, switcher) = (new SceneObject("hands"), new SceneObject("body"), new NetObjectsDisabler());
        switcher.MineObjects.Add(own);
        switcher.OtherObjects.Add(theirs);
        var controller = new SimpleController { IsMine = isMine };
        var unit = yard.Game.Add(new SceneObject("unit") { controller, switcher, own, theirs });
        if (!isMine)
        {
            // An AI that is not Main leaves the unit named as a remote one.
            unit.Add(new AI { Main = isMain });
            controller.AI = unit.Get<AI>();
        }
        // Init goes by IsMine and AI, so both are set beforehand.
        switcher.Init();
        Assert.Equal((name, isMine, !isMine), (unit.Name, own.Active, theirs.Active));
        Assert.Equal((int)(isMine ? UnitLayers.LocalPlayer : UnitLayers.RemotePlayer), unit.Layer);
    }
}
