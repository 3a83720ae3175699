/*
 * Shows a fighter's name and picture as one cell of a horizontal row, where its ID is also its
 * place.
 */
using System.Numerics;

namespace Fairground.Shooter;

/// <summary>A fighter to choose.</summary>
public sealed class ItemUnit : UIBase, IUIItem
{
    const float Gap = 12;

    public int ID { get; set; }

    public Label? Title { get; set; }

    public Image? Icon { get; set; }

    public UIItemType ItemType => UIItemType.ItemUnit;

    public void Initialize(object?[] parameters)
    {
        ID = parameters.Int();
        Move(ID);
        Title?.ShowKey(parameters.Str());
        Icon.Show($"Textures/Units/{parameters.Get<string>(1)}");
    }

    /// <summary>
    /// Index 0 lies at the start; with a Width of 100, index 2 lies at (100 + 12) * 2 = 224.
    /// </summary>
    public void Move(int index) => Rect.AnchoredPosition = new Vector2((Width + Gap) * index, 0);

    public void DestroySelf() => Object.Destroy();
}
