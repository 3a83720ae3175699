namespace Fairground.Rookmere;

/// <summary>A mark on a button of the menu, and the notice that says why it is there: once for as long as the mark stays.</summary>
public sealed class MenuMarker : UIBase
{
    const float NoticeSeconds = 2;

    /// <summary>The path of the notice's picture.</summary>
    public string Icon { get; set; } = "";

    /// <summary>The key of what it says.</summary>
    public string Message { get; set; } = "";

    public void Show(bool isShown)
    {
        if (isShown && !Object.Active)
            GameInformer?.Create(GameNotification.Base, 1, Icon, Message, NoticeSeconds);
        Object.Active = isShown;
    }
}
