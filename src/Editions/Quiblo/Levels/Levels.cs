namespace Fairground.Quiblo;

/// <summary>The levels in the order in which they are played.</summary>
public static class Levels
{
    public static string Text
    {
        get
        {
            using var stream = typeof(Levels).Assembly.GetManifestResourceStream("Levels/levels.txt")!;
            return new StreamReader(stream).ReadToEnd();
        }
    }
}
