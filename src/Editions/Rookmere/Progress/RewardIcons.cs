/*
 * Draws a stack of coins once and serves that same picture whenever the path in Money is asked
 * for.
 */
namespace Fairground.Rookmere;

/// <summary>What the notices of rewards show large.</summary>
static class RewardIcons
{
    public const string Money = "UI/Icons/Res/dollar_icon_320x320";

    /// <summary>
    /// Drawn from the bottom up, 14 apart, so each coin covers part of the one below.
    /// </summary>
    static readonly Picture pile = new Sketch()
        .Solid(Sketch.Ellipse(50, 76, 40, 14), 0xF0A020, 4)
        .Solid(Sketch.Ellipse(50, 62, 40, 14), 0xFFC531, 4)
        .Solid(Sketch.Ellipse(50, 48, 40, 14), 0xF0A020, 4)
        .Solid(Sketch.Ellipse(50, 34, 40, 14), 0xFFD95A, 4)
        .Solid(Sketch.Star(50, 34, 11, 5), 0xFFF3C0, 2)
        .Light("M20 30Q30 24 40 23")
        .ToPicture("money");

    [Resource(Money)]
    static Picture Pile() => pile;
}
