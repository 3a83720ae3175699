namespace Fairground.Engine;

partial class Widgets
{
    public static SceneObject Button(string key, Picture? icon = null) => Button(Look.Button, key, icon);

    /// <summary>The one thing that the player most likely wants to do on this screen.</summary>
    public static SceneObject MainButton(string key, Picture? icon = null) => Button(Look.Main, key, icon);

    /// <summary>A picture to press, with a word below it or without.</summary>
    public static SceneObject IconButton(Picture icon, string key = "") => IconButton(Look.Button, icon, key);

    static SceneObject IconButton(UiSurface surface, Picture icon, string key)
    {
        var face = key.Length == 0
            ? Column(Picture(icon, 64))
            : Column(Picture(icon, 72), Caption(key, 32)).Spaced(4);
        var button = Pressable(new Button(), surface, face, key.Length == 0 ? icon.ToString() : key);
        return key.Length == 0 ? button.Size(112, 112) : button.Size(220, 152).AtLeast(120, 152);
    }

    /// <summary>How much of a card's side its close button covers, with a little air.</summary>
    const float CloseButtonReach = 108;

    /// <summary>Stands at the corner of its card.</summary>
    public static SceneObject CloseButton() => IconButton(Look.Close, Icons.Close, "").Named("Close").At(Spot.TopRight, -20, -20);

    static SceneObject Button(UiSurface surface, string key, Picture? icon) =>
        Pressable(new Button(), surface, icon is null ? Row(Caption(key)) : Row(Picture(icon, 64), Caption(key)), key)
            .Size(320, 128).Grows(1, 0).AtMost(600, -1);

    /// <summary>A box that moves under the finger, with its face on it.</summary>
    static SceneObject Pressable(Clickable control, UiSurface surface, SceneObject face, string name)
    {
        var box = surface.Box!;
        face.Named("Face").Padded(new(28, 8, 28, 8 + box.Lip)).Filling().Add(new RestingFade());
        return On(surface, new SceneObject(name)
        {
            control,
            new Box { Look = box },
            new PressMotion { Face = face.Rect, Awake = box, Resting = Look.Resting with { Radius = box.Radius, Lip = box.Lip } },
            new ClickSound { Sound = Look.Press },
            face,
        }).AtLeast(Touchable, Touchable);
    }
}
