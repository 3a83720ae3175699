/*
 * Has Hearing listen to a match in which the player, handed an AK, is walked about by held keys.
 */
namespace Fairground.Rookmere.Tests;

public sealed class SoundsTests
{
    [Fact]
    public void Half_a_match_tires_nobody()
    {
        var heard = Hearing.Of(game =>
        {
            Preferences.Set("TutorialStep", 6);
            game.Play(new Rookmere());
            game.Seconds(4);
            StaticType.UI.Reaction(Message.ToBattle);
            game.Seconds(3);
            WeaponComponent.OnPick.Raise(GameComponent.CurrentUnit!, Weapons.AK, 90);
            // Six keys for 5 seconds each make 30 seconds of walking.
            foreach (var key in new[] { Key.W, Key.D, Key.S, Key.A, Key.W, Key.D })
            {
                game.Hold(key);
                game.Seconds(5);
                game.Release(key);
            }
        });
        Assert.Equal("", $"{heard.Loudness} {heard.Peak} {heard.Covered}");
    }
}
