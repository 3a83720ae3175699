/*
 * Puts rivals of the first teams on the player's own spot and checks that the name labels don't
 * cover each other on the screen.
 */
namespace Fairground.Rookmere.Tests;

public sealed class LabelTests
{
    [Fact]
    public void Names_of_people_who_stand_together_can_be_read()
    {
        using var game = new TestGame(1280, 720);
        game.Play(new Rookmere());
        game.Seconds(3);
        Preferences.Set("TutorialStep", 6);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
        var mine = GameComponent.CurrentUnit!;
        foreach (var rival in UnitComponent.Items.Where(unit => unit.PController is { Team: > 0 and < 5 }).ToArray())
            rival.PController!.PutAt(mine.Transform.Position);
        game.Frames(2);

        var labels = Scenes.All<ItemContextPlayer>().Where(label => label.Object.IsActive).Select(PlaceOf).ToArray();
        // With too few labels the next check would hold without proving anything.
        Assert.True(labels.Length >= 5);
        Assert.DoesNotContain(labels, one => labels.Any(other =>
            one != other && one.Left < other.Right && other.Left < one.Right && one.Bottom < other.Top && other.Bottom < one.Top));
    }

    static (float Left, float Right, float Bottom, float Top) PlaceOf(ItemContextPlayer label)
    {
        // The anchor is the middle of the lower edge and the size counts after scaling: x 100 and
        // a scaled width of 40 give 80 to 120.
        var (at, size) = (label.Rect.AnchoredPosition, label.Rect.Size * label.Transform.LocalScale.X);
        return (at.X - size.X / 2, at.X + size.X / 2, at.Y, at.Y + size.Y);
    }
}
