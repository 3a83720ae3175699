/*
 * Lets bots play for sixty seconds of game time while Hearing listens, and expects no faults. Play
 * taps with the real mouse button until the battle is over or the time is up; then ToBattle leads
 * into the next one, with a new seed.
 */
using System.Numerics;

namespace Fairground.Valdren.Tests;

public sealed class SoundsTests
{
    [Fact]
    public void A_minute_of_play_tires_nobody()
    {
        using var game = new TestGame();
        game.Play(new Valdren());
        game.Seconds(3);
        // Anywhere will do.
        game.Point(new Vector2(540, 900));
        var heard = Hearing.Of("Valdren", game, () =>
        {
            for (var (end, seed) = (Time.Now + 60, 0); Time.Now < end; seed++)
            {
                Play(game, new Bot(seed), end);
                game.Seconds(5);
                StaticType.UI.Reaction(Message.ToBattle);
                game.Seconds(2);
            }
        });
        Assert.Empty(heard.Faults());
    }

    static void Play(TestGame game, Bot bot, double end)
    {
        // Looked up on every call, since the battle before it is over.
        var battle = Scenes.First<LevelValdren>()!.Battle;
        while (!battle.IsOver && Time.Now < end)
        {
            if (bot.Taps(battle))
                game.Press(Key.MouseLeft);
            else
                game.Frames(1);
        }
    }
}
