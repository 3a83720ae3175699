namespace Fairground.Runtime;

/// <summary>Which music a page has. Pages without any leave it as it is.</summary>
public sealed class PageMusicSettings
{
    public PageMusicSettings() { }

    public PageMusicSettings(Page page, string music) => (Page, Music) = (page, music);

    public Page Page { get; set; } = Page.Base;

    public string Music { get; set; } = "menu";
}

static class PageMusic
{
    /// <summary>Of several entries for one page the last counts.</summary>
    public static string? MusicOf(this List<PageMusicSettings> settings, Page page) =>
        settings.FindLast(setting => setting.Page == page)?.Music;
}
