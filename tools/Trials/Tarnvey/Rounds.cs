using System.Globalization;
using Fairground.Tarnvey;
using Fairground.Tarnvey.Tests;

namespace Fairground.Trials;

/// <summary>
/// Rounds in the canyon town with a newcomer's hands on mouse and keys, at several ranks, and others in which the player stands in
/// the open and does nothing.
/// </summary>
static class Rounds
{
    const int RoundsOfMatch = 3;

    static readonly int[] usualRanks = [1, 12, 20];

    /// <summary>Halfway to the curtain, in the middle of the street.</summary>
    static readonly TownSquare open = new(Column: 8, Row: 8);

    /// <param name="wishes">
    /// How many rounds, the player's rank or "open" for who stands in the open, and the first seed, each of which may be left out.
    /// </param>
    public static void Run(string[] wishes)
    {
        var count = NumberAt(0) is > 0 and var wanted ? wanted : 200;
        var (rank, seed) = (NumberAt(1), NumberAt(2));
        var standsOpen = wishes.Contains("open");
        foreach (var each in rank > 0 ? [rank] : standsOpen ? [] : usualRanks)
            Tell($"Rank {each}", Play(count, seed, each, PlayAsNewcomer));
        if (rank == 0)
            Tell("In the open", Play(count, seed, rank: 1, StandInTheOpen));

        int NumberAt(int place) =>
            int.TryParse(wishes.ElementAtOrDefault(place), CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    static void Tell(string who, List<Round> rounds)
    {
        var firstFalls = rounds.Select(static round => round.FirstFall).Order().ToList();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{who}: wins {Mean(static round => round.Own > round.Other ? 1 : 0):P0} of {rounds.Count} rounds, "
            + $"{Mean(static round => round.Own == round.Other ? 1 : 0):P0} are drawn; "
            + $"{Mean(static round => round.Frags):0.0} frags and {Mean(static round => round.Deaths):0.0} deaths a round, "
            + $"falls in {Mean(static round => round.Deaths > 0 ? 1 : 0):P0}; "
            + $"{Mean(static round => round.Own + round.Other):0.0} fall in each, the first after {firstFalls[firstFalls.Count / 2]:0} s"));

        double Mean(Func<Round, double> number) => rounds.Average(number);
    }

    static List<Round> Play(int count, int seed, int rank, Action<Newcomer> play)
    {
        var rounds = new List<Round>();
        while (rounds.Count < count)
            rounds.AddRange(PlayMatch(seed++, rank, play).Take(count - rounds.Count));
        return rounds;
    }

    static IEnumerable<Round> PlayMatch(int seed, int rank, Action<Newcomer> play)
    {
        using var duel = new Duel(seed, (long)RankTable.Table.Records[rank - 1].Cost);
        var hand = new Newcomer(duel.Game);
        for (var i = 0; i < RoundsOfMatch; i++)
        {
            var before = duel.Deeds;
            play(hand);
            var now = duel.Deeds;
            yield return new(Duel.ScoreOf(0), Duel.ScoreOf(1), now.Frags - before.Frags, now.Deaths - before.Deaths, duel.FirstFall);
            duel.PlayUntil(GamePhase.WaitingForStart);
        }
        duel.Game.TakeFaults();
    }

    static void PlayAsNewcomer(Newcomer hand) => hand.PlayUntil(static () => Duel.Master.Phase == GamePhase.Result);

    static void StandInTheOpen(Newcomer hand)
    {
        Duel.Me.Transform.Position = open.Middle;
        hand.RestUntil(static () => Duel.Master.Phase == GamePhase.Result);
    }

    /// <param name="FirstFall">In seconds from the fall of the curtain.</param>
    sealed record Round(int Own, int Other, int Frags, int Deaths, double FirstFall);
}
