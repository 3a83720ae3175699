using System.Numerics;
using System.Text;

namespace Fairground.Runtime;

/// <summary>One element of a view. What doesn't fit it, as a picture for a text, is logged and changes nothing.</summary>
public sealed class QeltWidget : ITakesOver
{
    const float DefaultAnimationTime = 0.5f;

    float animTime;
    int soundVar;

    public QeltWidget(Element widget) => Widget = widget;

    // For copies.
    internal QeltWidget() => Widget = null!;

    public Element Widget { get; private set; }

    public Label? Text => Widget as Label;

    /// <summary>Every label can show rich text.</summary>
    public Label? TextTM => Text;

    public Image? Image => Widget as Image;

    public bool IsText => Widget is Label;

    public bool IsImage => Widget is Image;

    public string Name => Widget.Name;

    public RectTransform Rect => Widget.Rect;

    /// <summary>The text that was set last.</summary>
    public string Key { get; private set; } = "";

    /// <summary>What its label shows.</summary>
    public string TextValue => Text?.Text ?? "component is not of type Text";

    /// <summary>How it likes to change. Nothing waits for that: what is set is seen at once.</summary>
    public WidgetAnimation Anim { get; set; }

    public int Speed { get; set; }

    /// <summary>Also where the change is too small to be seen.</summary>
    public bool AlwaysAnimate { get; set; }

    /// <summary>How many steps a text takes that is typed.</summary>
    public int AnimationSteps { get; set; }

    /// <summary>How often a text that is typed could have clicked so far: a fast one does so every few letters.</summary>
    public int Counter { get; private set; }

    /// <summary>In seconds. Without a speed it has some anyway.</summary>
    public float Time
    {
        get => animTime == 0 && Speed == 0 ? DefaultAnimationTime : animTime;
        set => animTime = value;
    }

    /// <summary>A number that its text shows.</summary>
    public int ValueIncrement
    {
        get;
        set
        {
            field = value;
            SetText($"{value}");
        }
    }

    /// <summary>How much of a picture that fills up is shown, from 0 to 1.</summary>
    public float Fill
    {
        get => Image is { FillDirection: not null } image ? image.FillAmount : 0;
        set
        {
            if (Image is { FillDirection: not null } image)
                image.FillAmount = value;
            else
                Refuse($"fill {value}");
        }
    }

    public void SetText(string text)
    {
        if (Text is not { } label)
        {
            Refuse($"text '{text}'");
            return;
        }
        Key = label.Text = text;
    }

    /// <summary>Shows a text that isn't the one to remember, as while it is being typed.</summary>
    public void SetTextDirect(string text)
    {
        if (Text is not { } label)
        {
            Refuse($"text '{text}'");
            return;
        }
        var stepsPerClick = Speed != 0 ? Speed / 10 : (int)(AnimationSteps / Time) / 5;
        if (Anim == WidgetAnimation.Typing && label.Text.Length < text.Length && ++soundVar >= stepsPerClick)
            (soundVar, Counter) = (0, Counter + 1);
        label.Text = text;
    }

    public void SetFill(float fill) => Fill = fill;

    /// <summary>A small picture by its name.</summary>
    public void SetImage(string spriteName, bool setNativeSize = false) =>
        SetImage(QeltToolBox.LoadSprite(spriteName), setNativeSize);

    /// <summary>The text of a drawing, as all pictures are.</summary>
    public void SetImage(byte[] image, bool setNativeSize = false) =>
        SetImage(new Picture(Name, Encoding.UTF8.GetString(image)), setNativeSize);

    /// <summary>The picture that the texture shows. One that code has painted is for surfaces alone.</summary>
    public void SetImage(Texture texture, bool setNativeSize = false)
    {
        if (texture.Picture is { } picture)
            SetImage(picture, setNativeSize);
        else
            Refuse($"texture '{texture.Name}'");
    }

    public void SetImage(Picture? sprite, bool setNativeSize = false)
    {
        if (Image is not { } image)
        {
            Refuse($"picture '{sprite}'");
            return;
        }
        image.Picture = sprite;
        if (setNativeSize)
            image.UseNaturalSize();
    }

    void Refuse(string value) =>
        QeltDebug.Warning(DebugType.Widget, "{0} is no place for the {1}: it is a {2}", Name, value, Widget.GetType().Name);

    void ITakesOver.TakeOver(object original, Copier copier)
    {
        var other = (QeltWidget)original;
        Widget = copier.Reference(other.Widget)!;
        (Key, Anim, Speed, animTime) = (other.Key, other.Anim, other.Speed, other.animTime);
        (AlwaysAnimate, AnimationSteps) = (other.AlwaysAnimate, other.AnimationSteps);
    }

    // Its colour and where it is. Relative values are added to the present ones.

    public Color Color { get => Widget.Tint; set => SetColor(value, withAlpha: true); }

    public float Alpha { get => Color.A; set => Color = Color.WithAlpha(value); }

    public Vector2 Position { get => Rect.AnchoredPosition; set => SetPos(value); }

    public Vector2 Scale { get => Rect.LocalScale.AsVector2(); set => SetScale(value); }

    public Vector2 Size { get => Rect.SizeDelta; set => SetSize(value); }

    /// <summary>In degrees.</summary>
    public Vector3 Rotation { get => Rect.LocalEulerAngles; set => SetRot(value); }

    public void SetColor(Color color, bool withAlpha = false) =>
        Widget.Tint = withAlpha ? color : color.WithAlpha(Color.A);

    public void SetPos(Vector2 pos, bool relative = false)
    {
        Rect.AnchoredPosition = relative ? Position + pos : pos;
        Rect.LocalPosition = Rect.LocalPosition with { Z = 0 };
    }

    public void SetXPos(float x, bool relative = false) => SetPos(new(relative ? Position.X + x : x, Position.Y));

    public void SetYPos(float y, bool relative = false) => SetPos(new(Position.X, relative ? Position.Y + y : y));

    /// <summary>Never less than nothing.</summary>
    public void SetScale(Vector2 scale, bool relative = false) =>
        Rect.LocalScale = new(Vector2.Max(relative ? Scale + scale : scale, Vector2.Zero), 1);

    /// <inheritdoc cref="SetScale"/>
    public void SetSize(Vector2 size, bool relative = false) =>
        Rect.SizeDelta = Vector2.Max(relative ? Size + size : size, Vector2.Zero);

    public void SetRot(Vector3 rotation, bool relative = false) =>
        Rect.LocalEulerAngles = relative ? Rotation + rotation : rotation;
}
