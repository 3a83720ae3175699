namespace Fairground.Rookmere;

/// <summary>A line between two pictures. No game uses it yet.</summary>
public sealed class ItemOfferView : UIBase, IUIItem
{
    public Image? LeftIcon { get; set; }

    public Label? MiddleText { get; set; }

    public Image? RightIcon { get; set; }

    public UIItemType ItemType => UIItemType.ItemOfferView;

    public void Initialize(params object?[] parameters) =>
        Init(parameters.Get<string>(), parameters.Get<string>(1), parameters.Get<string>(2));

    /// <summary>The paths of the pictures, and a key. What is empty stays as it is.</summary>
    public void Init(string? leftIcon, string? text, string? rightIcon)
    {
        LeftIcon.Show(leftIcon ?? "");
        RightIcon.Show(rightIcon ?? "");
        if (!text.IsNullOrEmpty())
            MiddleText?.ShowKey(text);
    }

    public void DestroySelf() => Object.Destroy();
}
