/*
 * Builds the panel that lists deaths and the line it uses as its template. The line is made once,
 * when the class is first used, and each panel gets that same one.
 */
namespace Fairground.Rookmere;

/// <summary>How the list of the dead looks.</summary>
static class KillFeed
{
    static readonly KillLogItem line = Line();

    /// <summary>For a corner of the battle screen.</summary>
    public static SceneObject Panel()
    {
        var lines = Column().Named("KillLog").With(new KillLogPanel { KillLogItemTemplate = line });
        // Column brings its layout along, hence no check for null; the line below relies on Row in
        // the same way.
        var layout = lines.Get<VerticalLayout>()!;
        (layout.Align, layout.Spacing) = (new(1, 1), 8);
        return lines;
    }

    static KillLogItem Line()
    {
        var row = Row(Name(out var killer), Picture(null, 60).As(out Image how), Name(out var dead)).Named("Death");
        row.With(new Box { Look = Theme.Plate });
        var layout = row.Get<HorizontalLayout>()!;
        (layout.Padding, layout.Spacing) = (new Margins(24, 4), 12);
        // The canvas group is made inside the item and then put on the row as well, so that the
        // item holds the very group that the row carries.
        var item = new KillLogItem { KillerName = killer, KilledName = dead, KillIcon = how, CanvasGroup = new() { LetsPointerThrough = true } };
        row.With(item.CanvasGroup).With(item);
        return item;
    }

    // Players write their names themselves.
    static SceneObject Name(out Label name)
    {
        var caption = Caption("", 32).As(out name);
        name.IsPlain = true;
        return caption;
    }
}
