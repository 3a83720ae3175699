/*
 * Turns an enemy's feeling into one of four pictures, which are drawn once and then shared by all
 * enemies; EnemyValdren.AskForEmotion shows the chosen one above him.
 */
namespace Fairground.Valdren;

/// <summary>What enemies think, in pictures: nobody has time to read.</summary>
static class Emotions
{
    const uint Ink = 0x2A2150, Red = 0xF0384A, Yellow = 0xFFD84A;

    static readonly Picture joy = Face("M26 58Q50 88 74 58Z", "M28 40Q35 30 42 40M58 40Q65 30 72 40");
    static readonly Picture fear = Face("M34 70Q42 60 50 70Q58 78 66 68", "M34 30V46M66 30V46");
    static readonly Picture pain = Face("M34 72Q50 58 66 72", "M28 30L42 40L28 48M72 30L58 40L72 48");
    static readonly Picture notice = new Sketch()
        .Solid("M38 8H62L57 60H43Z", Red, 3)
        .Solid(Sketch.Circle(50, 80, 10), Red, 3).ToPicture("notice");

    /// <summary>
    /// An emotion without a line here gets the red exclamation mark of notice, so a new one still
    /// shows something.
    /// </summary>
    public static Picture Of(EnemyEmotionTypeValdren type) => type switch
    {
        EnemyEmotionTypeValdren.PlayerDeath => joy,
        EnemyEmotionTypeValdren.NearDeath or EnemyEmotionTypeValdren.EnemyDeath => fear,
        EnemyEmotionTypeValdren.BigPunched => pain,
        _ => notice,
    };

    /// <summary>
    /// Eyes and mouth are strokes laid over the yellow disc, so the disc has to come first.
    /// </summary>
    static Picture Face(string mouth, string eyes) => new Sketch()
        .Solid(Sketch.Circle(50, 50, 42), Yellow)
        .Stroke(eyes, Ink, 7)
        .Stroke(mouth, Ink, 6).ToPicture("emotion");
}
