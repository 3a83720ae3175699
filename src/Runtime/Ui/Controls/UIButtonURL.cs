namespace Fairground.Runtime;

/// <summary>Shows a web page in the player's browser.</summary>
public sealed class UIButtonURL : UIButtonBase
{
    /// <summary>What is done with the players' data. Whoever publishes a game puts his own page here.</summary>
    public const string PrivacyPolicy = "https://example.com/privacy";

    public string Url { get; set; } = PrivacyPolicy;

    protected override void OnTweenComplete()
    {
        base.OnTweenComplete();
        WebPage.Open(Url);
    }
}
