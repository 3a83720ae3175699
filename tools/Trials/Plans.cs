/*
 * Takes a Person through one of three timetables and returns the report as text: an hour in one
 * go, three visits a day, or one a week. Each drives him only through Play() and Leave() and then
 * reads his news, deeds, summary and fault. Each needs a person who hasn't played yet, because
 * clock and news are counted from zero.
 */
using System.Text;

namespace Fairground.Trials;

/// <summary>When somebody plays, and what he tells of it.</summary>
static class Plans
{
    const double Minute = 60;
    const double Hour = 60 * Minute;
    const double Day = 24 * Hour;

    /// <summary>Ten minutes three times a day.</summary>
    const double Visit = 10 * Minute;

    const int MostDays = 100;

    static readonly double[] visits = [0, 5 * Hour, 12 * Hour];

    /// <summary>All in one go: what comes when, the longest time without anything new, and the emptiest minute.</summary>
    public static string FirstHour(Person person)
    {
        person.Play(Hour);
        var text = new StringBuilder($"{person.Name}, the first hour in one go:\n");
        var times = person.News.GroupBy(static news => Clock(news.Played));
        text.AppendJoin("; ", times.Select(static at => $"{at.Key} {string.Join(", ", at.Select(static news => news.What))}"));
        // What begins with Person.More is listed above but doesn't end a pause.
        var news = person.News.Where(static news => !news.What.StartsWith(Person.More));
        // Start and end of the hour count as moments too. With news at 100 and 400 seconds the
        // gaps are 100, 300 and 3200, so the answer is 53:20.
        double[] moments = [0, .. news.Select(static news => news.Played), Hour];
        var pause = moments.Zip(moments.Skip(1), static (from, to) => to - from).Max();
        // A minute without any deed has no entry and counts as 0.
        var least = Enumerable.Range(0, 60).Min(minute => person.Deeds.GetValueOrDefault(minute));
        text.Append($"\nLongest time without anything new: {Clock(pause)}. Least to do in a minute: {least}. ");
        return text.Append($"{person.Summary}{person.Fault}\n").ToString();
    }

    /// <summary>Until he has seen everything.</summary>
    public static string Days(Person person)
    {
        var text = new StringBuilder($"{person.Name}, ten minutes three times a day:\n");
        var empty = 0;
        for (var visit = 0; visit < MostDays * visits.Length && !person.IsDone; visit++)
        {
            // Visit 4 is the second of day 2: 86400 + 18000 = 104400 seconds. Leaving until a
            // fixed start, not for a fixed time, keeps visits that run over from shifting the
            // later ones.
            var start = visit / visits.Length * Day + visits[visit % visits.Length];
            if (visit > 0)
                person.Leave(start - person.Now);
            var known = person.News.Count;
            person.Play(Visit);
            var news = person.News.Skip(known).Select(static news => news.What).ToList();
            // Counts only the first 42 visits, which are two weeks.
            empty += visit < 42 && news.Count == 0 ? 1 : 0;
            // The first two days in full, then the last visit of every third day, and the one that
            // finishes.
            if (visit < 6 || visit % 9 == 8 || person.IsDone)
            {
                text.Append($"  day {visit / visits.Length + 1}.{visit % visits.Length + 1}: ");
                text.AppendLine($"{person.Summary} New: {string.Join(", ", news)}");
            }
            if (person.Fault is { } fault)
                return text.AppendLine(fault).ToString();
        }
        return text.AppendLine($"  Visits of the first 42 without anything new: {empty}.").ToString();
    }

    /// <summary>One visit a week for ten years: no number may leave its bounds.</summary>
    public static string Years(Person person)
    {
        person.Play(Visit);
        for (var week = 1; week < 520 && person.Fault is null; week++)
        {
            // The visit is taken off, so visits begin about a week apart.
            person.Leave(7 * Day - Visit);
            person.Play(Visit);
        }
        return $"{person.Name}, once a week for ten years: {person.Summary}{person.Fault ?? " All in bounds."}";
    }

    /// <summary>
    /// Minutes aren't turned into hours, and parts of a second are dropped: 3661.9 gives 61:01.
    /// </summary>
    static string Clock(double seconds) => $"{(int)(seconds / 60)}:{(int)(seconds % 60):00}";
}
