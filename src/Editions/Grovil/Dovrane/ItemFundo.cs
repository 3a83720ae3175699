/*
 * Covers an area with tiles in random colours and with soft shades, and draws it anew once its
 * size has changed and come to rest. Initialize reads style and colours, mixes the palette and
 * calls Build, which fixes the grid and starts the base class's step routines; these add tiles row
 * by row and small shades batch by batch. The steps read the grid from fields, so Build must set
 * those before it starts them. SoftSpot paints the shades.
 */
using System.Numerics;
using static Fairground.Runtime.ExtensionMethods;

namespace Fairground.Dovrane;

/// <summary>A backdrop that is drawn by lot: tiles in rows, with soft shades behind and in front of them.</summary>
public sealed class ItemFundo : ItemDovrane
{
    const int LargeShades = 2;
    const int ShadesInABatch = 10;
    const int BatchesBehind = 2;
    const int BatchesInFront = 6;
    const int UsualThickness = 10;

    /// <summary>The tiles go beyond the edges, at least that far.</summary>
    const int Margin = 300;

    /// <summary>So long the size rests before everything is drawn for it.</summary>
    const float SecondsOfRest = 0.3f;

    readonly List<Color> colors = [];
    readonly List<Box> squares = [];
    Color gradBack;
    Color gradFront;
    /// <summary>
    /// The size last seen, while width and height hold the one last drawn for, in whole units.
    /// </summary>
    Vector2 size;
    float rested;
    int columns;
    Vector2 baseSize;
    Vector2 startFrom;
    float thickness;
    int width;
    int height;

    /// <summary>How the tiles look.</summary>
    public enum Mode
    {
        Empty = 0,
        Square = 1,
        Border = 2,
        Wires = 3,
    }

    public Mode Style { get; private set; } = Mode.Square;

    public SceneObject? SquaresParent { get; set; }

    public SceneObject? GradientBackParent { get; set; }

    public SceneObject? GradientFrontParent { get; set; }

    public Plain? Background { get; set; }

    public float ColorVarianceValue { get; set; } = 0.1f;

    public int ColorVarianceCount { get; set; } = 2;

    public override UIItemType ItemType => UIItemType.ItemFundo;

    /// <summary>Takes the style and the colours, and draws.</summary>
    public override void Initialize(params object?[] parameters)
    {
        base.Initialize(parameters);
        if (parameters.Get<QeltParams>() is not { } look)
            return;
        Style = look.Get<Mode>();
        // A missing or negative thickness counts as none given, and the usual 10 is taken.
        thickness = look.GetByID<Vector2>("CustomSize").X is var given and > 0 ? given : UsualThickness;
        var ground = look.GetByID<Color>("ColorBgr");
        (Background!.Top, Background.Bottom) = (ground, ground);
        // The palette starts halfway between the main colour and the ground, which keeps the tiles
        // close to their backdrop.
        ChoosePalette(Color.Lerp(look.GetByID<Color>("ColorMain"), ground, 0.5f));
        (gradBack, gradFront) = (look.GetByID<Color>("ColorGradBack"), look.GetByID<Color>("ColorGradFront"));
        size = Rect.Size;
        Build(gradBack, gradFront);
    }

    protected override void OnUpdate()
    {
        // Each change sets the rest back to 0, so a window being dragged is not redrawn at every
        // step. Changes of less than a whole unit, or a return to the size already drawn, lead to
        // no redraw.
        if (Rect.Size != size)
            (size, rested) = (Rect.Size, 0);
        else if (((int)size.X, (int)size.Y) != (width, height) && (rested += Time.Delta) > SecondsOfRest)
            BuildAgain();
    }

    void BuildAgain()
    {
        squares.Clear();
        foreach (var layer in (SceneObject[])[SquaresParent!, GradientBackParent!, GradientFrontParent!])
        {
            // Goes through a copy, since destroying a piece may change the list of children.
            foreach (var piece in layer.Children.ToArray())
                piece.Destroy();
        }
        Build(gradBack, gradFront);
    }

    /// <summary>Lets one tile after the other go, a second apart. No game uses it yet.</summary>
    public void DropSquares() => RepeatCustomAction((_, _, _) => DropSquare(), squares.Count, 1);

    static void DropSquare() { }

    void ChoosePalette(Color first)
    {
        colors.Clear();
        colors.Add(first);
        for (var i = 0; i < ColorVarianceCount; i++)
        {
            // One factor for all three channels keeps their proportions, unless one is clamped:
            // 1.1 turns 0.5 into 0.55, but 0.95 into 1. The first colour stays as it is, so the
            // default count of 2 gives a palette of three.
            var light = 1 + GetRandomF(ColorVarianceValue, true);
            colors.Add(new Color(
                Math.Clamp(first.R * light, 0, 1), Math.Clamp(first.G * light, 0, 1), Math.Clamp(first.B * light, 0, 1), first.A));
        }
    }

    void Build(Color back, Color front)
    {
        (width, height) = ((int)Rect.Width, (int)Rect.Height);
        // The size is noted before this exit, so OnUpdate does not try again and again with an
        // area that is too narrow.
        if (width < 10)
            return;
        // Tiles are square. A width of 1080 gives 108 plus ten times a draw from GetRandom(10);
        // the check above keeps the first part at 1 or more.
        baseSize = new(width / 10 + 10 * GetRandom(width / 100));
        var (px, py) = (MarginOf(width, baseSize.X), MarginOf(height, baseSize.Y));
        columns = px + (int)(width / baseSize.X);
        var rows = py + (int)(height / baseSize.Y);
        // Half of the extra tiles go beyond each edge. With a width of 1080 and tiles of 108, px
        // is 4 and columns is 14, so x starts at -540 - 216 = -756 and the last column stands at
        // 648, before the random shift below.
        startFrom = new(-width / 2 - px * 0.5f * baseSize.X, py * 0.5f * baseSize.Y + height / 2 - baseSize.Y);
        startFrom += new Vector2(GetRandom((int)baseSize.X / 2), GetRandom((int)baseSize.Y / 2));
        // An interval of 0 means one row per frame. The empty style leaves out the tiles only; the
        // shades still come.
        if (Style != Mode.Empty)
            RepeatAction(rows, 0);
        var (least, most) = (Math.Min(width, height), Math.Max(width, height));
        for (var i = 0; i < LargeShades; i++)
        {
            Shade(GradientFrontParent!, LargeShade(), new(GetRandom(width / 3, true), GetRandom(height / 4, true)), front);
            Shade(GradientBackParent!, LargeShade(), new(GetRandom(width / 3, true), GetRandom(height / 4, true)), back);
        }
        // The large shades above are all added within this call. The small ones come ten per
        // frame: 20 behind the tiles and 60 in front, where they are smaller and fainter.
        RepeatCustomAction((_, _, _) => ScatterShades(GradientBackParent!, least / 3, 0.2f), BatchesBehind, 0);
        RepeatCustomAction((_, _, _) => ScatterShades(GradientFrontParent!, least / 5, 0.035f), BatchesInFront, 0);

        Vector2 LargeShade() => new(least + GetRandom(least / 3, true), most * 1.5f);
    }

    /// <summary>In tiles, and even.</summary>
    static int MarginOf(int length, float tile)
    {
        // With a length of 1080 and tiles of 108, 360 / 108 is cut to 3 and made 4. An even number
        // lets Build shift the grid by half of it and still move by whole tiles.
        var tiles = (int)(Math.Max(Margin, length / 3) / tile);
        return tiles + tiles % 2;
    }

    /// <summary>Draws one row of tiles.</summary>
    protected override void RepeatedAction(int row, int count, float interval)
    {
        for (var column = 0; column < columns; column++)
        {
            var place = startFrom + new Vector2(baseSize.X * column, -baseSize.Y * row);
            switch (Style)
            {
                case Mode.Wires:
                    BuildWires(row, column, place);
                    break;
                case Mode.Border:
                    // Each place gets just one line, either upright and one tile high or flat and
                    // one tile wide.
                    Tile(place, _50x50() ? new(thickness, baseSize.Y) : new(baseSize.X, thickness));
                    break;
                case Mode.Square:
                    Tile(place, baseSize);
                    break;
            }
        }
    }

    /// <summary>A loose lattice: each wire is three tiles long.</summary>
    void BuildWires(int row, int column, Vector2 place)
    {
        // In each block of three by three places, upright wires start in the first row at columns
        // 0 and 1, flat ones in the first column at rows 0 and 1. Each is shifted at random along
        // its own length only, so the spacing between parallel wires stays.
        var length = 3 * baseSize.X;
        if (row % 3 == 0 && column % 3 != 2)
            Tile(place + new Vector2(0, GetRandom(100, true)), new(thickness, length));
        if (row % 3 != 2 && column % 3 == 0)
            Tile(place + new Vector2(GetRandom(100, true), 0), new(length, thickness));
    }

    void Tile(Vector2 place, Vector2 size)
    {
        // The look is white so that the tint alone decides the colour.
        var tile = new Box { Look = new(Color.White) { Radius = 2 }, IsSolid = false, Tint = colors.RandomElement() };
        Put(SquaresParent!, tile, place, size);
        squares.Add(tile);
    }

    void ScatterShades(SceneObject parent, int largest, float strength)
    {
        for (var i = 0; i < ShadesInABatch; i++)
            Shade(
                parent,
                new(GetRandom(largest) + 50, GetRandom(largest) + 50),
                new(GetRandom(width / 2, true), GetRandom(height / 2, true)),
                Color.Black.WithAlpha(strength));
    }

    static void Shade(SceneObject parent, Vector2 size, Vector2 place, Color color) =>
        Put(parent, new SoftSpot { Tint = color }, place, size).Rect!.LocalEulerAngles = new(0, 0, GetRandom(90, true));

    static SceneObject Put(SceneObject parent, Element element, Vector2 place, Vector2 size)
    {
        var thing = new SceneObject("Piece") { element };
        (thing.Rect!.AnchoredPosition, thing.Rect.SizeDelta) = (place, size);
        parent.Add(thing);
        return thing;
    }
}

/// <summary>A spot without an edge.</summary>
public sealed class SoftSpot : Element
{
    const int Rings = 9;

    /// <summary>
    /// Made once and shared by all spots; it is white, so each spot's tint colours it.
    /// </summary>
    static readonly Picture shade = MakeShade();

    protected override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color) =>
        painting.Picture(place, size, shade, color);

    static Picture MakeShade()
    {
        var sketch = new Sketch();
        // Circles around one centre lie on top of each other, with radii from about 5.6 to 50. The
        // middle is covered nine times and the rim once, which makes the spot fade outwards.
        for (var ring = 1; ring <= Rings; ring++)
            sketch.Flat(Sketch.Circle(50, 50, 50f * ring / Rings), 0xFFFFFF, 1.4f / Rings);
        return sketch.ToPicture("shade");
    }
}
