/*
 * Fills a results plate that is hidden on start and shown by Tell. Tell sets the title and the pay
 * and rebuilds both lists through Fill before it activates the plate, so the plate appears
 * complete. PersonOf and DeedOf turn one unit or one deed into a row.
 */
namespace Fairground.Noxhall;

/// <summary>How the night ended: who got out and who didn't, what the player did, and what each of it has paid.</summary>
public sealed class NightStory : UIBase
{
    public SceneObject Plate { get; set; } = null!;

    public Label Title { get; set; } = null!;

    public SceneObject People { get; set; } = null!;

    public SceneObject Deeds { get; set; } = null!;

    public Label Pay { get; set; } = null!;

    public void Tell(string title, IEnumerable<UnitAnimatorController> people, int coins, IEnumerable<(string, double, float)> deeds)
    {
        Title.Key = title;
        Fill(People, people.Where(static unit => unit.Team == 0).Select(PersonOf));
        Fill(Deeds, deeds.Select(static deed => DeedOf(deed.Item1, deed.Item2, deed.Item3)));
        Pay.Text = $"+{coins}";
        Plate.Active = true;
    }

    protected override void OnStart() => Plate.Active = false;

    static void Fill(SceneObject place, IEnumerable<SceneObject> rows)
    {
        // The copy keeps the sequence being walked unchanged while its rows are destroyed.
        foreach (var row in place.Children.ToArray())
            row.DestroyNow();
        // The rows are lazy queries, so they are built here, after the old ones are gone.
        place.Add(rows.ToArray());
    }

    static SceneObject PersonOf(UnitAnimatorController unit)
    {
        // A unit without a player has no state and falls to the last case, as if still inside.
        var (fate, color) = unit.Player?.State switch
        {
            PlayerState.Escaped => ("match.fate.escaped", GameLooks.Green),
            PlayerState.Dead => ("match.fate.dead", Theme.Red.Lighter(0.25f)),
            _ => ("match.fate.inside", Theme.Amber),
        };
        var face = Picture(unit.Design?.GetSprite(), 110);
        var person = Column(face, Caption(unit.Design?.Name ?? "", 30), Caption(fate, 28).As(out Label words));
        words.Tint = color;
        return person.Spaced(2).Size(200, 190);
    }

    static SceneObject DeedOf(string deed, double count, float coins)
    {
        var row = Row(Caption(deed, 30).Left().Grows(1, 0), Caption("", 30).As(out Label worth).Right().Size(110, 40)).Size(560, 40);
        // What went wrong in between is mended twice: such work has no number that one would understand.
        if (count > 1 && double.IsInteger(count))
            row.GetBelow<Label>()!.Says(() => $"{deed.Translate()} × {count}");
        // Three deeds at 6 coins give +18; half a deed at 40 gives +20, without a count beside it.
        // Rows are rounded one by one, so their sum can differ from the total that Tell shows.
        worth.Text = $"+{Math.Round(count * coins)}";
        return row;
    }
}
