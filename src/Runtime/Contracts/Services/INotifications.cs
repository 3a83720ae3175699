namespace Fairground.Runtime;

/// <summary>Messages that the device shows while the game is closed.</summary>
public interface INotifications
{
    void Shedule(string channelId, string title, string text, int minutes);

    /// <summary>Takes back all that haven't been shown yet.</summary>
    void UnShedule();
}
