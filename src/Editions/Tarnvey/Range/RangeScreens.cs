namespace Fairground.Tarnvey;

/// <summary>The first page, and what lies over the range while one shoots.</summary>
static class RangeScreens
{
    const float GlassWidth = 980, Surround = 700;

    static readonly Picture cross = new Sketch()
        .Bar("M50 22V38M50 62V78M22 50H38M62 50H78", 0xFFFFFF, 4)
        .Flat(Sketch.Circle(50, 50, 2.4f), 0xFFFFFF)
        .ToPicture("cross");

    static readonly BoxLook plate = new(Theme.Look.Deep.WithAlpha(0.7f)) { Radius = 22 };

    [Template("UI/Parts/Battle/Range")]
    static SceneObject Shooting()
    {
        var score = Row(Caption("", 44).As(out Label hits)).With(new Box { Look = plate });
        var ammunition = Column(Caption("", 40).As(out Label rifle), Caption("", 60).As(out Label rounds)).With(new Box { Look = plate });
        score.Get<LineLayout>()!.Padding = ammunition.Get<LineLayout>()!.Padding = new Margins(32, 12);
        var mark = Caption("", 64).As(out Label damage);
        return new()
        {
            new WindowRange { Pages = { Page.Battle }, HideOnStart = false },
            Picture(cross, 110).As(out Image sight).With(new Crosshair { Image = sight }).Named("Cross").At(Spot.Middle),
            Glass(),
            Hud(
                score.At(Spot.Top),
                ammunition.At(Spot.BottomRight),
                mark.Named("Damage").At(Spot.Middle, 0, 110)).With(new RangeNumbers { Hits = hits, Rifle = rifle, Rounds = rounds, Damage = damage }),
        };
    }

    /// <summary>A round view, a thin cross, and nothing else.</summary>
    static SceneObject Glass()
    {
        const float size = GlassWidth + 2 * Surround;
        var black = Color.Hex(0x0C0A0C);
        var ring = new BoxLook(Color.Clear) { Radius = size / 2, Border = Surround, BorderColor = black };
        return new SceneObject("Glass")
        {
            new PanelCrosshair(),
            new SceneObject("Ring") { new Box { Look = ring, IsSolid = false } }.Size(size, size).At(Spot.Middle),
            Line(GlassWidth, 3),
            Line(3, GlassWidth),
        }.Filling();

        SceneObject Line(float width, float height) =>
            new SceneObject("Line") { new Box { Look = new(black), IsSolid = false } }.Size(width, height).At(Spot.Middle);
    }
}

/// <summary>Nothing happens on it but what its buttons say.</summary>
public sealed class WindowRange : Window;
