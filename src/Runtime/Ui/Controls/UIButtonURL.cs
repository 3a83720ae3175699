namespace Fairground.Runtime;

/// <summary>Shows a web page in the player's browser.</summary>
public sealed class UIButtonURL : UIButtonBase
{
    /// <summary>What is done with the players' data. Whoever publishes a game puts his own page here.</summary>
    public const string PrivacyPolicy = "https://example.com/privacy";

    const int SecondsToRead = 8;

    public string Url { get; set; } = PrivacyPolicy;

    /// <summary>Where there is no browser the player reads the address, and can go there by other ways.</summary>
    public static void Open(string address)
    {
        if (!WebPage.Open(address))
            StaticType.UI.Reaction(Message.ShowWarning, address, SecondsToRead);
    }

    protected override void OnTweenComplete()
    {
        base.OnTweenComplete();
        Open(Url);
    }
}
