using System.Numerics;
using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

// What the player does.
public sealed partial class TestGame
{
    /// <summary>Starts a game as its player does; after a <see cref="Restart"/> once more.</summary>
    public void Play(Edition edition)
    {
        edition.Begin();
        Open(edition.FirstScene);
    }

    /// <summary>Presses a key, or a mouse button, for one frame.</summary>
    public void Press(Key key)
    {
        Hold(key);
        Release(key);
    }

    public void Hold(Key key)
    {
        Input.Devices.Press(key);
        Frames(1);
    }

    public void Release(Key key)
    {
        Input.Devices.Release(key);
        Frames(1);
    }

    public void Type(string text)
    {
        Input.Devices.Type(text);
        Frames(1);
    }

    /// <summary>Moves the mouse to a place in pixels from the lower left corner.</summary>
    public void Point(Vector2 pixels)
    {
        Input.Devices.MoveMouse(pixels);
        Frames(1);
    }

    public void Point(string path) => Point(PlaceOf(path));

    /// <summary>Puts one more finger on a phone's screen, or lifts it again.</summary>
    public void Touch(int finger, bool isDown = true)
    {
        if (isDown)
            Input.Devices.TouchDown(finger, new Vector2(100 * finger));
        else
            Input.Devices.TouchUp(finger);
        Frames(1);
    }

    public void Scroll(float notches)
    {
        Input.Devices.Scroll(new Vector2(0, notches));
        Frames(1);
    }

    /// <summary>Clicks on the middle of an element, found by its name or path such as "WindowSkip/ok".</summary>
    public void Click(string path) => Click(PlaceOf(path));

    public void Click(Vector2 pixels)
    {
        Point(pixels);
        Press(Key.MouseLeft);
    }

    /// <summary>The same with a finger on a phone's screen.</summary>
    public void Tap(string path)
    {
        const int finger = 1;
        Input.Devices.TouchDown(finger, PlaceOf(path));
        Frames(1);
        Input.Devices.TouchUp(finger);
        Frames(1);
    }

    /// <summary>Drags by that many pixels, over some frames as a hand does.</summary>
    public void Drag(string path, Vector2 by) => Drag(PlaceOf(path), PlaceOf(path) + by);

    public void Drag(string from, string to) => Drag(PlaceOf(from), PlaceOf(to));

    public void Drag(Vector2 from, Vector2 to, int frames = 6)
    {
        Point(from);
        Hold(Key.MouseLeft);
        for (var i = 1; i <= frames; i++)
            Point(Vector2.Lerp(from, to, i / (float)frames));
        Release(Key.MouseLeft);
    }

    /// <summary>
    /// An active object by its name, or by names from top to bottom such as "WindowSkip/ok"; objects between them
    /// may be left out.
    /// </summary>
    public SceneObject Find(string path)
    {
        var names = path.Split('/');
        foreach (var transform in Scenes.All<Transform>())
        {
            if (transform.Name == names[0] && Below(transform.Object, names) is { IsActive: true } found)
                return found;
        }
        throw new InvalidOperationException($"There is no active '{path}' in any scene.");
    }

    static SceneObject? Below(SceneObject top, string[] names) =>
        names.Skip(1).Aggregate<string, SceneObject?>(top, (above, name) => above?.Descendant(name));

    Vector2 PlaceOf(string path)
    {
        var thing = Find(path);
        if (thing.Rect is { } rect)
            return Canvas.ToWindow(rect, rect.Local.Center);
        var center = thing.Transform.Position;
        return new Vector2(center.X, center.Y);
    }
}
