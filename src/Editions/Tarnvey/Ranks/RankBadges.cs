namespace Fairground.Tarnvey;

/// <summary>Sheriff's stars: their metal gets nobler, and their points more. The middle is left for the rank's number.</summary>
static class RankBadges
{
    const string Folder = "UI/Icons/Ranks/";

    static readonly uint[] metals = [0xC9875A, 0xC4CBDA, 0xF0B840, 0x5CC8D8, 0xE8643C];

    const int Shapes = 4, FirstPoints = 4;

    static IEnumerable<string> Names => Enumerable.Range(1, metals.Length * Shapes).Select(static rank => $"{rank}");

    public static string PathOf(int rank) => $"{Folder}{rank}";

    [Resource(Folder + "*", Names = nameof(Names))]
    static Picture? Badge(string name)
    {
        if (!int.TryParse(name, out var rank) || rank < 1 || rank > metals.Length * Shapes)
            return null;
        return new Sketch()
            .Solid(Sketch.Star(50, 50, 44, 25, FirstPoints + (rank - 1) % Shapes), metals[(rank - 1) / Shapes], 6)
            .ToPicture($"badge {name}");
    }
}
