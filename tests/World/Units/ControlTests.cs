/*
 * Tests who steers a unit and how a push becomes movement. It covers the sender that a unit
 * listens to, the team it shares with its net player, and the directions of a push from a player,
 * a bot or a finger. Each test builds its own scene and lets a frame pass before it gives orders,
 * so that the components on an object have found each other.
 */
using System.Numerics;

namespace Fairground.World.Tests;

public sealed class ControlTests
{
    [Fact]
    public void A_unit_obeys_one_at_a_time()
    {
        using var game = new TestGame();
        var unit = game.Add(new SceneObject("unit") { new PController() }).Get<PController>()!;
        var bot = game.Add(new SceneObject("bot") { new AI() }).Get<AI>()!;
        game.Frames(1);
        unit.SetSender(bot);
        // Takes the place of the first sender. The bot's aim to the side therefore comes from
        // somebody the unit no longer listens to, and its rotation stays as it was.
        unit.SetSender(game.Add(new SceneObject("other") { new AI() }).Get<AI>());
        bot.AimintToPoint(Vector3.UnitX);
        Assert.Equal(Quaternion.Identity, unit.Transform.Rotation);
    }

    [Fact]
    public void A_unit_is_on_the_side_of_whoever_plays_it()
    {
        using var game = new TestGame();
        var (unit, player) = (new PController { Team = 2 }, new SimpleNetPlayer { TeamID = 3 });
        // Without a player beside it the unit has its own team. Once both are on one object the
        // player's 3 replaces the 2, and setting the unit's team writes through to the player.
        Assert.Equal(2, unit.Team);
        game.Add(new SceneObject("unit") { player, unit });
        game.Frames(1);
        Assert.Equal(3, unit.Team);
        unit.Team = 4;
        Assert.Equal(4, player.TeamID);
    }

    [Theory]
    [InlineData(false, 0, 0, 2)]
    [InlineData(true, 2, 0, 0)]
    public void The_player_pushes_as_he_sees_it_and_bots_as_the_world_lies(bool isMine, float x, float y, float z)
    {
        using var game = new TestGame();
        // The camera looks along +X because of its yaw of 90. The same push forward at speed 2
        // thus becomes (2, 0, 0) for the player's own unit and stays (0, 0, 2) for a bot.
        var (eye, camera, unit) = (new SceneObject("camera", default, yaw: 90), new Camera(), new PController { IsMine = isMine });
        eye.Add(camera);
        eye.Add(new CameraBehaviour { Camera = camera, Rig = eye.Transform });
        game.Add(eye);
        game.Add(new SceneObject("unit") { unit, new SettingsContainer { Settings = new() { [SettingName.Speed] = new(2) } } });
        game.Frames(1);
        unit.SetAxis(0, 1);
        unit.CalculateMovement();
        Assert.Equal(0, Vector3.Distance(new(x, y, z), unit.Movement), 0.001f);
    }

    [Fact]
    public void A_finger_steers_a_unit_by_the_way_it_is_dragged()
    {
        using var game = new TestGame();
        var (unit, speed) = (new PController(), new Settings { [SettingName.Speed] = new(1) });
        game.Add(new SceneObject("unit", new(100, 100, 0)) { unit, new InputBehaviour(), new SettingsContainer { Settings = speed } });
        game.Frames(1);
        // The drag of (30, 10) is measured from the unit's place, and with a speed of 1 it becomes
        // the movement itself.
        game.Push(1, "unit", new(30, 10));
        unit.CalculateMovement();
        Assert.Equal(30, unit.Movement.X, 0.1f);
        // Only the size is checked; whether up on the screen is +Z or -Z is left open.
        Assert.Equal(10, MathF.Abs(unit.Movement.Z), 0.1f);
    }
}
