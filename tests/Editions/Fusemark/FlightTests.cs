/*
 * Checks that the reward of a new rank is owned at once, while the counters on screen wait until
 * its pictures have landed. The constructor brings the player to rank 12 and restarts, so that
 * each test begins just below rank 13. Rise then lifts him and closes the window that tells of it,
 * which starts the flight. Owned reads the records and Counters the screen; comparing the two
 * strings shows whether they agree.
 */
namespace Fairground.Fusemark.Tests;

/// <summary>What a new rank brings flies to its counters.</summary>
public sealed class FlightTests : Harbour
{
    /// <summary>The first that brings gems.</summary>
    const int Rank = 13;

    public FlightTests()
    {
        foreach (var tutorial in ReferenceType.Tutorials.GetDatas<DataTutorials>()!.Items.Cast<DataTutorial>())
            tutorial.IsCompleted = true;
        // Rank 13 is then only a matter of experience, and the restart below leaves the news of
        // earlier ranks behind.
        CommonRecords.Experience.Data!.Set(CostOf(Rank - 1));
        Leave(0);
        Enter();
    }

    static double Gems => CommonRecords.Gems.Data!.Value;

    static string Counters => $"{Scenes.First<PanelGold>()!.Value!.Value} {CounterOfGems.Value!.Text}";

    static string Owned => $"{Gold} {Gems}";

    static ItemResource CounterOfGems => Scenes.All<ItemResource>().Find(static counter => counter.Name.Contains("gems"))!;

    /// <summary>
    /// Flying rewards are known by their picture's name, which starts with the resource's id.
    /// </summary>
    static int Flying => Scenes.All<Image>().Count(static picture => picture.Name.StartsWith("resources.", StringComparison.Ordinal));

    [Fact]
    public void Counters_grow_when_the_rewards_have_landed()
    {
        var (before, gems) = (Counters, Gems);
        Assert.Equal(Owned, before);
        Rise();
        // The five gems are in the record already, but the counters still show the old amounts.
        Assert.Equal((gems + 5, before), (Gems, Counters));
        Test.Seconds(1.5);
        Assert.True(Flying > 0);
        Assert.Equal(before, Counters);
        Test.Seconds(15);
        Assert.Equal((0, Owned), (Flying, Counters));
    }

    /// <summary>
    /// Cut off before the window is closed, right after it, and two seconds into the flight.
    /// </summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 0)]
    [InlineData(true, 2)]
    public void Whoever_is_cut_off_finds_them_counted(bool isClosed, double after)
    {
        var gems = Gems;
        if (isClosed)
            Rise();
        else
            CommonRecords.Experience.Data!.Set(CostOf(Rank));
        Test.Seconds(after);
        // This save is what the next start finds, as the kill follows three frames later.
        BehaviourBase.Profile!.SaveImmediate();
        Test.Frames(3);
        Leave(0, kill: true);
        Enter();
        Assert.Equal((gems + 5, Owned), (Gems, Counters));
    }

    /// <summary>
    /// Ranks count from 1 and records from 0, so rank 13 is Records[12].
    /// </summary>
    static double CostOf(int rank) => ReferenceType.Ranks.GetRefs<ReferenceRanks>()!.Records[rank - 1].Cost;

    void Enter()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(3);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Test.Seconds(3);
    }

    // A window tells of the rank, after that of the leaderboard which has opened with it, and he closes both.
    void Rise()
    {
        CommonRecords.Experience.Data!.Set(CostOf(Rank));
        Test.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        Test.Seconds(1);
        Assert.Equal(Page.LevelUp, BehaviourBase.UI!.CurrentPage);
        Scenes.First<WindowLevelUpFusemark>()!.Close(-1);
    }
}
