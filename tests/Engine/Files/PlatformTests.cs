/*
 * Checks what the platform layer makes of web addresses, the system's locale and the stored device
 * id. The tests of web pages put their own function into WebPage.Launch, so no browser starts.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class PlatformTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Null stands for an address that is refused. The others arrive escaped: a space becomes %20
    /// and ü its two UTF-8 bytes, %C3%BC.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/a page?b=ü", "https://example.org/a%20page?b=%C3%BC")]
    [InlineData("HTTP://example.org", "http://example.org/")]
    [InlineData("https://example.org/;rm -rf", "https://example.org/;rm%20-rf")]
    [InlineData("example.org", null)]
    [InlineData("javascript:alert(1)", null)]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("/usr/bin/env", null)]
    [InlineData("--version", null)]
    [InlineData("", null)]
    public void Only_web_pages_are_opened(string address, string? opened)
    {
        if (opened is null)
            game.Expect($"'{address}' is no web address");
        var pages = new List<string>();
        WebPage.Launch = page => pages.Add(page.AbsoluteUri);
        Assert.Equal(opened is not null, WebPage.Open(address));
        // SingleOrDefault gives null when no page was launched and throws when there was more than
        // one.
        Assert.Equal(opened, pages.SingleOrDefault());
    }

    [Fact]
    public void Without_a_browser_the_player_can_still_read_the_address()
    {
        WebPage.Launch = _ => throw new System.ComponentModel.Win32Exception();
        game.Expect("https://example.org/terms");
        Assert.False(WebPage.Open("https://example.org/terms"));
    }

    /// <summary>
    /// The encoding behind the dot and the variant behind the @ are dropped; C, empty and null name
    /// no language and give en.
    /// </summary>
    [Theory]
    [InlineData("de_DE.UTF-8", "de-DE")]
    [InlineData("pt-BR", "pt-BR")]
    [InlineData("ca_ES@valencia", "ca-ES")]
    [InlineData("C.UTF-8", "en")]
    [InlineData("", "en")]
    [InlineData(null, "en")]
    public void The_language_follows_the_system(string? locale, string language) =>
        Assert.Equal(language, SystemLocale.ToTag(locale));

    [Fact]
    public void The_device_keeps_its_name()
    {
        var files = PlayerFiles.Folder;
        var id = Platform.DeviceId;
        // After the reset the game has another id; putting the old folder back brings the first
        // one back, so the id lives in the files.
        Game.Reset();
        Assert.NotEqual(id, Platform.DeviceId);
        PlayerFiles.Folder = files;
        Assert.Equal(id, Platform.DeviceId);
    }
}
