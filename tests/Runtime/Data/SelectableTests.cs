/*
 * Checks a table of hats of which one at most is current: choosing, saving the choice and drawing
 * by chance. The constructor designs three hats, starts the game and only then loads the data
 * table, which takes its hats from that design. Until somebody chooses, the default hats.top is
 * current.
 */
namespace Fairground.Runtime.Tests;

public sealed class SelectableTests : IDisposable
{
    sealed class ReferenceHat : ReferenceSelectableObject;

    sealed class ReferenceHats() : ReferenceTable<ReferenceHat>(ReferenceType.Selectable);

    sealed class DataHat : DataSelectableObject;

    sealed class DataHats : DataSelectableObjects<DataHat>;

    readonly SavedGame game = new();
    readonly DataHats hats = new();

    public SelectableTests()
    {
        game.Design(new ReferenceHats { ["hats.cap"] = new(), ["hats.top"] = new() { IsDefault = true }, ["hats.straw"] = new() });
        game.Start();
        hats.Load();
    }

    public void Dispose() => game.Dispose();

    DataHat Hat(string id) => hats.GetItem<DataHat>(id)!;

    [Fact]
    public void One_hat_is_worn_at_a_time()
    {
        var changes = new List<string>();
        hats.OnChangedCollection.Add(() => changes.Add("table"));
        foreach (var hat in hats.Items)
            hat.OnChangedItem.Add(() => changes.Add(hat.ReferenceId));
        Assert.Same(Hat("hats.top"), hats.Current);
        hats.Current = Hat("hats.cap");
        Assert.Same(Hat("hats.cap"), hats.Current);
        // One assignment is heard five times: once from each of the two hats that change, with the
        // table before, between and after them. The hat that isn't concerned stays silent.
        Assert.Equal(["table", "hats.cap", "table", "hats.top", "table"], changes);
        hats.Current = null;
        Assert.Null(hats.Current);
    }

    [Fact]
    public void A_hat_that_is_gone_gives_way_to_the_default()
    {
        hats.Current = Hat("hats.cap");
        var saved = hats.Serialize();
        // The saved choice, hats.cap, is missing from this design. The default stands second, so
        // taking simply the first hat would fail.
        var design = new ReferenceHats { ["hats.straw"] = new(), ["hats.top"] = new() { IsDefault = true } };
        var later = new DataHats { Reference = design };
        later.Load(saved);
        Assert.Equal("hats.top", later.Current!.ReferenceId);
    }

    [Fact]
    public void Chance_leaves_out_what_is_there()
    {
        // The argument lists what may not be drawn. With two of three hats left out the result is
        // certain, and with all of them it is null.
        Assert.Same(Hat("hats.straw"), hats.GetRandom([Hat("hats.cap"), Hat("hats.top")]));
        Assert.Null(hats.GetRandom([.. hats.Items.Cast<DataHat>()]));
        Assert.NotNull(hats.Random);
    }
}
