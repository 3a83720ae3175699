using System.Numerics;
using static Fairground.Runtime.QeltAnimation;
using Type = Fairground.Runtime.QeltAnimation.Type;

namespace Fairground.Runtime;

/// <inheritdoc cref="QeltTweenable"/>
public interface ITweenable
{
    Image? Image { get; }

    Label? Text { get; }

    /// <summary>The element; null for a view as a whole.</summary>
    Element? Graphic { get; }

    RectTransform Rect { get; }

    /// <summary>Fades all that lies below as well.</summary>
    CanvasGroup? Group { get; }

    bool IsText { get; }

    bool IsGraphic { get; }

    string Name { get; }
}

/// <summary>What an animation changes: one element of a view or, without an element, the view as a whole.</summary>
public sealed class QeltTweenable(RectTransform rect, Element? graphic = null) : ITweenable
{
    public Image? Image => graphic as Image;

    public Label? Text => graphic as Label;

    /// <summary>Every label can show rich text.</summary>
    public Label? TextTM => Text;

    public Element? Graphic => graphic;

    public RectTransform Rect => rect;

    public CanvasGroup? Group => rect.Get<CanvasGroup>();

    public bool IsText => Text is not null;

    public bool IsGraphic => graphic is not null;

    public string Name => rect.Name;

    /// <summary>Colours and sizes are those of elements; a view has none of its own.</summary>
    public bool Has(Type type) => graphic is not null || type is not (Type.Color or Type.Size);

    public Vector4 Read(Type type) => type switch
    {
        Type.Alpha => new(Alpha, 0, 0, 0),
        Type.Scale => new(rect.LocalScale, 0),
        Type.Move => new(rect.AnchoredPosition, rect.LocalPosition.Z, 0),
        Type.Spin => new(rect.LocalEulerAngles, 0),
        Type.Color => graphic?.Tint.ToVector() ?? default,
        _ => new(rect.SizeDelta, 0, 0),
    };

    public void Write(Type type, Vector4 value)
    {
        switch (type)
        {
            case Type.Alpha:
                Alpha = value.X;
                break;
            case Type.Scale:
                rect.LocalScale = Item.ParseScale(value);
                break;
            case Type.Move:
                rect.AnchoredPosition = value.AsVector2();
                rect.LocalPosition = rect.LocalPosition with { Z = value.Z };
                break;
            case Type.Spin:
                rect.LocalEulerAngles = Item.ParseSpin(value);
                break;
            case Type.Color:
                graphic?.Tint = Item.ParseColor(value);
                break;
            default:
                rect.SizeDelta = Item.ParseSize(value);
                break;
        }
    }

    // A view gets a group as soon as it needs it.
    float Alpha
    {
        get => Group?.Alpha ?? graphic?.Tint.A ?? 1;
        set
        {
            if (graphic is not null && Group is null)
                graphic.Tint = graphic.Tint.WithAlpha(value);
            else
                rect.Object.GetOrAdd<CanvasGroup>().Alpha = value;
        }
    }
}
