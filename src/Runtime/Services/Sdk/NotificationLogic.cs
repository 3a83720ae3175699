namespace Fairground.Runtime;

/// <summary>What the system of a phone can do with messages.</summary>
public interface INotificationLogic
{
    void Start();

    void Destroy();

    void UnShedule();

    void UnShedule(int notificationId);

    void Shedule(string channelId, string title, string text, int minutes);
}

/// <summary>Stands in for the phones' systems, which aren't here: nothing is shown.</summary>
public class NotificationLogic : INotificationLogic
{
    public virtual void Start() { }

    public virtual void Destroy() { }

    public virtual void UnShedule() { }

    public virtual void UnShedule(int notificationId) { }

    public virtual void Shedule(string channelId, string title, string text, int minutes) { }
}

public sealed class AndroidNotificationLogic : NotificationLogic;

public sealed class iOSNotificationLogic : NotificationLogic;
