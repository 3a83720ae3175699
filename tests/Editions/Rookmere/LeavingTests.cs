/*
 * Has Leaver check that the gains of a match and of a chest outlast the player's leaving. Each
 * test hands over a way to make the game, the steps up to the gain, the gain itself, and a reading
 * of the records to compare. The first runs for two editions, Pellix and Rookmere.
 */
namespace Fairground.Rookmere.Tests;

public sealed class LeavingTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_match_has_brought_is_kept_whenever_one_leaves(bool isSecondName) =>
        new Leaver(game, () => isSecondName ? new Pellix() : new Rookmere()).Check(
            () =>
            {
                Preferences.Set("TutorialStep", 6);
                StaticType.UI.Reaction(Message.ToBattle);
                game.Seconds(3);
                GameComponent.MoneyBonus = 70;
            },
            GameComponent.OnGameWin.Raise,
            static () => (CommonRecords.Money.Data!.Value, CommonRecords.Experience.Data!.Value, ExpSystem.Exp + ExpSystem.Capacity),
            // That one is written down at once.
            static found => found is (0, 0, 400));

    [Fact]
    public void So_is_what_was_in_a_chest() => new Leaver(game, static () => new Rookmere()).Check(
        () =>
        {
            Preferences.Set("TutorialStep", 6);
            StaticType.UI.Reaction(Message.ToBattle);
            game.Seconds(3);
            GameComponent.OnGameWin.Raise();
            game.Seconds(3);
            // 4 * 3600 = 14400 for the chest's timer, whose record the reading below wants above
            // zero.
            var next = new RequirementTimeResource(Records.ChestTimer, 4 * 3600);
            StaticType.UI.Reaction(Message.RequestPage, Page.ChestOpen, Page.Base, next, 75);
            game.Seconds(1);
        },
        () =>
        {
            game.Click("Chest/Open");
            game.Seconds(0.1);
            // The hidden button proves that the click has landed; otherwise Leaver would leave
            // with nothing gained.
            Assert.False(Scenes.First<WindowOpenChest>()!.OpenChestButton.Object.Active);
        },
        static () => (CommonRecords.Money.Data!.Value, ReferenceType.Resources.GetData<DataResource>(Records.ChestTimer)!.Value > 0));
}
