/*
 * Builds the statistics card with a row for each entry of WindowStat.Rows, whose labels go into
 * the window's two lists for AfterShow to fill by index.
 */
namespace Fairground.Grovil;

static class StatCards
{
    [Template("UI/Parts/Base/Stat")]
    static SceneObject Stat()
    {
        var window = new WindowStat { Pages = { Page.Stat } };
        // ToArray runs Row at once and once per entry, so no label is listed twice.
        var rows = WindowStat.Rows.Select(row => Row(row.Key, row.Icon, window)).ToArray();
        var card = Card(900, 0, Plates.Board("stat_title"), Text("", 44).As(out Label subtitle), Column(rows), CloseButton());
        window.Subtitle = subtitle;
        return new() { window, card };
    }

    static SceneObject Row(string key, Picture icon, WindowStat window)
    {
        var row = Slot(Picture(icon, 72), Text(key, 38).Left().As(out Label label), Caption("", 44).As(out Label value)).AtLeast(800, 96);
        window.Labels.Add(label);
        window.Values.Add(value);
        return row;
    }
}
