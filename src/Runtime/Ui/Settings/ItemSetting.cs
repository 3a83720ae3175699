using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Something that can be told in a name and a value, such as how fast a tank is.</summary>
public sealed class ItemSetting : UIBase, IUIItem
{
    public int ID { get; set; }

    public Label? Key { get; set; }

    public Label? Value { get; set; }

    public UIItemType ItemType => UIItemType.ItemSetting;

    public void Initialize(object?[] parameters)
    {
        Move(parameters.Int());
        if (parameters.Str().IsNullOrEmpty())
            Show($"i{parameters.Get<SettingName>()}", parameters.Get<Clamper>()?.ToString(parameters.Get<SettingName>()));
        else
            Show(parameters.Str()!, parameters.Get<string>(1));
    }

    public void Move(int index) => Rect.AnchoredPosition = new Vector2(0, -Height * index);

    public void DestroySelf() => Object.Destroy();

    void Show(string key, string? value)
    {
        Key?.ShowKey(key);
        Value?.Text = value ?? "";
    }
}
