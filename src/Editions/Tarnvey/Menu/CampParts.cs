namespace Fairground.Tarnvey;

/// <summary>What the screens between the matches are made of.</summary>
static class CampParts
{
    /// <summary>All pages between two matches.</summary>
    public static readonly Page[] Pages = [Page.Base, Page.Equipment, Page.CloakRoom, Page.Shop, Page.GlobalMap];

    /// <summary>On the left, below who the player is. In an upright window his purse is there too.</summary>
    public static TurningSpot BelowAccount =>
        new() { Upright = Spot.TopLeft, UprightGap = new(0, 270), Wide = Spot.TopLeft, WideGap = new(0, 164) };

    public static readonly BoxLook Chosen = new(Color.Hex(0xE4EDB4), Color.Hex(0xD3E08E))
    {
        Radius = 24,
        Border = 6,
        BorderColor = Theme.Olive,
    };

    static readonly BoxLook ring = new(Color.Hex(0xFFF8EA)) { Radius = 27, Border = 5, BorderColor = Color.Hex(0xC9A877) };

    /// <summary>Parts at their places on a ground through which one still sees the camp.</summary>
    public static SceneObject Plate(float width, float height, params SceneObject[] parts) =>
        new SceneObject("Plate") { new Box { Look = Theme.Plate, IsSolid = false }, parts }.Size(width, height);

    /// <summary>For panels that leave the marksman his room.</summary>
    public static SceneObject Tight(this SceneObject panel) => panel.Padded(new(24, 20, 24, 36)).Spaced(12);

    /// <summary>One line of letters in a place of its own, where no layout moves it.</summary>
    public static SceneObject Say(
        string key, float size, float width, out Label label, Color? color = null, TextAlign align = TextAlign.Left)
    {
        var text = Caption(key, size).Size(width, size * 1.3f).As(out label);
        (label.Align, label.Tint, label.Look) = (align, color ?? Color.White, Theme.Outlined);
        return text;
    }

    /// <summary>Of several such rows one is chosen: it gets a frame and a check.</summary>
    public static SceneObject Choice(float width, float height, out Toggle toggle, params SceneObject[] parts)
    {
        var check = Picture(Icons.Check, 70).At(Spot.Right, 26);
        check.Get<Image>()!.Tint = Theme.Olive.Lighter(-0.15f);
        var surface = new UiSurface(Chosen, UiLook.Current.Ink);
        var front = new SceneObject("Front")
        {
            new Toggle(), new Box { Look = Chosen }, new ClickSound { Sound = UiLook.Current.Switch },
            new TabMotion { Off = surface, On = surface, Page = check },
            parts, check,
        }.Filling();
        toggle = front.Get<Toggle>()!;
        return new SceneObject("Choice")
        {
            new Box { Look = UiLook.Current.Slot.Box!, IsSolid = false },
            new SceneObject("Ring") { new Box { Look = ring, IsSolid = false } }.Size(54, 54).At(Spot.Right, 34),
            front,
        }.OnPanel().Size(width, height).AtLeast(width, height);
    }
}
