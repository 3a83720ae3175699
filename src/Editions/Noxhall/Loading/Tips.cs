namespace Fairground.Noxhall;

/// <summary>What there is to read while the farm is being built. Each tip has two sentences, the second of which comes later.</summary>
static class Tips
{
    public const string Prefix = "tip.";
    public const int Count = 10;

    const string Break = "<br>";

    public static IEnumerable<string> Keys(string prefix, int count) => Enumerable.Range(0, count).Select(number => $"{prefix}{number}");

    public static string BeginningOf(string tip) => tip.Split(Break)[0];
}
