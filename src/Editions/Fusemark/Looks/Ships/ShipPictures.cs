namespace Fairground.Fusemark;

/// <summary>
/// All ships out of one drawing. A family shares an idea and a hull; within it each ship has what the one before had, and
/// one thing more. The nose points up, and on the track to the left.
/// </summary>
static class ShipPictures
{
    const string Folder = "UI/Icons/Units";

    /// <summary>Stands for what sells no gold and merges with nobody.</summary>
    const int Helicopter = -1;

    static readonly (int Count, Action<Sketch, int, ShipPaint> Draw)[] families =
    [
        (7, Rockets.Draw), (7, Fish.Draw), (7, Beetles.Draw), (7, Birds.Draw), (7, Knights.Draw), (7, Crystals.Draw), (8, Stars.Draw),
    ];

    static readonly string[] variants = ["", "_slot", "_slot_hr", "_track", "_button", "_hidden", "_hidden_hr", "_back"];

    /// <summary>It is the first of its family.</summary>
    public static bool BeginsFamily(long level)
    {
        var first = 1;
        foreach (var (count, _) in families)
        {
            if (first == level)
                return true;
            first += count;
        }
        return false;
    }

    static IEnumerable<string> Names =>
        from level in Enumerable.Range(1, ShipPaint.All.Count).Append(Helicopter)
        from variant in variants
        select $"unit_{level}{variant}";

    [Resource($"{Folder}/*", Names = nameof(Names))]
    [Resource($"{Folder}/Units_All/*", Names = nameof(Names))]
    static Picture? Icon(string name)
    {
        var parts = name.Split('_', 3);
        if (parts.Length < 2 || !int.TryParse(parts[1], out var level) || level is 0 or < Helicopter || level > ShipPaint.All.Count)
            return null;
        return (parts.ElementAtOrDefault(2) switch
        {
            "track" => Ship(level).Turned(-90),
            // Nobody has seen it yet.
            "hidden" or "hidden_hr" => Ship(level).Shadow(0x6A5AB8, 0x33276B),
            "back" => Glow(level),
            _ => Ship(level),
        }).ToPicture(name);
    }

    static Sketch Ship(int level)
    {
        var sketch = new Sketch(line: 3.2f);
        if (level == Helicopter)
            return Things.DrawHelicopter(sketch);
        var step = level - 1;
        foreach (var (count, draw) in families)
        {
            if (step < count)
            {
                draw(sketch, step, ShipPaint.All[level - 1]);
                break;
            }
            step -= count;
        }
        return sketch;
    }

    /// <summary>A plate in its colour, to stand behind it.</summary>
    static Sketch Glow(int level)
    {
        var color = level == Helicopter ? ShipParts.Gold : ShipPaint.All[level - 1].Hull;
        return new Sketch().Flat(Sketch.Star(50, 50, 48, 40, 12), color, 0.35f).Flat(Sketch.Circle(50, 50, 36), color, 0.45f);
    }
}
