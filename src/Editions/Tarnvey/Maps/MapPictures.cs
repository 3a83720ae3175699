/*
 * Draws the icons of the two battle maps over one shared landscape. Their resource paths have to
 * equal the Icon paths that SceneTable builds from the scene names, or the icons aren't found
 * under them.
 */
namespace Fairground.Tarnvey;

/// <summary>What the tickets show.</summary>
static class MapPictures
{
    [Resource("UI/Icons/Maps/town")]
    static Picture Town() => Canyon()
        .Solid("M24 118V72H70V118Z", 0xCFE3DC, shade: 4)
        .Solid("M20 72H74V62H20Z", 0x4E8F88, shade: 3)
        .Flat("M32 84H44V98H32ZM52 84H62V118H52Z", 0x35506E)
        .Solid("M132 118V54H168V118Z", 0xF0C98E, shade: 4)
        .Solid("M124 54L150 30L176 54Z", 0xC8552F, shade: 4)
        .Flat("M142 70H158V86H142Z", 0x35506E)
        .Stroke("M74 66Q100 84 126 58", 0xF7EBD0, 3)
        .Flat("M84 74L92 77L86 86ZM98 74L106 72L103 83ZM110 69L117 65L116 76Z", 0xD9583C)
        .ToPicture("the town");

    /// <summary>
    /// Later shapes cover earlier ones, so the discs go from large to small: radii 30, 22, 14 and 6
    /// leave rings 8 wide. The post comes first, and the target hides its top from 96 to 104.
    /// </summary>
    [Resource("UI/Icons/Maps/range")]
    static Picture Range() => Canyon()
        .Bar("M100 118V96", 0xA9713F, 6)
        .Solid(Sketch.Circle(100, 74, 30), 0xF7EBD0, shade: 3)
        .Flat(Sketch.Circle(100, 74, 22), 0xD9583C)
        .Flat(Sketch.Circle(100, 74, 14), 0xF7EBD0)
        .Flat(Sketch.Circle(100, 74, 6), 0xD9583C)
        .Solid("M30 118V84H46V118Z", 0xF2D27A, shade: 3)
        .Solid(Sketch.Circle(38, 74, 11), 0xF2D27A, shade: 3)
        .ToPicture("the range");

    /// <summary>
    /// A new sketch for each call, so neither picture draws into the other. Each layer reaches down
    /// to 150, and the next covers its lower part.
    /// </summary>
    static Sketch Canyon() => new Sketch(200, 150)
        .Flat("M0 0H200V150H0Z", 0x9AD0EA)
        .Flat("M0 40L34 26L60 46L96 20L130 44L170 24L200 40V150H0Z", 0xD98A5C)
        .Flat("M0 66L44 56L90 70L150 54L200 66V150H0Z", 0xC8744A)
        .Flat("M0 112Q100 98 200 112V150H0Z", 0xEFC98F);
}
