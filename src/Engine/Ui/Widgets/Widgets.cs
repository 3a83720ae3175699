namespace Fairground.Engine;

/// <summary>
/// The words that screens are written in. Each one makes a piece of a tree in the look of the game, named after its
/// text, so that code and tests find it; all texts are keys of the game's languages.
/// <code>
/// using static Fairground.Engine.Widgets;
///
/// Card(640, 420,
///     Title("skip_title"),
///     Button("skip").Runs&lt;WindowSkip>(window => window.OnSkipClick()),
///     CloseButton())
/// </code>
/// </summary>
public static partial class Widgets
{
    /// <summary>What a finger hits without looking, in canvas units.</summary>
    const float Touchable = 96;

    static UiLook Look => UiLook.Current;
}
