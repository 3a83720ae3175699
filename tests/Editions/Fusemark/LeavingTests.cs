namespace Fairground.Fusemark.Tests;

public sealed class LeavingTests : Harbour
{
    [Fact]
    public void A_new_ship_and_its_reward_are_kept_whenever_one_leaves() => new Leaver(Test, static () => new Fusemark()).Check(
        static () =>
        {
            Records.Tutorial.Data!.IsCompleted = true;
            Reach(4);
            Put(4);
            Put(4);
        },
        static () => Slots.All.Last(static slot => slot.DataUnit?.Level == 4).Merge(Ship(5).Reference!, Payer),
        static () => (CommonRecords.Gems.Data!.Value, Ship(5).OwnNumber));
}
