/*
 * Gives hub tests a small game and a record of the hub's messages. The constructor runs a frame
 * before it subscribes, so what the hub says at its start isn't recorded. Reaction writes a
 * message down with its parameters, and Heard hands the record over and empties it, so reading it
 * twice gives the text once.
 */
namespace Fairground.Runtime.Tests;

/// <summary>A game with nothing but a canvas and the hub on it, whose messages can be read.</summary>
public abstract class HubTest : IDisposable, ISubscriber
{
    readonly List<string> heard = [];

    protected HubTest()
    {
        Hub = new UIMain { PathToLoading = "", PathToBase = "None", PathToCommon = "None", PathToBattle = "None" };
        Game.Add(new SceneObject("canvas") { new Canvas(), Hub });
        Game.Frames(1);
        Hub.AddSubscriber(this);
    }

    protected TestGame Game { get; } = new();

    protected UIMain Hub { get; }

    /// <summary>What the hub has passed on since the last reading.</summary>
    protected string Heard
    {
        get
        {
            var text = string.Join(", ", heard);
            heard.Clear();
            return text;
        }
    }

    string ISubscriber.Description { get; set; } = "";

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    void ISubscriber.Reaction(Message message, params object?[] parameters) =>
        heard.Add(string.Join(" ", parameters.Prepend(message)));

    protected static void Request(params object?[] parameters) => StaticType.UI.Reaction(Message.RequestPage, parameters);

    protected T Show<T>(T component, params SceneObject[] children) where T : Component
    {
        Hub.Object.Add(new SceneObject(typeof(T).Name) { component, children });
        Game.Frames(1);
        // Drops what the new component caused by appearing, so a test reads only what it sets off
        // itself.
        _ = Heard;
        return component;
    }
}
