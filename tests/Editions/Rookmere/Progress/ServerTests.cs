/*
 * Checks what happens when another device's save meets this one. Each test changes the live
 * values, takes a Copy as the other device's save, puts the live values back and then compares or
 * loads the copy.
 */
namespace Fairground.Rookmere.Tests;

public sealed class ServerTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public ServerTests()
    {
        game.Play(new Rookmere());
        game.Seconds(2);
    }

    public void Dispose() => game.Dispose();

    /// <summary>As another device reads it.</summary>
    static Dictionary<string, object?> Copy
    {
        get
        {
            // Of the whole profile only the tables that have a sender go into the copy.
            var whole = JsonHelper.FromJSON(Scenes.First<ProfileBase>()!.GetJSON());
            return Scenes.First<BackendAPI>()!.Senders.ToDictionary(static sender => sender.Id, sender => whole[sender.Id]);
        }
    }

    [Theory]
    [InlineData(0, 0, false, false)]
    [InlineData(0, 5, false, true)]
    [InlineData(0, 5, true, false)]
    [InlineData(500, 0, false, true)]
    public void Whoever_has_come_further_on_another_device_is_asked(int experience, double money, bool isSpentHere, bool isAsked)
    {
        (Kept.Experience.Value, var here) = (experience, CommonRecords.Money.Data!.Value);
        CommonRecords.Money.Data.Set(here + money);
        var there = Copy;
        Kept.Experience.Value = 0;
        CommonRecords.Money.Data.Set(here);
        // Set leaves Score at its height when the money falls. With 5 gained and set back, a Score
        // left alone means they were spent here, and nobody is asked; with Score lowered too, the
        // copy is ahead.
        if (!isSpentHere)
            CommonRecords.Money.Data.Score = here;
        Assert.Equal(isAsked, new ServerProgressComparerRookmere().Compare(there));
    }

    [Fact]
    public void All_that_has_opened_in_the_menu_comes_along()
    {
        Records.Battles.Data!.Set(8);
        var there = Copy;
        Records.Battles.Data.Set(0);
        Scenes.First<ProfileBase>()!.Deserealize(there);
        Assert.Equal(8, Records.Battles.Data.Value);
    }
}
