namespace Fairground.Noxhall.Tests;

public sealed class RankTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_new_rank_pays_once_also_when_the_game_is_closed_over_it()
    {
        Start();
        var (coins, rank) = (Coins, BehaviourBase.RankSystem!.GetRank(5000)!);
        var reward = rank.Rewards.Records.Where(gift => gift.ResourceId == CommonRecords.SoftCurrency).Sum(gift => gift.Amount);
        Assert.True(reward > 0);
        StaticType.UI.Reaction(Message.RequestPage, Page.LevelUp, Page.Base, rank);
        game.Seconds(1);
        game.Pause(true);
        game.Pause(false);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        game.Seconds(1);
        Assert.Equal(coins + reward, Coins);

        StaticType.UI.Reaction(Message.RequestPage, Page.LevelUp, Page.Base, rank);
        game.Seconds(1);
        game.Restart();
        Start();
        Assert.Equal(coins + 2 * reward, Coins);
    }

    static double Coins => CommonRecords.SoftCurrency.Data!.Value;

    void Start()
    {
        game.Play(new Noxhall());
        game.Seconds(5);
    }
}
