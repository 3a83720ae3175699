/*
 * Gives its subclasses a running game with a panel of named parts and a record of the animation
 * events that have ended. The property initializers build Game and Panel before the constructor
 * puts them together, starts listening and runs one frame. Subclasses call Play, move the clock
 * and read Ended.
 */
namespace Fairground.Runtime.Tests;

/// <summary>A game with one view on a canvas, which writes down what it has finished.</summary>
public abstract class QeltTest : IDisposable
{
    readonly List<string> ended = [];

    protected QeltTest()
    {
        Game.Add(new SceneObject("Tweens") { new TweenEngineAPI() });
        Game.Add(new SceneObject("Canvas") { new Canvas(), Panel });
        View.OnAnimationCompleted.Add((_, e) => ended.Add($"{e}"));
        Game.Frames(1);
    }

    protected TestGame Game { get; } = new();

    /// <summary>
    /// Badge has a view of its own, so Number below it belongs to that view and not to the panel's.
    /// </summary>
    protected SceneObject Panel { get; } = new("Panel")
    {
        new QeltView(),
        new SceneObject("Title") { new Label { Text = "Shop" } },
        new SceneObject("Bar") { new Image { FillDirection = FillDirection.Right } },
        new SceneObject("Badge") { new QeltView(), new Image(), new SceneObject("Number") { new Label() } },
    };

    protected QeltView View => Panel.Get<QeltView>()!;

    protected RectTransform Title => Panel.Child("Title")!.Rect!;

    /// <summary>What has ended since the last reading.</summary>
    protected string Ended
    {
        // Reading empties the list, so a second reading straight away gives an empty text.
        get
        {
            var text = string.Join(", ", ended);
            ended.Clear();
            return text;
        }
    }

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Asks for the events in order with no frame between them.
    /// </summary>
    protected void Play(params ReadOnlySpan<UIAnimationEvent> events)
    {
        foreach (var e in events)
            View.PlayAnimation(e);
    }
}
