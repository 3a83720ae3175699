/*
 * Checks that a reward survives whenever the game is left. Leaver gets three functions: one
 * prepares the game, one does the deed, and one reads what must be kept.
 */
namespace Fairground.Fusemark.Tests;

public sealed class LeavingTests : Harbour
{
    [Fact]
    public void A_new_ship_and_its_reward_are_kept_whenever_one_leaves() => new Leaver(Test, static () => new Fusemark()).Check(
        static () =>
        {
            // Two ships of level 4 stand ready, and the deed turns the last of them into one of
            // level 5.
            Records.Tutorial.Data!.IsCompleted = true;
            Reach(4);
            Put(4);
            Put(4);
        },
        static () => Slots.All.Last(static slot => slot.DataUnit?.Level == 4).Merge(Ship(5).Reference!, Payer),
        static () => (CommonRecords.Gems.Data!.Value, Ship(5).OwnNumber));

    [Fact]
    public void So_is_what_the_wheel_has_brought() => new Leaver(Test, static () => new Fusemark()).Check(
        () =>
        {
            StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
            Test.Seconds(2);
            foreach (var tutorial in ReferenceType.Tutorials.GetDatas<DataTutorials>()!.Items.Cast<DataTutorial>())
                tutorial.IsCompleted = true;
            CommonRecords.Gems.Data!.Set(1000);
            // Saves the 1000 gems before the wheel turns, so that a later loss or gain is measured
            // against a known amount.
            BehaviourBase.Profile!.SaveImmediate();
            StaticType.UI.Reaction(Message.RequestPage, Page.Roulette);
            Test.Seconds(1);
            // Draws gems.
            Chance.Seed(5);
        },
        static () => Scenes.First<WindowRoulette>()!.OnPriceClick(),
        static () => CommonRecords.Gems.Data!.Value);
}
