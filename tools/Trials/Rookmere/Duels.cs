/*
 * Plays whole matches of Rookmere and prints one line of averages for each town and rank. Run()
 * sorts the wishes into towns, ranks, number and hand, Play() runs one match per seed in a fresh
 * game, and Tell() sums up the results. A match ends when the result or respawn page shows, or
 * when the time is up.
 */
using System.Globalization;
using Fairground.Rookmere;
using Fairground.Rookmere.Tests;
using GameComponent = Fairground.Rookmere.GameComponent;

namespace Fairground.Trials;

/// <summary>Whole matches in the city, with a newcomer's hands on keys and mouse.</summary>
static class Duels
{
    /// <summary>
    /// Seconds. It also stands for what didn't happen: a match without a death or a gun enters the
    /// averages with 200.
    /// </summary>
    const double Longest = 200;

    /// <summary>
    /// A copy, because Play() overwrites the game's own list with a single town.
    /// </summary>
    static readonly LevelConfig[] towns = [.. Numbers.Game.Levels];

    static Page Page => BehaviourBase.UI!.CurrentPage;

    /// <param name="wishes">
    /// The beginning of a town's name, a rank, a number of matches, each of which may be left out; "skilled" for a
    /// practised hand, "idle" for none.
    /// </param>
    public static void Run(string[] wishes)
    {
        var numbers = wishes.Where(static wish => int.TryParse(wish, out _))
            .Select(static wish => int.Parse(wish, CultureInfo.InvariantCulture))
            .ToArray();
        // One number sets the rank, a second the matches; "4 50" plays 50 at rank 4. Without any
        // it is 20 matches at each of ranks 1, 4 and 7.
        var ranks = numbers.Length > 0 ? numbers[..1] : [1, 4, 7];
        var count = numbers.Length > 1 ? numbers[1] : 20;
        var hand = Array.Find(wishes, static wish => wish is "skilled" or "idle");
        // Every town is played unless a wish is the beginning of some town's name, in upper or
        // lower case.
        foreach (var town in towns.Where(
            town => !wishes.Any(IsTown) || wishes.Any(wish => town.Scene.Name.StartsWith(wish, StringComparison.OrdinalIgnoreCase))))
        {
            foreach (var rank in ranks)
            {
                var results = Enumerable.Range(0, count).Select(seed => Play(town, rank, seed, hand));
                Console.WriteLine(Tell(town, rank, [.. results]));
            }
        }
    }

    static bool IsTown(string wish) => towns.Any(town => town.Scene.Name.StartsWith(wish, StringComparison.OrdinalIgnoreCase));

    static string Tell(LevelConfig town, int rank, Result[] results)
    {
        var won = results.Where(static result => result.Place == 1).ToArray();
        var killers = results.GroupBy(static result => result.Killer)
            .OrderByDescending(static group => group.Count())
            .Select(static group => $"{group.Key} {group.Count()}");
        // Average fails on an empty list, so without a win this is 0.
        var secondsToWin = won.Length > 0 ? won.Average(static result => result.Seconds) : 0;
        return $"{town.Scene.Name,-16} rank {rank}: won {100f * won.Length / results.Length:0}%, after {secondsToWin:0} s; "
            + $"place {Mean(static result => result.Place):0.0}, "
            + $"lasts {Mean(static result => result.Seconds):0} s, at most {results.Max(static result => result.Seconds):0}; "
            + $"first death {Mean(static result => result.First):0} s, gun {Mean(static result => result.Gun):0.0} s, "
            + $"kills {Mean(static result => result.Kills):0.0}, money {Mean(static result => result.Money):0}; "
            + $"died by {string.Join(", ", killers)}";

        double Mean(Func<Result, double> number) => results.Average(number);
    }

    static Result Play(LevelConfig town, int rank, int seed, string? hand)
    {
        using var game = new TestGame(1280, 720);
        // With the same town in every place, it doesn't matter which level the game picks.
        Array.Fill(Numbers.Game.Levels, town);
        Preferences.Set("TutorialStep", 6);
        game.Play(new Rookmere.Rookmere());
        game.Seconds(2);
        Chance.Seed(seed);
        // Just enough experience for the rank. Ranks count from 1, the table from 0.
        CommonRecords.Experience.Data?.Set(RankTable.Table.Records[rank - 1].Cost);
        StaticType.UI.Reaction(Message.ToBattle);
        // Gives the battle up to 600 frames to put the player's unit in place, so that the clock
        // below doesn't run while it loads.
        for (var i = 0; i < 600 && GameComponent.CurrentUnit is null; i++)
            game.Frames(1);
        var (start, first, gun, killer) = (Time.Now, Longest, Longest, "nobody");
        // The handler writes to this match's variables, so it is removed again below; otherwise it
        // would go on hearing later deaths.
        UnitComponent.OnDeath.Add(Hear);
        if (hand == "idle")
            Wait(game, start, ref gun);
        else
            (hand == "skilled" ? new Fighter(game, 0.2f, 3) : new Fighter(game)).PlayUntil(() => IsOver(start, ref gun), Longest);
        var others = (BehaviourBase.GameManager as GameManagerPellix)?.GetPlayers().Count(static player => !player.IsDead);
        // Three players still alive make him fourth. The result page counts as first place, and 0
        // means that there was no such game manager to ask.
        var place = Page is Page.Result ? 1 : (others + 1) ?? 0;
        var result = new Result(
            place, Time.Now - start, first, gun, (int)Records.KillsSession.Data!.Value, GameComponent.MoneyBonus, killer);
        UnitComponent.OnDeath.Remove(Hear);
        game.TakeFaults();
        return result;

        void Hear(UnitComponent dead, UnitComponent? by, DamageConfig? kind)
        {
            // Anybody's death counts for the first one; the killer is noted only when the dead
            // unit isn't an AI.
            first = Math.Min(first, Time.Now - start);
            if (dead.IsAi)
                return;
            // The first arm that fits wins, so dying by his own hand is told by the kind of damage
            // before anyone's side is looked at.
            killer = by switch
            {
                _ when by == dead => $"{kind?.DamageType}",
                { IsCop: true } => "police",
                { Gang: not null } => "gang",
                { CitWay: not null } => "guards",
                _ => $"rival's {kind?.DamageType}",
            };
        }
    }

    static void Wait(TestGame game, double start, ref double gun)
    {
        // An idle hand only lets time pass. IsOver() is asked every 0.2 seconds, which is also how
        // exactly the time of a gun is known.
        while (Time.Now < start + Longest && !IsOver(start, ref gun))
            game.Seconds(0.2);
    }

    /// <summary>
    /// Besides answering, it notes when a weapon is first in hand, so it must be asked all through
    /// the match and not just at its end. Min keeps the earliest time.
    /// </summary>
    static bool IsOver(double start, ref double gun)
    {
        if (GameComponent.CurrentUnit?.Weapon()?.Item is WeaponComponent)
            gun = Math.Min(gun, Time.Now - start);
        return Page is Page.Result or Page.Respawn;
    }

    sealed record Result(int Place, double Seconds, double First, double Gun, int Kills, int Money, string Killer);
}
