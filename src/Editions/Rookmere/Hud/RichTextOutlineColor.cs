namespace Fairground.Rookmere;

/// <summary>Draws a line around a text. No game uses it yet.</summary>
public sealed class RichTextOutlineColor : Component
{
    public Color Color { get; set; } = Color.White;

    public float Thickness { get; set; }

    protected override void OnStart()
    {
        if (Get<Label>() is { } label)
            label.Look = (label.Look ?? new TextLook()) with { OutlineColor = Color, Outline = Thickness };
    }
}
