namespace Fairground.Quiblo.Tests;

public sealed class AdsTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Ads_come_after_every_third_result_until_the_player_buys_them_off()
    {
        game.Play(new Quiblo());
        game.Seconds(3);
        // Nobody is bothered in his first five levels.
        Assert.Equal("-----", Results(from: 1, to: 5));
        Assert.Equal("--O--A", Results(from: 6, to: 11));
        Records.RemoveAds.Data!.Final(BehaviourBase.Payer!, null);
        Assert.Equal("------", Results(from: 12, to: 17));
    }

    /// <summary>A letter for each result: an ad, an ad with the offer to be rid of them, or neither.</summary>
    string Results(int from, int to) => string.Concat(Enumerable.Range(from, to - from + 1).Select(Result));

    char Result(int levelsDone)
    {
        Records.Levels.Data!.Current = levelsDone;
        StaticType.UI.Reaction(Message.RequestPage, Page.Result);
        game.Seconds(1);
        game.Click("Result/result_next");
        game.Seconds(2);
        if (!Scenes.All<Transform>().Any(thing => thing.Name == "Advertisement"))
            return '-';
        game.Seconds(6);
        game.Click("Advertisement/Go on");
        game.Seconds(2);
        return StaticType.UI.Instance<UIMain>()!.CurrentPage == Page.NoAds ? 'O' : 'A';
    }
}
