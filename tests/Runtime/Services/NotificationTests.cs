/*
 * Starts a NotificationSystem whose Logic is a recording Phone and checks the order of the calls:
 * planned reminders are cleared first, then StartNotifications are planned.
 */
namespace Fairground.Runtime.Tests;

public sealed class NotificationTests
{
    sealed class Phone : NotificationLogic
    {
        public readonly List<string> Done = [];

        public override void UnShedule() => Done.Add("none");

        public override void Shedule(string channelId, string title, string text, int minutes) =>
            Done.Add($"{channelId}: {title}, {text} in {minutes}");
    }

    [Fact]
    public void Each_start_replaces_the_reminders_of_the_last()
    {
        using var game = new TestGame();
        var phone = new Phone();
        var system = new NotificationSystem { StartNotifications = { new() { ChannelId = "garden", Title = "Ripe!", Minutes = 90 } } };
        game.Add(new SceneObject { system });
        // Replaced before the first frame, so the calls made in that frame reach the recorder.
        system.Logic = phone;
        game.Frames(1);
        // Text was left unset, which leaves two spaces before "in".
        Assert.Equal(["none", "garden: Ripe!,  in 90"], phone.Done);
        StaticType.NotificationsEngine.Instance<INotifications>()!.UnShedule();
        Assert.Equal(3, phone.Done.Count);
    }
}
