/*
 * Plays a real match and takes a free bot through finding a neutral and an enemy, gaining and
 * losing an owner, and losing its target.
 */
namespace Fairground.Rookmere.Tests;

public sealed class MemberTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_bot_finds_others_around_it_and_follows_whoever_leads_it()
    {
        Preferences.Set("TutorialStep", 6);
        game.Play(new Rookmere());
        game.Seconds(1);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        var me = GameComponent.CurrentUnit!.PController!;
        // The filter leaves out the player, cops, gang members and those with a CitWay, so the bot
        // starts without such ties.
        var bot = UnitComponent.Items.First(unit => unit is { IsAi: true, IsCop: false, Gang: null, CitWay: null }).Ai!;
        Assert.Equal(TeamColors.Nobody, bot.GetNeutral()!.Team);
        var enemy = bot.GetEnemy()!;
        Assert.NotEqual(bot.Team, enemy.Team);
        bot.Owner = me;
        Assert.Equal((me, false), (bot.Owner, bot.Neutral));
        bot.Owner = null;
        Assert.Equal((true, 2.5f), (bot.Neutral, bot.PController!.Speed));
        // Whom it was after is dead: it looks for somebody else.
        UnitComponent.OnDamage.Raise(enemy.Get<UnitComponent>()!, null, 1000, null);
        // The new search must begin within the raise itself: no frame runs between the death and
        // this check.
        Assert.IsType<SearchAction>(bot.CurrentBehaviour!.PriorityAction);
    }
}
