namespace Fairground.Grovil.Tests;

/// <summary>A garden that is played without its windows: by the records alone.</summary>
public abstract class Garden : IDisposable
{
    protected Garden() => Start();

    protected TestGame Test { get; } = new();

    protected static IPayer Payer => BehaviourBase.Payer!;

    protected static DataGrovil Root => Records.Grovil;

    protected static DataSlotGrovil Bed(int number) => Root.Slots.GetItem<DataSlotGrovil>(Records.BedId(number))!;

    protected static DataPlant Plant(int bed, int place = 0) => Root.Plants.GetItem<DataPlant>(PlantTable.IdOf(bed, place))!;

    protected static DataBonusGrovil Bonus(string id) => Root.Bonuses.GetItem<DataBonusGrovil>(id)!;

    protected static double Value(Record<DataResource> resource) => resource.Data!.Value;

    public void Dispose() => Test.Dispose();

    protected void Start()
    {
        Test.Play(new Grovil());
        Test.Seconds(3);
    }

    /// <summary>Closes the game for some time.</summary>
    protected void Leave(double seconds, bool kill = false)
    {
        Test.Restart(kill);
        Test.Skip(TimeSpan.FromSeconds(seconds));
        Start();
        Update();
    }

    /// <summary>Time passes while the game is open.</summary>
    protected void Wait(double seconds)
    {
        Test.Skip(TimeSpan.FromSeconds(seconds));
        Test.Frames(1);
        Update();
    }

    /// <summary>Gives the player what it costs, and plants a bed.</summary>
    protected static DataSlotGrovil Fill(int number, int plants = 1)
    {
        var bed = Bed(number);
        Root.Gold.Increment(bed.AddSeedsPrice(Payer, 1));
        Assert.True(bed.SetPlant(Root.Plants.ChoicesFor(bed)[0].ReferenceId, Payer));
        bed.AddSeeds(plants - 1, Payer, direct: true);
        return bed;
    }

    /// <summary>Gives the player what the next grade costs, and buys it.</summary>
    protected static void Buy(string bonus)
    {
        var price = Bonus(bonus).NextGrade!.Price;
        price.Resource.GetData<DataResource>()!.Increment(price.Amount);
        Assert.True(Bonus(bonus).Buy(Payer));
    }

    // As the garden's window does in each frame.
    static void Update()
    {
        foreach (var bed in Root.Slots.Planted)
            bed.UpdateIncome();
    }
}
