namespace Fairground.Tarnvey;

/// <summary>What the pieces of the screen are made of.</summary>
static class HudParts
{
    /// <summary>A thing in one colour that stands out from the town, with something on it.</summary>
    public static SceneObject Plate(Color color, float width, SceneObject face)
    {
        const float height = 84;
        var look = new BoxLook(color.Lighter(0.14f), color)
        {
            Radius = 22,
            Lip = 7,
            Sheen = 0.22f,
            Shadow = 12,
            Border = 3,
            BorderColor = color.Lighter(-0.35f),
        };
        return new SceneObject("Plate") { new Box { Look = look, IsSolid = false }, face.Size(width - 24, height).At(Spot.Middle, 0, 3) }
            .Size(width, height).AtLeast(width, height);
    }

    /// <summary>Some parts beside each other on a ground through which one still sees the town.</summary>
    public static SceneObject Strip(params SceneObject?[] parts) =>
        Row(parts).With(new Box { Look = Theme.Plate, IsSolid = false }).Padded(new(20, 6)).Spaced(12);

    /// <summary>Written right over the town.</summary>
    public static SceneObject Say(string key, float size, out Label label)
    {
        var text = Caption(key, size).As(out label);
        label.Look = Theme.Outlined;
        return text;
    }

    /// <inheritdoc cref="Say(string, float, out Label)"/>
    public static SceneObject Say(string key, float size) => Say(key, size, out _);

    /// <summary>Keys by what the player reads on them.</summary>
    public static SceneObject KeyCap(params Key[] keys) => KeyCap(Input.NamesOf(keys));

    /// <summary>A key as it lies on the keyboard.</summary>
    public static SceneObject KeyCap(string letters)
    {
        var look = UiLook.Current.Button.Box! with { Radius = 14, Lip = 6, Shadow = 4 };
        var cap = Row(Caption("", 30).As(out Label label)).Named("Key").With(new Box { Look = look, IsSolid = false });
        (label.Tint, label.Look) = (UiLook.Current.Ink, null);
        // The one key with a name in every language.
        if (letters == $"{Key.Space}")
            label.Key = letters;
        else
            label.Text = letters;
        return cap.Padded(new(14, 4, 14, 10)).AtLeast(54, 54);
    }
}
