/*
 * Puts Face over the row that was pressed, keeps it within this object's rectangle and hides it
 * after the seconds that came with the message. Show always hides first, so a message without a
 * sender just closes the bubble. A press on Face closes it early.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Explains for a while what the player has pressed, right over it. One explanation replaces the other.</summary>
public sealed class DescriptionBubble : UIBase
{
    const float Above = 96, Margin = 20;

    Routine? showing;

    public Label NameText { get; set; } = null!;

    public Label DescriptorText { get; set; } = null!;

    public SceneObject Face { get; set; } = null!;

    /// <summary>Takes what a row has said with <see cref="Message.ShowDescription"/>.</summary>
    public void Show(object?[] parameters)
    {
        Hide();
        if (parameters.Get<RectTransform>() is not { } sender)
            return;
        DescriptorText.Text = (parameters.Str() ?? "").Translate();
        NameText.Text = (parameters.Get<string>(1) ?? "").Translate();
        Face.Active = true;
        // How far the middle of Face may go: with a width of 1000 and a face of 400 that is 500 -
        // 200 - 20 = 280 to either side.
        var area = Rect.Size / 2 - Face.Rect!.Size / 2 - new Vector2(Margin);
        var place = sender.Position - Rect.Position;
        Face.Rect.AnchoredPosition = Vector2.Clamp(new(place.X, place.Y + Above + Face.Rect.Height / 2), -area, area);
        showing = Run(HideLater(parameters.Get<float>()));
    }

    public void Hide()
    {
        // A timer left running would cut the next explanation short.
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
