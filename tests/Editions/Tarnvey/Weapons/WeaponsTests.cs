/*
 * Checks that the choice of a weapon outlives a restart, and when the curtain before a match comes
 * down. The first test plays the whole game twice with a restart in between; the second puts a
 * lone curtain into an empty game and sends it the match's messages by hand.
 */
namespace Fairground.Tarnvey.Tests;

public sealed class WeaponsTests
{
    [Fact]
    public void Of_all_weapons_one_is_chosen_and_stays_so()
    {
        using var game = new TestGame(1280, 720);
        game.Play(new Tarnvey());
        game.Seconds(1);
        var weapons = Records.Weapons.Data!;
        Assert.All(weapons.Items.Cast<DataWeapon>(), weapon => Assert.True(weapon.Bought));
        Assert.Equal("weapons.drover", weapons.Current!.Id);
        // The old choice is given up before the new one is made, so that never two are in use at
        // once.
        weapons.GetItem<DataWeapon>("weapons.drover")!.SetUse(false);
        weapons.GetItem<DataWeapon>("weapons.heron")!.SetUse(true);
        game.Restart();
        game.Play(new Tarnvey());
        game.Seconds(1);
        // The record is fetched anew, since the one from before the restart would only repeat what
        // was set on it.
        Assert.Equal("weapons.heron", Records.Weapons.Data!.Current!.Id);
    }

    /// <summary>What the match says, and how far the curtain has come down two seconds later.</summary>
    [Theory]
    [InlineData(2.5f, GamePhase.WaitingForStart, true)]
    [InlineData(3, GamePhase.WaitingForStart, false)]
    [InlineData(2.5f, GamePhase.Game, false)]
    public void The_curtain_falls_in_the_last_seconds_before_play(float left, GamePhase phase, bool falls)
    {
        using var game = new TestGame();
        var curtain = new Curtain();
        game.Add(new SceneObject("curtain") { curtain });
        game.Frames(1);
        curtain.Reaction(Message.Timer, left, (int)phase);
        game.Seconds(2);
        // Of the three cases only 2.5 seconds left while waiting brings it down. With 3 left it is
        // still too early, and during the game the same 2.5 mean nothing to it.
        Assert.Equal(falls, curtain.Transform.Position.Y < -4);
        curtain.Reaction(Message.GamePhase, GamePhase.WaitingForStart, (int)GamePhase.WaitingForStart);
        // No frame has passed since the message, so the curtain must be up at once and not glide
        // there.
        Assert.Equal(0, curtain.Transform.Position.Y);
    }
}
