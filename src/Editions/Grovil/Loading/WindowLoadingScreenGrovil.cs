namespace Fairground.Grovil;

/// <summary>
/// Leads to the garden and, when something waits there, right on to it: what was earned in the player's absence, or the end of
/// his season.
/// </summary>
public class WindowLoadingScreenGrovil : WindowLoadingScreen
{
    const string Caption = "caption_loading";

    /// <summary>The garden has to be there first.</summary>
    const float SecondsToNextPage = 0.01f;

    [Template("UI/Parts/Loading/LoadingScreen")]
    static SceneObject Start() => Telling(new WindowLoadingScreenGrovil());

    /// <summary>The shared screen, with the percent in words below its bar.</summary>
    protected static SceneObject Telling(WindowLoadingScreenGrovil window)
    {
        var words = Text("", 44).As(out Label percent);
        window.PercentText = percent;
        return LoadingCards.Of(window, words);
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.SetStartPage)
            StartPage = parameters.Get<Page>();
    }

    protected override void LoadingProgress(float progress)
    {
        base.LoadingProgress(progress);
        PercentText?.Text = $"{Caption.Translate()}{(int)(progress * 100)}%";
    }

    protected override void ToNext()
    {
        var next = StartPage;
        StartPage = Page.Base;
        base.ToNext();
        if (DataPrivacyPolicy is { Value: false })
            StartPage = next;
        else if (next != Page.Base)
            DelayedAction(SecondsToNextPage, () => StaticType.UI.Reaction(Message.RequestPage, next));
    }
}
