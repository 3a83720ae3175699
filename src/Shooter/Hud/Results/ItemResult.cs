/*
 * Shows one statistic of the match as a row: the parameter set on it decides the caption, and
 * WindowResult finds the row by that parameter and hands it the finished text.
 */
using System.Numerics;

namespace Fairground.Shooter;

/// <summary>One of the player's numbers at the end of a match.</summary>
public sealed class ItemResult : UIBase, IUIItem
{
    public StatisticParameter Parameter { get; set; } = StatisticParameter.None;

    public Label? Label { get; set; }

    public Label? Value { get; set; }

    [NotAuthored]
    public int ID { get; set; }

    public UIItemType ItemType => UIItemType.ItemResult;

    public void Initialize(object?[] parameters) { }

    public void Move(int index) => Rect.AnchoredPosition = new Vector2(0, -Height * index);

    public void DestroySelf() => Object.Destroy();

    public void Set(string text)
    {
        // The parameter's name in capitals is the key, so Experience asks for EXPERIENCE.
        Label?.ShowKey($"{Parameter}".ToUpperInvariant());
        Value?.Text = text;
    }
}
