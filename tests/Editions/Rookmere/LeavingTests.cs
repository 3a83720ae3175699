namespace Fairground.Rookmere.Tests;

public sealed class LeavingTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_match_has_brought_is_kept_whenever_one_leaves(bool isSecondName)
    {
        using var game = new TestGame(1280, 720);
        new Leaver(game, () => isSecondName ? new Pellix() : new Rookmere()).Check(
            () =>
            {
                Preferences.Set("TutorialStep", 6);
                StaticType.UI.Reaction(Message.ToBattle);
                game.Seconds(3);
                GameComponent.MoneyBonus = 70;
            },
            GameComponent.OnGameWin.Raise,
            static () => (CommonRecords.Money.Data!.Value, CommonRecords.Experience.Data!.Value));
    }
}
