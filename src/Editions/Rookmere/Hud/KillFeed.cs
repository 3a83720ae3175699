/*
 * Builds the panel of deaths and the single line that serves as its template. KillLogPanel fills
 * its pool with copies of that line, so a change to its look here reaches the lines made from it.
 */
namespace Fairground.Rookmere;

/// <summary>How the list of the dead looks.</summary>
static class KillFeed
{
    /// <summary>
    /// Made once and shared by each panel that Panel builds.
    /// </summary>
    static readonly KillLogItem line = Line();

    /// <summary>For a corner of the battle screen.</summary>
    public static SceneObject Panel() =>
        Column().Named("KillLog").With(new KillLogPanel { KillLogItemTemplate = line }).Gathered(Spot.TopRight).Spaced(8);

    static KillLogItem Line()
    {
        var row = Row(Name(out var killer), Picture(null, 76).As(out Image how), Name(out var dead)).Named("Death")
            .With(new Box { Look = Theme.Plate }).Padded(new(24, 4)).Spaced(12);
        var item = new KillLogItem
        {
            KillerName = killer,
            KilledName = dead,
            KillIcon = how,
            CanvasGroup = new() { LetsPointerThrough = true },
        };
        // The group that the item holds is the very one put on the row, so setting the item's
        // Alpha fades the whole row.
        row.With(item.CanvasGroup).With(item);
        return item;
    }

    // Players write their names themselves.
    static SceneObject Name(out Label name)
    {
        var caption = Caption("", 44).As(out name);
        name.IsPlain = true;
        return caption;
    }
}
