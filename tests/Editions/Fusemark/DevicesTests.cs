/*
 * Plays the game on two devices by random deeds and compares what goes on afterwards. TwoDevices
 * is given Play for a single deed, CollectQuests for taking rewards, and a function that reads the
 * progress out of a saved copy. Deeds go to the records directly, apart from a purchase, which
 * also clicks a button. The seed is fixed, so a failure can be repeated.
 */
namespace Fairground.Fusemark.Tests;

public sealed class DevicesTests : Harbour
{
    [Fact]
    public void Of_the_games_on_two_devices_the_chosen_one_goes_on_and_nothing_else() => new TwoDevices(
        Test, static () => new Fusemark(), seed: 11)
    {
        Deed = Play,
        Take = CollectQuests,
        Reached = static copy =>
        {
            // The copy is read into new data objects, not into the records of the running game.
            var (units, resources) = (new DataUnitsMerge(), new DataResources());
            units.Load("units", copy);
            resources.Load("resources", copy);
            return
            [
                units.Items.Count(static ship => ship is DataUnitMerge { OwnNumber: > 0 }),
                resources.GetItem<DataResource>(CommonRecords.Gems)!.Score, resources.GetItem<DataResource>(CommonRecords.Premium)!.Score,
                resources.GetItem<DataResource>(CommonRecords.Experience)!.Score,
            ];
        },
        // Today's quests begin anew, and ships earn.
        Passing = ["resources.timeQuest", "quests.daily.", "/lastEarnedTS", "/offlineEarned"],
    }.Play(visits: 30);

    void Play(Random random)
    {
        Records.Tutorial.Data!.IsCompleted = true;
        CommonRecords.Login.Data!.Set("Ann");
        // Draws 0 to 8. An 8 merges, and so does a 7 when no slot is free, so Put below has a slot
        // to fill.
        var deed = random.Next(9);
        if (deed == 0)
            CommonRecords.Gems.Data!.Increment(random.Next(9));
        else if (deed == 1)
            CommonRecords.Premium.Data!.Increment(random.Next(90));
        else if (deed == 2)
            CommonRecords.Gold.Data!.Increment(Math.Pow(10, random.Next(21)));
        else if (deed == 3)
            Slots.IncrementSlots(1);
        else if (deed == 4)
            Slot(random.Next(4)).SetUnit("", UnitAction.Removed);
        else if (deed == 5)
            CollectQuests();
        else if (deed == 6)
            Buy((DataPurchase)ReferenceType.Purchases.GetDatas<DataPurchases>()!.Items.ToList().RandomElement()!);
        else if (deed == 7 && Slots.GetFree() is not null)
            Put(random.Next(1, 12), onTrack: Slots.HasFreeWay);
        else
            Merge();
    }

    void Buy(DataPurchase product)
    {
        product.Buy();
        Test.Seconds(1);
        // There is none for what he has already.
        Scenes.All<Button>().FirstOrDefault(static button => button.Name == "Buy")?.Click();
    }

    static void Merge()
    {
        // Merges the first pair that fits and stops there; without such a pair nothing happens.
        foreach (var slot in Slots.All)
        {
            if (Slots.All.FirstOrDefault(other => slot.MergesInto(other) is not null) is not { } other)
                continue;
            // Asked while both ships are still in place, because the next line empties the first
            // slot.
            var next = slot.MergesInto(other)!;
            slot.SetUnit("", UnitAction.Removed);
            other.Merge(next, Payer);
            return;
        }
    }

    static void CollectQuests()
    {
        // Tries each quest and ignores the answer: Collect returns false for one that is
        // unfinished or already collected.
        foreach (var quest in ReferenceType.Quests.GetDatas<DataQuests>()!.Items)
            ((DataQuest)quest).Collect(Payer);
    }
}
