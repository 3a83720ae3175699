using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>
/// Opens everything that a game can load, without a window, and lists all that is missing or broken at once. Each
/// file of this class looks at one kind of content.
/// </summary>
public sealed partial class Content(Edition edition)
{
    /// <summary>It speaks English to everybody.</summary>
    const string DevelopersConsole = "SystemInstantiator/Console";

    readonly List<string> faults = [];

    /// <summary>Empty when the game is whole: one test for each game asserts it.</summary>
    public static IReadOnlyList<string> FaultsOf(Edition edition)
    {
        using var game = new TestGame();
        edition.Begin();
        var content = new Content(edition);
        if (Resources.Load<SceneObject>(edition.FirstScene) is null)
            content.Report(edition.Name, $"there is no first scene '{edition.FirstScene}'");
        foreach (var (path, thing) in Resources.Everything())
            content.Open(path, thing);
        content.OpenTables();
        content.DrawPictures();
        content.faults.AddRange(game.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text));
        game.TakeFailures();
        return content.faults;
    }

    void Report(string where, string what) => faults.Add($"{where}: {what}");

    void Open(string path, object? thing)
    {
        switch (thing)
        {
            case null:
                Report(path, "nothing was made");
                break;
            case SceneObject template:
                // Calls that hold parts of the template are told only when it is copied.
                template.CopyLoose();
                OpenTree(path, template);
                break;
            case Picture picture:
                Open(path, picture);
                break;
            case SoundClip sound:
                Open(path, sound);
                break;
        }
    }

    void OpenTree(string path, SceneObject thing)
    {
        foreach (var component in thing.Components)
            Open($"{path} ({thing}: {component.GetType().Name})", component);
        foreach (var child in thing.Children)
            OpenTree(path, child);
    }

    void Open(string where, Component component)
    {
        switch (component)
        {
            case Image image:
                Open(where, image.Picture);
                Open(where, image.OverridePicture);
                break;
            case SoundSource { Clip: { } sound }:
                Open(where, sound);
                break;
            case Label { Key.Length: > 0 } label:
                OpenText(where, label.Key);
                break;
            case Animator animator:
                Open(where, animator);
                break;
        }
    }

    void Open(string where, Animator animator)
    {
        foreach (var part in animator.MissingParts)
            Report(where, $"there is no part '{part}' to move");
    }

    /// <summary>A text's name in the game's languages. One that is blank only keeps the place of a text that comes later.</summary>
    void OpenText(string where, string key)
    {
        var isForPlayers = !where.StartsWith(DevelopersConsole, StringComparison.Ordinal);
        if (isForPlayers && !string.IsNullOrWhiteSpace(key) && Scenes.First<Localization>()?.LocalizedItems.ContainsKey(key) != true)
            Report(where, $"there is no text '{key}'");
    }
}
