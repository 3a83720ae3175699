/*
 * Turns a click on a shop category's button into a message and lets the shop mark the category by
 * colour. On start the tab adds the UI hub to its subscribers and finds its button; a click then
 * sends TabShopSelect with the tab and its item type. The click itself changes no colour: only
 * Open and Collapse do, so whoever hears the message has to call them.
 */
namespace Fairground.Runtime;

/// <summary>A category of a shop.</summary>
public interface IShopTabs
{
    void Collapse();

    void Open();

    void Show(bool showFlag);

    void SetEnabled(bool state);

    ItemShopType ItemType { get; }
}

/// <summary>The button that chooses a category of a shop. No game uses it yet.</summary>
public sealed class WindowTabs : UIBase, IShopTabs, ISender
{
    Button? tabButton;

    public ItemShopType ItemType { get; set; }

    public Color SelectionColor { get; set; } = Color.Hex(0xFFEB04);

    public Color BaseColor { get; set; } = Color.Hex(0x0000FF);

    /// <summary>Takes the colours.</summary>
    public Element? BodyImage { get; set; }

    public Subscribers Subscribers { get; } = new();

    [NotAuthored]
    public string Description { get => $"[Window tabs] {Name}"; set { } }

    public void Collapse() => BodyImage?.Tint = BaseColor;

    public void Open() => BodyImage?.Tint = SelectionColor;

    public void Show(bool showFlag) => Object.Active = showFlag;

    /// <summary>
    /// Without effect before OnStart has found the button; a state given earlier isn't kept.
    /// </summary>
    public void SetEnabled(bool state) => tabButton?.Interactable = state;

    protected override void OnStart()
    {
        if (StaticType.UI.Instance() is ISubscriber hub)
            Subscribers.Add(hub, this);
        tabButton = Get<Button>();
        tabButton?.Clicked.Add(OnClick);
    }

    void OnClick()
    {
        Log.Info($"[Window tab] {Name} clicked!", this);
        Subscribers.Tell(Message.TabShopSelect, [this, ItemType]);
    }
}
