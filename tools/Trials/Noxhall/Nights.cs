using System.Globalization;
using Fairground.Noxhall;
using Fairground.Noxhall.Tests;

namespace Fairground.Trials;

/// <summary>Whole nights on the farm among bots. The player is the hunter, whose match lasts until nobody is left.</summary>
static class Nights
{
    /// <param name="wishes">The first seed, how many there are, and everybody's level from 1 on. Each may be left out.</param>
    public static void Run(string[] wishes)
    {
        var numbers = wishes.Select(static wish => int.Parse(wish, CultureInfo.InvariantCulture)).ToArray();
        var (first, count) = (numbers.Length > 0 ? numbers[0] : 0, numbers.Length > 1 ? numbers[1] : 200);
        var level = numbers.Length > 2 ? numbers[2] : 1;
        var results = Enumerable.Range(first, count).Select(seed => Play(seed, level)).ToArray();
        var minutes = results.Select(static result => result.Minutes).Order().ToArray();
        var escapes = results.Average(static result => result.Escaped) / GameManagerNoxhall.Survivors;
        var defeats = results.Average(static result => result.Dead >= 2 ? 1 : 0);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"A survivor escapes in {escapes:P0}, the hunter takes two in {defeats:P0}; "
            + $"half last {minutes[count / 4]:0.0} to {minutes[count * 3 / 4]:0.0} minutes, the middle one {minutes[count / 2]:0.0}"));
    }

    static (float Minutes, int Escaped, int Dead) Play(int seed, int level)
    {
        using var night = new Night(Roster.Butcher, level - 1, seed);
        var states = new Gamer(night).Play();
        var minutes = night.Manager.SessionLength / 60;
        var escaped = states.Count(static state => state == PlayerState.Escaped);
        var dead = states.Count(static state => state == PlayerState.Dead);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{seed}: {minutes:0.0} minutes, {escaped} escaped, {dead} died"));
        return (minutes, escaped, dead);
    }
}
