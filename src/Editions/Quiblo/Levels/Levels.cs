namespace Fairground.Quiblo;

/// <summary>The levels in the order in which they are played.</summary>
public static class Levels
{
    public static IReadOnlyList<Maze> All { get; } = Maze.ReadAll(Text);

    static string Text
    {
        get
        {
            using var stream = typeof(Levels).Assembly.GetManifestResourceStream("Levels/levels.txt")!;
            return new StreamReader(stream).ReadToEnd();
        }
    }
}
