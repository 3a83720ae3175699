using System.Numerics;
using Type = Fairground.Runtime.QeltAnimation.Type;

namespace Fairground.Runtime;

/// <summary>What an animation changes: one element of a view or, without an element, the view as a whole.</summary>
public sealed class QeltTweenable(RectTransform rect, Element? graphic = null)
{
    public RectTransform Rect => rect;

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
                rect.LocalScale = new(value.X, value.Y, 1);
                break;
            case Type.Move:
                rect.AnchoredPosition = value.AsVector2();
                rect.LocalPosition = rect.LocalPosition with { Z = value.Z };
                break;
            case Type.Spin:
                rect.LocalEulerAngles = value.AsVector3();
                break;
            case Type.Color:
                graphic?.Tint = Color.FromVector(value);
                break;
            default:
                rect.SizeDelta = value.AsVector2();
                break;
        }
    }

    // A group fades all that lies below as well. A view gets one as soon as it needs it.
    float Alpha
    {
        get => rect.Get<CanvasGroup>()?.Alpha ?? graphic?.Tint.A ?? 1;
        set
        {
            if (graphic is not null && rect.Get<CanvasGroup>() is null)
                graphic.Tint = graphic.Tint.WithAlpha(value);
            else
                rect.Object.GetOrAdd<CanvasGroup>().Alpha = value;
        }
    }
}
