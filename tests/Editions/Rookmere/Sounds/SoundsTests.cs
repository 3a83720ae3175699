namespace Fairground.Rookmere.Tests;

public sealed class SoundsTests
{
    /// <summary>One number for two sounds once had an engine idle in place of the menu's tune.</summary>
    [Fact]
    public void No_two_sounds_share_a_number()
    {
        using var game = new TestGame();
        game.Play(new Rookmere());
        game.Frames(2);
        var shared = SoundLibrary.Common().Get<Sounds>()!.Records.Select(record => record.ID).ToHashSet();
        var own = Scenes.First<Sounds>()!.Records.Where(record => !shared.Contains(record.ID)).GroupBy(record => record.ID);
        Assert.DoesNotContain(own, sounds => sounds.Count() > 1);
    }
}
