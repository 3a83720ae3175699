using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>Explains for a while what the player has pressed, right over it. One explanation replaces the other.</summary>
public sealed class DescriptionBubble : UIBase
{
    const float Above = 96, Margin = 20;

    /// <summary>How many letters one reads in a second.</summary>
    const float ReadingSpeed = 18;

    Routine? showing;

    public Label NameText { get; set; } = null!;

    public Label DescriptorText { get; set; } = null!;

    public SceneObject Face { get; set; } = null!;

    /// <summary>It fills the page that it stands on.</summary>
    public static SceneObject Of(BoxLook look)
    {
        var text = Text("", 34).Size(460, 150).As(out Label words);
        var face = Column(Caption("", 40).As(out Label name), text).Named("Face").Padded(new(26, 16))
            .With(new Button()).With(new Box { Look = look });
        face.At(Spot.Middle).Active = false;
        return new SceneObject("Bubble") { new DescriptionBubble { NameText = name, DescriptorText = words, Face = face }, face }.Filling();
    }

    /// <summary>Asks the page of a row to explain it, for as long as one needs to read that.</summary>
    public static void Ask(UIBase row, string description, UIItemType type, string name) =>
        StaticType.UI.Reaction(Message.ShowDescription, row.Rect, description, description.Length / ReadingSpeed, type, name);

    /// <summary>Takes what a row has said with <see cref="Message.ShowDescription"/>.</summary>
    public void Show(object?[] parameters)
    {
        Hide();
        if (parameters.Get<RectTransform>() is not { } sender)
            return;
        DescriptorText.Text = (parameters.Str() ?? "").Translate();
        NameText.Text = (parameters.Get<string>(1) ?? "").Translate();
        Face.Active = true;
        var area = Rect.Size / 2 - Face.Rect!.Size / 2 - new Vector2(Margin);
        var place = sender.Position - Rect.Position;
        Face.Rect.AnchoredPosition = Vector2.Clamp(new(place.X, place.Y + Above + Face.Rect.Height / 2), -area, area);
        showing = Run(HideLater(parameters.Get<float>()));
    }

    public void Hide()
    {
        showing?.Stop();
        Face.Active = false;
    }

    protected override void OnStart() => Face.Get<Button>()?.Clicked.Add(Hide);

    IEnumerator<Wait> HideLater(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Face.Active = false;
    }
}
