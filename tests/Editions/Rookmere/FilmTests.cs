/*
 * Gives the Films helper a row for each film button: how to reach it, a value to read, and what
 * must hold of that value afterwards. Come starts the edition past its tutorial. Win and Fall both
 * go through Fight, which puts Found into the match before it ends, so the doubled result is the
 * money plus 70.
 */
namespace Fairground.Rookmere.Tests;

public sealed class FilmTests : IDisposable
{
    const int Found = 70;

    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_film_brings_what_its_button_promises() => new Films(game, Come)
    {
        { "Main/Film", ComeHome, Money, static money => money + Numbers.Game.MenuAdsReward },
        { "Result/result_double", Win, Money, static money => money + Found },
        { "Death/result_revive", Fall, static () => GameComponent.CurrentUnit!.Lives > 0, static _ => true },
    }.Check();

    static double Money() => CommonRecords.Money.Data!.Value;

    static Rookmere Come()
    {
        // He has learnt to play.
        Preferences.Set("TutorialStep", 6);
        return new Rookmere();
    }

    void ComeHome()
    {
        // He had his gift of the day.
        Records.Daily.Data!.SkipToday();
        Records.Battles.Data!.Set(3);
        // Going to another page and back opens the base page anew, now with the records set above.
        StaticType.UI.Reaction(Message.RequestPage, Page.Settings);
        game.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
    }

    void Fight()
    {
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        GameComponent.MoneyBonus = Found;
    }

    void Win()
    {
        Fight();
        GameComponent.OnGameWin.Raise();
        game.Seconds(3);
    }

    void Fall()
    {
        Fight();
        UnitComponent.OnDamage.Raise(GameComponent.CurrentUnit!, null, 500, null);
        game.Seconds(3);
    }
}
