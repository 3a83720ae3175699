using System.Globalization;
using Fairground.Tarnvey;
using Fairground.Tarnvey.Tests;

namespace Fairground.Trials;

/// <summary>Rounds in the canyon town with a newcomer's hands on mouse and keys.</summary>
static class Rounds
{
    const int RoundsOfMatch = 3;

    /// <param name="wishes">How many rounds, the player's rank and the first seed, each of which may be left out.</param>
    public static void Run(string[] wishes)
    {
        var numbers = wishes.Select(static wish => int.Parse(wish, CultureInfo.InvariantCulture)).ToArray();
        var count = numbers.ElementAtOrDefault(0) is > 0 and var wanted ? wanted : 200;
        var rank = Math.Max(1, numbers.ElementAtOrDefault(1));
        var seed = numbers.ElementAtOrDefault(2);
        var rounds = new List<Round>();
        while (rounds.Count < count)
        {
            var played = Play(seed++, rank).Take(count - rounds.Count).ToList();
            rounds.AddRange(played);
            Console.WriteLine(string.Join("  ", played.Select(static round => $"{round.Own}:{round.Other}")));
        }
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"Rank {rank}: wins {Mean(static round => round.Own > round.Other ? 1 : 0):P0} of {count} rounds, "
            + $"{Mean(static round => round.Own == round.Other ? 1 : 0):P0} are drawn; "
            + $"{Mean(static round => round.Frags):0.0} frags and {Mean(static round => round.Deaths):0.0} deaths a round; "
            + $"{Mean(static round => round.Own + round.Other):0.0} fall in each"));

        double Mean(Func<Round, double> number) => rounds.Average(number);
    }

    static IEnumerable<Round> Play(int seed, int rank)
    {
        using var duel = new Duel(seed, (long)RankTable.Table.Records[rank - 1].Cost);
        var hand = new Newcomer(duel.Game);
        for (var i = 0; i < RoundsOfMatch; i++)
        {
            var before = duel.Deeds;
            hand.PlayUntil(static () => Duel.Master.Phase == GamePhase.Result);
            var now = duel.Deeds;
            yield return new(Duel.ScoreOf(0), Duel.ScoreOf(1), now.Frags - before.Frags, now.Deaths - before.Deaths);
            duel.PlayUntil(GamePhase.WaitingForStart);
        }
        duel.Game.TakeFaults();
    }

    sealed record Round(int Own, int Other, int Frags, int Deaths);
}
