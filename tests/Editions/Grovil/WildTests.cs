/*
 * Gives a WildPlayer a finished tutorial, six beds and plenty of gold and gems for 3000 deeds;
 * afterwards gold, gems and seeds must be finite and not negative.
 */
namespace Fairground.Grovil.Tests;

public sealed class WildTests : Garden
{
    [Fact]
    public void Whatever_is_pressed_nothing_breaks()
    {
        while (!Root.TutorialCompleted)
            Root.Tutorial.IncrementStep();
        for (var bed = 0; bed < 6; bed++)
            Fill(bed);
        Root.AddGold(1e12);
        Root.Gems.Set(1000d);
        new WildPlayer(Test, static () => new Grovil()).Play(deeds: 3000);
        Assert.All(
            [Root.Gold.Value, Root.Gems.Value, Value(Records.Seeds)], static number => Assert.True(double.IsFinite(number) && number >= 0));
    }
}
