/*
 * Plays one night per seed and prints a line for each, then a summary of them all. Run() reads the
 * wishes and either has the hunter play every night, for lengths, escapes and deaths, or a
 * survivor, for how often he gets out. Each night is made, played to its end by a Gamer and
 * disposed before the next begins.
 */
using System.Globalization;
using Fairground.Noxhall;
using Fairground.Noxhall.Tests;

namespace Fairground.Trials;

/// <summary>
/// Whole nights on the farm among bots. The player is the hunter, whose match lasts until nobody is left, or with "survivor" a
/// survivor with practised hands.
/// </summary>
static class Nights
{
    /// <param name="wishes">The first seed, how many there are, and everybody's level from 1 on. Each may be left out.</param>
    public static void Run(string[] wishes)
    {
        // Only words that begin with a digit count, in their order: "5 50 3" plays seeds 5 to 54
        // at level 3. Without them it is 200 nights from seed 0 at level 1.
        int[] numbers = [.. wishes.Where(static wish => char.IsDigit(wish[0])).Select(int.Parse)];
        var (first, count) = (numbers.Length > 0 ? numbers[0] : 0, numbers.Length > 1 ? numbers[1] : 200);
        var level = numbers.Length > 2 ? numbers[2] : 1;
        var seeds = Enumerable.Range(first, count);
        if (wishes.Contains("survivor"))
            Say($"He escapes from {seeds.Average(seed => GetsOut(seed, level) ? 1 : 0):P0} of his nights");
        else
            Hunt([.. seeds.Select(seed => Hunt(seed, level))]);
    }

    static void Hunt((float Minutes, int Escaped, int Dead)[] nights)
    {
        // Sorted, so that positions give the quarters: of 200 nights those at 50, 100 and 150.
        // There must be at least one night, as the averages fail on none.
        var (minutes, count) = (nights.Select(static night => night.Minutes).Order().ToArray(), nights.Length);
        var escapes = nights.Average(static night => night.Escaped) / GameManagerNoxhall.Survivors;
        var defeats = nights.Average(static night => night.Dead >= 2 ? 1 : 0);
        Say($"Half last {minutes[count / 4]:0.0} to {minutes[count * 3 / 4]:0.0} minutes, the middle one {minutes[count / 2]:0.0}");
        Say($"A survivor escapes in {escapes:P0}, the hunter takes two in {defeats:P0}");
    }

    static (float Minutes, int Escaped, int Dead) Hunt(int seed, int level)
    {
        // Levels count from 1 in the wishes and from 0 in Night.
        using var night = new Night(Roster.Butcher, level - 1, seed);
        var states = new Gamer(night).Play();
        var minutes = night.Manager.SessionLength / 60;
        var escaped = states.Count(static state => state == PlayerState.Escaped);
        var dead = states.Count(static state => state == PlayerState.Dead);
        Say($"{seed}: {minutes:0.0} minutes, {escaped} escaped, {dead} died");
        return (minutes, escaped, dead);
    }

    static bool GetsOut(int seed, int level)
    {
        using var night = new Night(Roster.Wren, level - 1, seed);
        new Gamer(night).Play();
        // Me may be null; then the state is null too and the night counts as not escaped.
        var state = night.Manager.Me?.State;
        Say($"{seed}: {night.Manager.SessionLength / 60:0.0} minutes, {state}");
        return state == PlayerState.Escaped;
    }

    /// <summary>
    /// Taking a FormattableString leaves the formatting to this method, so decimals have a point
    /// whatever the machine's language.
    /// </summary>
    static void Say(FormattableString words) => Console.WriteLine(words.ToString(CultureInfo.InvariantCulture));
}
