/*
 * Writes each pointer event that reaches a scene object into the Diary as "name:kind", so that a
 * test can compare a whole run of events, with their order, as one string. Which ear an object
 * carries decides what it listens to, since an ear implements only the interfaces of its own kind.
 * Grow hangs a new object with one such component under a parent.
 */
using System.Numerics;

namespace Fairground.Engine.Tests;

public abstract class PointerEar : Component
{
    protected internal override bool NeedsRect => true;
}

/// <summary>Says in the diary what the pointer did: "name:kind".</summary>
public sealed class Presser : PointerEar, IPointerDown, IPointerUp, IClick
{
    public void OnPointerDown(PointerEvent pointer) => Diary.Write($"{Name}:down");

    public void OnPointerUp(PointerEvent pointer) => Diary.Write($"{Name}:up");

    public void OnClick(PointerEvent pointer) => Diary.Write($"{Name}:click");
}

public sealed class Dragger : PointerEar, IBeginDrag, IDrag, IEndDrag
{
    public void OnBeginDrag(PointerEvent pointer) => Diary.Write($"{Name}:begin");

    public void OnDrag(PointerEvent pointer) => Diary.Write($"{Name}:drag");

    public void OnEndDrag(PointerEvent pointer) => Diary.Write($"{Name}:end");
}

public sealed class Dropper : PointerEar, IDrop
{
    public void OnDrop(PointerEvent pointer) => Diary.Write($"{Name}:drop of {pointer.Dragged}");
}

public sealed class Hoverer : PointerEar, IPointerEnter, IPointerExit
{
    public void OnPointerEnter(PointerEvent pointer) => Diary.Write($"{Name}:enter");

    public void OnPointerExit(PointerEvent pointer) => Diary.Write($"{Name}:exit");
}

/// <summary>Something to be seen, of no kind of its own. Says in the diary when it is painted, and how.</summary>
public sealed class Patch : Element
{
    protected internal override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color) =>
        Diary.Write($"{Name}:{color.A}");
}

static class Growth
{
    /// <summary>
    /// The component goes in before the child joins its parent, and the child comes back, not the
    /// parent, so that a test can hide, stretch or destroy it later.
    /// </summary>
    public static SceneObject Grow(this SceneObject parent, string name, Component component)
    {
        var child = new SceneObject(name) { component };
        parent.Add(child);
        return child;
    }
}
