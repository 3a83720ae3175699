/*
 * Sets MoneyBonus to 100, 150, 150 and 0, and expects OnMoneyAdd to tell only the rises, 100 and
 * 50.
 */
namespace Fairground.Rookmere.Tests;

public sealed class GameComponentTests
{
    [Fact]
    public void Only_more_money_is_told()
    {
        using var game = new TestGame();
        var told = new List<int>();
        GameComponent.OnMoneyAdd.Add(told.Add);
        foreach (var money in new[] { 100, 150, 150, 0 })
            GameComponent.MoneyBonus = money;
        Assert.Equal([100, 50], told);
    }
}
