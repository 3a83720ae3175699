using System.Numerics;

namespace Fairground.Engine;

// What can be said about every widget, one after the other.
partial class Widgets
{
    public static SceneObject Named(this SceneObject widget, string name)
    {
        widget.Name = name;
        return widget;
    }

    public static SceneObject With(this SceneObject widget, Component component)
    {
        widget.Add(component);
        return widget;
    }

    /// <summary>Keeps one of its components, or of those below it, for others that refer to it.</summary>
    public static SceneObject As<T>(this SceneObject widget, out T part) where T : class
    {
        part = widget.GetBelow<T>(alsoInactive: true)
            ?? throw new InvalidOperationException($"'{widget}' has no {typeof(T).Name}.");
        return widget;
    }

    /// <summary>The size that it would like to have.</summary>
    public static SceneObject Size(this SceneObject widget, float width, float height)
    {
        widget.GetOrAdd<LayoutElement>().Preferred = new Vector2(width, height);
        widget.Rect!.SizeDelta = new Vector2(width, height);
        return widget;
    }

    /// <summary>Where room is short, it still gets that much.</summary>
    public static SceneObject AtLeast(this SceneObject widget, float width, float height)
    {
        widget.GetOrAdd<LayoutElement>().Minimum = new Vector2(width, height);
        return widget;
    }

    /// <summary>Where there is more room, it keeps to the middle of it. Negative numbers are no limit.</summary>
    public static SceneObject AtMost(this SceneObject widget, float width, float height)
    {
        widget.GetOrAdd<LayoutElement>().Maximum = new Vector2(width, height);
        return widget;
    }

    /// <summary>Its share of the room that its neighbours leave: to the sides, and up and down.</summary>
    public static SceneObject Grows(this SceneObject widget, float width = 1, float height = 1)
    {
        widget.GetOrAdd<LayoutElement>().Flexible = new Vector2(width, height);
        return widget;
    }

    /// <summary>Outside of rows and columns: at a spot of what it lies in, and so far from the edges there.</summary>
    public static SceneObject At(this SceneObject widget, Spot spot, float x = 0, float y = 0)
    {
        widget.GetOrAdd<LayoutElement>().IsIgnored = true;
        var point = spot.Point();
        var rect = widget.Rect!;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = point;
        rect.AnchoredPosition = new Vector2(point.X == 1 ? -x : x, point.Y == 1 ? -y : y);
        return widget;
    }

    /// <summary>Doesn't answer to the player, and looks like it, until its control is made interactable again.</summary>
    public static SceneObject Resting(this SceneObject control)
    {
        control.As(out Control found);
        found.Interactable = false;
        return control;
    }

    /// <summary>A change of the switch calls the nearest component of that kind above it.</summary>
    public static SceneObject Switches<T>(this SceneObject toggle, Action<T, bool> call) where T : class
    {
        toggle.As(out Toggle found);
        found.Changed.Runs(call);
        return toggle;
    }

    /// <summary>A change of the slider calls the nearest component of that kind above it.</summary>
    public static SceneObject Sets<T>(this SceneObject slider, Action<T, float> call) where T : class
    {
        slider.As(out Slider found);
        found.Changed.Runs(call);
        return slider;
    }
}
