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
        unit.SetSender(game.Add(new SceneObject("other") { new AI() }).Get<AI>());
        bot.AimintToPoint(Vector3.UnitX);
        Assert.Equal(Quaternion.Identity, unit.Transform.Rotation);
    }
}
