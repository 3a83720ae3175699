namespace Fairground.Tarnvey;

/// <summary>How good a bot is.</summary>
/// <param name="Notice">Seconds until he has seen somebody who shows himself.</param>
/// <param name="Aim">Seconds from there to the shot. Meanwhile his glass flashes in the sun.</param>
/// <param name="Error">By how many degrees he is off, two times out of three. In height it is half as much.</param>
sealed record Skill(float Notice, float Aim, float Error)
{
    static readonly Skill
        greenhorn = new(0.7f, 1.5f, 0.38f), ranger = new(0.45f, 1.1f, 0.25f),
        hunter = new(0.32f, 0.8f, 0.18f), deadeye = new(0.2f, 0.5f, 0.11f);

    /// <summary>Two friends and three enemies, from the player's rank on that stands before them.</summary>
    static readonly (long Rank, Skill[] Bots)[] sides =
    [
        (16, [deadeye, deadeye, ranger, deadeye, deadeye]),
        (13, [hunter, deadeye, ranger, hunter, deadeye]),
        (10, [ranger, deadeye, ranger, hunter, hunter]),
        (7, [ranger, ranger, greenhorn, ranger, hunter]),
        (3, [greenhorn, ranger, greenhorn, ranger, ranger]),
        (0, [greenhorn, ranger, greenhorn, greenhorn, ranger]),
    ];

    /// <param name="seat">In the match; the player has the first.</param>
    public static Skill Of(int seat)
    {
        var rank = BehaviourBase.RankSystem?.Current?.Level ?? 1;
        var bots = Array.Find(sides, side => rank >= side.Rank).Bots;
        return bots[Math.Clamp(seat - 2, 0, bots.Length - 1)];
    }
}
