namespace Fairground.Tarnvey.Tests;

public sealed class HudTests
{
    [Fact]
    public void Whom_one_looks_at_is_named()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        var (me, friend) = (Duel.Me.Transform, Duel.Seats[2]);
        // Also while he kneels.
        for (var i = 0; i < 5; i++)
        {
            friend.Transform.Position = me.Position + 4 * me.Forward + 0.5f * me.Up;
            duel.Game.Frames(1);
        }
        var plates = Scenes.All<LoginContext>(alsoInactive: true);
        Assert.Equal(5, plates.Count);
        Assert.Equal([friend.NickName], plates.Where(plate => plate.Object.IsActive).Select(plate => plate.Label!.Text));
    }
}
