using System.Diagnostics.CodeAnalysis;

namespace Fairground.Runtime;

/// <summary>A message for later. Title and text are keys, or texts as they stand.</summary>
public sealed class Notification
{
    public string Title { get; set; } = "";

    public string Text { get; set; } = "";

    /// <summary>From now on.</summary>
    public int Minutes { get; set; } = 1;

    public string ChannelId { get; set; } = "";

    public void Shedule() =>
        StaticType.NotificationsEngine.Instance<INotifications>()?.Shedule(ChannelId, Title, Text, Minutes);
}

/// <summary>Replaces what an earlier run has scheduled by what this one wants. Only phones show anything.</summary>
public class NotificationSystem : StaticBehaviour, INotifications
{
    public List<Notification> StartNotifications { get; } = [];

    public override StaticType StaticType => StaticType.NotificationsEngine;

    /// <summary>The phone's system; null on machines that show nothing.</summary>
    internal INotificationLogic? Logic { get; set; }

    public void Shedule(string channelId, string title, string text, int minutes) =>
        Logic?.Shedule(channelId, title.Translate(), text.Translate(), minutes);

    public void UnShedule() => Logic?.UnShedule();

    protected override void OnWake()
    {
        base.OnWake();
        Logic = Platform.Kind switch
        {
            PlatformKind.IOS => new iOSNotificationLogic(),
            PlatformKind.Android => new AndroidNotificationLogic(),
            _ => null,
        };
    }

    protected override void OnStart()
    {
        Logic?.Start();
        UnShedule();
        foreach (var notification in StartNotifications)
            notification.Shedule();
    }

    protected override void OnDestroy() => Logic?.Destroy();
}

/// <summary>Leaves alone what was scheduled before. No game uses it yet.</summary>
public sealed class AndroidNotificationSystem : NotificationSystem
{
    [SuppressMessage("Bases", "FAIR007", Justification = "It begins with nothing.")]
    protected override void OnStart() { }
}
