namespace Fairground.Grovil;

/// <summary>A film was not there, or not watched to its end.</summary>
static class AdsCards
{
    [Template("UI/Parts/Base/AdsError")]
    static SceneObject Card() => new()
    {
        new WindowAdsError { Pages = { Page.AdsError } },
        Widgets.Card(760, 0,
            Picture(Icons.Film, 200),
            Text("adsError_text"),
            MainButton("warning_ok").With(new EnterKey()).LeadsTo(Page.Base)),
    };
}

public sealed class WindowAdsError : Window;
