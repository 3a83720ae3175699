/*
 * Holds the drawings of the match, most of them as static pictures that are made once and then
 * shared. A Sketch is built up shape by shape, later ones lying over earlier ones, and ToPicture
 * closes it under a name; Edges and Glass are written as SVG text instead. Mouse is a method
 * because it has two forms, and it gives each its own name. Rifle isn't called from here: its
 * attribute ties it to a resource path, so the path matters more than the method's name.
 * Coordinates belong to each drawing's own canvas, so a shape can't be moved to another unscaled.
 */
namespace Fairground.Tarnvey;

/// <summary>What is drawn over the town during a match.</summary>
static class HudSigns
{
    /// <summary>The hat of whoever was hit in the head.</summary>
    public static readonly Picture Hat = new Sketch(line: 7)
        .Solid("M32 56V70Q50 92 68 70V56Z", 0xF3C6A0, shade: 4)
        .Solid("M8 52Q50 68 92 52Q84 40 72 42Q70 14 50 16Q30 14 28 42Q16 40 8 52Z", 0xF3E2B8, shade: 4)
        .Stroke("M30 43Q50 50 70 43", 0x8DB01E, 7)
        .ToPicture("hat");

    /// <summary>So many hats earn one.</summary>
    public static readonly Picture Medal = new Sketch(line: 7)
        .Solid("M22 6H44L56 46L40 56Z", 0xE2452C, shade: 4)
        .Solid("M78 6H56L44 46L60 56Z", 0xF06A4A, shade: 4)
        .Solid(Sketch.Circle(50, 66, 28), 0xF0B840, shade: 5)
        .Flat(Sketch.Star(50, 66, 17, 8, 5), 0xFFF0C0)
        .ToPicture("medal");

    /// <summary>For whoever was brought down.</summary>
    public static readonly Picture Plaster = new Sketch(line: 7)
        .Solid(Sketch.Box(6, 32, 88, 36, 18), 0xF0C79A, shade: 4)
        .Flat(Sketch.Box(34, 35, 32, 30, 4), 0xFFE9CF)
        .Flat(Sketch.Circle(44, 44, 3) + Sketch.Circle(56, 44, 3) + Sketch.Circle(44, 56, 3) + Sketch.Circle(56, 56, 3), 0xC98A5C)
        .Turned(-35)
        .ToPicture("plaster");

    /// <summary>For what there is to do.</summary>
    public static readonly Picture Target = new Sketch(line: 7)
        .Solid(Sketch.Circle(50, 50, 42), 0xFBEFD6, shade: 4)
        .Flat(Sketch.Circle(50, 50, 29), 0xE2452C)
        .Flat(Sketch.Circle(50, 50, 17), 0xFBEFD6)
        .Flat(Sketch.Circle(50, 50, 7), 0xE2452C)
        .ToPicture("target");

    /// <summary>
    /// Drawn on a canvas of 60 by 100, with everything centred on x = 30. The tip ends at 46, where
    /// the case begins, and the base starts at 84 while the case runs to 86, so the two overlap and
    /// leave no gap. Magazine tints the whole picture: white leaves these colours as they are, and
    /// its dark tint marks a spent round.
    /// </summary>
    public static readonly Picture Bullet = new Sketch(60, 100, line: 7)
        .Solid("M10 46Q10 16 30 6Q50 16 50 46Z", 0xE2894B, shade: 5)
        .Solid("M10 46H50V86H10Z", 0xF5BE4A, shade: 5)
        .Solid("M6 84H54V94H6Z", 0xD99A2B, shade: 2)
        .Light("M20 54V76")
        .ToPicture("bullet");

    /// <summary>White, to be coloured: nothing in the middle, and all of it at the edges.</summary>
    public static readonly Picture Edges = new("red edges",
        "<svg viewBox='0 0 192 108'><defs><radialGradient id='a' cx='.5' cy='.5' r='.72'>"
        + "<stop offset='.55' stop-color='#fff' stop-opacity='0'/><stop offset='1' stop-color='#fff' stop-opacity='.85'/>"
        + "</radialGradient></defs><rect width='192' height='108' fill='url(#a)'/></svg>");

    /// <summary>
    /// Four bars, each 18 long, that leave the middle open from 36 to 64, with a dot of radius 2.6
    /// at 50, 50. The gap is 14 to every side, so the dot stays in the centre of the picture, which
    /// HudCards puts in the middle of the screen; moving one bar alone would make the aim look off.
    /// </summary>
    public static readonly Picture Cross = new Sketch(line: 2.5f)
        .Bar("M50 18V36M50 64V82M18 50H36M64 50H82", 0xFFFFFF, 4)
        .Flat(Sketch.Circle(50, 50, 2.6f), 0xFFFFFF)
        .ToPicture("cross");

    /// <summary>
    /// Pieces of SVG that are put into the text of Glass. Middle is half of the 1080 of its viewBox
    /// and serves the rim, the rings and the red dot alike, so it has to follow if that size
    /// changes. Sky and Sand stop right after the name stop-opacity, so each use must go on with a
    /// value: {Sky}='.5' becomes a pale blue stop at half strength. Without it the SVG would be
    /// broken.
    /// </summary>
    const string Middle = "cx='540' cy='540'", Sky = "stop-color='#BFE6FF' stop-opacity", Sand = "stop-color='#FFC98A' stop-opacity";

    /// <summary>The rim of a glass, a cross that gets thin towards the middle, and marks to hold over or ahead.</summary>
    public static readonly Picture Glass = new("glass", $"""
        <svg viewBox='0 0 1080 1080'><defs>
        <radialGradient id='rim' {Middle} r='764' gradientUnits='userSpaceOnUse'>
        <stop offset='.52' stop-color='#0C0A0C' stop-opacity='0'/><stop offset='.625' stop-color='#0C0A0C' stop-opacity='.42'/>
        <stop offset='.668' stop-color='#0C0A0C' stop-opacity='.93'/><stop offset='.676' stop-color='#0C0A0C'/></radialGradient>
        <linearGradient id='light' x2='1' y2='1'><stop {Sky}='.5'/><stop offset='.35' {Sky}='0'/>
        <stop offset='.8' {Sand}='0'/><stop offset='1' {Sand}='.35'/></linearGradient></defs>
        <rect width='1080' height='1080' fill='url(#rim)'/>
        <g fill='none'><circle {Middle} r='497' stroke='url(#light)' stroke-width='9'/>
        <circle {Middle} r='519' stroke='#4A3226' stroke-width='7'/><circle {Middle} r='527' stroke='#8A6234' stroke-width='3'/>
        <g stroke='#15110F'><path d='M44 540H330M750 540H1036M540 750V1036' stroke-width='9'/>
        <path d='M330 540H526M554 540H750M540 554V750M540 150V526' stroke-width='2.6'/>
        <path d='M400 530V550M435 533V547M470 530V550M505 533V547M575 533V547M610 530V550M645 533V547M680 530V550' stroke-width='2.6'/>
        <path d='M533 575H547M530 610H550M533 645H547M530 680H550M533 715H547' stroke-width='2.6'/></g></g>
        <circle {Middle} r='3.4' fill='#E2301C'/></svg>
        """);

    /// <summary>Two halves of a town, and the curtain between them.</summary>
    public static readonly Picture Map = new Sketch(line: 5)
        .Solid("M8 20L34 10L66 20L92 10V80L66 90L34 80L8 90Z", 0xF6DDAE, shade: 4)
        .Flat("M14 30L30 24V38L14 44ZM18 58L32 53V66L18 71Z", 0x8DB01E)
        .Flat("M70 30L86 24V38L70 44ZM68 60L82 55V68L68 73Z", 0xE2452C)
        .Stroke("M34 10V80M66 20V90", 0xC99B5A, 3)
        .Stroke("M50 20V84", 0x5B3B28, 5)
        .Line("M8 20L34 10L66 20L92 10V80L66 90L34 80L8 90Z")
        .ToPicture("map");

    /// <summary>With the button that is to be pressed.</summary>
    public static Picture Mouse(bool isRight) => new Sketch(line: 7)
        .Solid(Sketch.Box(22, 8, 56, 84, 28), 0xFBEFD6, shade: 5)
        .Flat(isRight ? "M50 12Q74 12 74 40V44H50Z" : "M50 12Q26 12 26 40V44H50Z", 0xE39A3B)
        .Stroke("M50 12V44M26 44H74", 0x33211A, 5)
        .Line(Sketch.Box(22, 8, 56, 84, 28))
        .ToPicture(isRight ? "right button" : "left button");

    /// <summary>Between who has hit and who was hit.</summary>
    [Resource("Textures/BattleIcons/AssaultRifle01_Icon")]
    static Picture Rifle() => new Sketch(234, 74, line: 5)
        .Solid("M6 60L14 40L70 36L86 26H152V42H112L100 62H86L84 46L40 56L30 66Z", 0xB8743C, shade: 4)
        .Solid("M86 24H226V32H150V42H100Z", 0x76809A, shade: 2)
        .Solid("M84 8H134V20H84Z", 0x5B6478, shade: 3)
        .Solid("M134 5H146V23H134ZM74 6H84V22H74Z", 0x76809A, shade: 2)
        .ToPicture("rifle");
}
