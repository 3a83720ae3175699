/*
 * Shows a running event as a menu row and counts its remaining time down second by second. Init
 * fills the row and calls UpdateTimer, which writes the time and starts NextSecond; that waits a
 * second and calls UpdateTimer again. When no time is left the row destroys itself. A press hands
 * the event to the event page.
 */
namespace Fairground.Rookmere;

/// <summary>The present event in the menu, with the time that is left of it.</summary>
public sealed class ItemEventPellix : UIBase, IUIItem
{
    DataGameEvent? dataEvent;
    Routine? timeUpdate;

    public Image? Icon { get; set; }

    public Label TimeLeftText { get; set; } = null!;

    public Label? EventName { get; set; }

    public UIItemType ItemType => UIItemType.ItemEvent;

    public void Initialize(params object?[] parameters) => Init(parameters.Get<DataGameEvent>());

    public void Init(DataGameEvent? next)
    {
        dataEvent = next;
        // With null the old texts stay, but a countdown still under way finds no event at its next
        // turn and removes the row.
        if (next is null)
            return;
        Icon.Show(next.Reference?.Icon ?? "");
        EventName?.ShowKey(next.Reference?.Name);
        UpdateTimer();
        Object.MoveToBack();
    }

    public void StopUpdate() => timeUpdate?.Stop();

    public void OpenEventWindow() => StaticType.UI.Reaction(Message.RequestPage, Page.Event, UI?.CurrentPage, dataEvent);

    public void DestroySelf() => Object.Destroy();

    void UpdateTimer()
    {
        // Ends the wait still pending, so that a second Init can't leave two countdowns running
        // side by side.
        StopUpdate();
        if (dataEvent is not { TimeLeft: > 0 and var left })
        {
            DestroySelf();
            return;
        }
        TimeLeftText.Text = left.ToTime();
        if (Object.IsActive)
            timeUpdate = Run(NextSecond());
    }

    IEnumerator<Wait> NextSecond()
    {
        yield return Wait.Seconds(1);
        UpdateTimer();
    }

    [Template("UI/Items/ItemType/ItemEvent")]
    static SceneObject Row()
    {
        var row = MenuCards.Timed(null, "", out var name, out var left).Runs<ItemEventPellix>(static item => item.OpenEventWindow());
        return row.As(out Image icon).With(new ItemEventPellix { Icon = icon, TimeLeftText = left, EventName = name });
    }
}
