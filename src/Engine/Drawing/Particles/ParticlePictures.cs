/*
 * Wraps short SVG fragments in a common 64 by 64 frame and keeps each result as a picture made
 * once. The shapes are white, so that multiplying with a particle's colour gives just that colour.
 */
namespace Fairground.Engine;

/// <summary>Small white shapes for particles.</summary>
public static class ParticlePictures
{
    public static Picture Disc { get; } = Shape("disc", "<circle cx='32' cy='32' r='31'/>");

    /// <summary>Without an edge: smoke, glow and dust.</summary>
    public static Picture Soft { get; } = Shape("soft", """
        <radialGradient id='g'><stop offset='0' stop-color='#fff'/><stop offset='0.4' stop-color='#fff' stop-opacity='0.55'/>
        <stop offset='1' stop-color='#fff' stop-opacity='0'/></radialGradient><circle cx='32' cy='32' r='32' fill='url(#g)'/>
        """);

    /// <summary>
    /// Radius 27 plus half the stroke of 8 reaches 31 units from the centre, just inside the
    /// frame's 32.
    /// </summary>
    public static Picture Ring { get; } = Shape("ring", "<circle cx='32' cy='32' r='27' fill='none' stroke='#fff' stroke-width='8'/>");

    /// <summary>A slip of paper.</summary>
    public static Picture Slip { get; } = Shape("slip", "<rect x='8' y='18' width='48' height='28' rx='4'/>");

    public static Picture Star { get; } = Shape("star",
        "<path stroke='#fff' stroke-width='5' stroke-linejoin='round' d='M32 5L40 23L60 25L45 38L49 58L32 48L15 58L19 38L4 25L24 23Z'/>");

    /// <summary>Four long rays, as things twinkle.</summary>
    public static Picture Spark { get; } = Shape("spark", "<path d='M32 0Q34 30 64 32Q34 34 32 64Q30 34 0 32Q30 30 32 0Z'/>");

    /// <summary>
    /// The content inherits the white fill from the root, so a fragment that wants another, or
    /// none, must say so itself.
    /// </summary>
    static Picture Shape(string name, string content) =>
        new(name, $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 64 64' fill='#fff'>{content}</svg>");
}
