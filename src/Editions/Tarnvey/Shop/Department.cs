namespace Fairground.Tarnvey;

/// <summary>A shelf of the shop, on the tab that leads to it.</summary>
public sealed class Department : UIBase, IClick
{
    public ItemShopType[] Types { get; set; } = [];

    public bool IsToWear { get; set; }

    Toggle Tab => Get<Toggle>()!;

    WindowArmory? Window => GetAbove<WindowArmory>();

    /// <summary>Opens it anew, also when it is open.</summary>
    public void Choose()
    {
        if (Tab.IsOn)
            Open();
        else
            Tab.IsOn = true;
    }

    // Somebody may have asked for a part of it alone.
    void IClick.OnClick(PointerEvent pointer)
    {
        if (Tab.IsOn && Window?.Shows(this) == false)
            Open();
    }

    protected override void Init() => Tab.Changed.Add(isChosen =>
    {
        if (isChosen)
            Open();
    });

    void Open() => Window?.Open(this);
}
