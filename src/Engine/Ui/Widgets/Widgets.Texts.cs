namespace Fairground.Engine;

partial class Widgets
{
    public static SceneObject Title(string key) => Write(key, 64, FontWeight.Bold);

    /// <summary>Goes on in further lines where it needs them, and shrinks before it would be cut off.</summary>
    public static SceneObject Text(string key, float size = 40)
    {
        var text = Write(key, size, FontWeight.Regular);
        text.Get<Label>()!.Wraps = true;
        return text;
    }

    /// <summary>One line that is to be seen at a glance: numbers above all.</summary>
    public static SceneObject Caption(string key, float size = 44) => Write(key, size, FontWeight.Bold);

    public static SceneObject Picture(Picture? picture, float size = 96) => new SceneObject("Picture")
    {
        new Image { Picture = picture, KeepsShape = true, Tint = picture is { IsSign: true } ? Look.Open.Text : Color.White },
    }.Size(size, size).AtLeast(size, size);

    /// <summary>Begins at the left side and takes the whole width.</summary>
    public static SceneObject Left(this SceneObject text) => text.Align(TextAlign.Left);

    public static SceneObject Right(this SceneObject text) => text.Align(TextAlign.Right);

    static SceneObject Align(this SceneObject text, TextAlign align)
    {
        text.Get<Label>()!.Align = align;
        return text.Grows(1, 0);
    }

    static SceneObject Write(string key, float size, FontWeight weight) => new(key)
    {
        new Label
        {
            Key = key, FontSize = size, SmallestSize = size * 0.6f, Weight = weight,
            Tint = Look.Open.Text, Look = Look.Open.Lettering,
        },
    };

    /// <summary>Texts and signs that were meant for the background take the colours that the surface below them wants.</summary>
    static SceneObject On(UiSurface surface, SceneObject tree)
    {
        foreach (var child in tree.Children)
        {
            Recolor(child, surface);
            // What lies on a surface of its own has its colours already.
            if (child.Get<Element>() is not (Box or BarGauge))
                On(surface, child);
        }
        return tree;
    }

    static void Recolor(SceneObject thing, UiSurface surface)
    {
        var isSign = thing.Get<Image>() is { Picture.IsSign: true };
        if (thing.Get<Element>() is not { } element || element.Tint != Look.Open.Text || !(isSign || element is Label))
            return;
        element.Tint = surface.Text;
        if (element is Label label)
            label.Look = surface.Lettering;
    }
}
