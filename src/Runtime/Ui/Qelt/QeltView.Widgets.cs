using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Fairground.Runtime;

// The elements below a view, by the names of their objects.
public sealed partial class QeltView
{
    Dictionary<string, QeltWidget>? widgetsDict;

    /// <summary>Unless they are authored, all that belong to no other view: they are found when the view wakes.</summary>
    public List<QeltWidget>? Widgets { get; set; }

    public QeltWidget? GetWidget(string name) => TryGetWidget(name, out var widget) ? widget : null;

    /// <summary>Of several with one name the last one counts.</summary>
    public bool TryGetWidget(string name, [NotNullWhen(true)] out QeltWidget? widget)
    {
        if (widgetsDict is null)
            FillWidgetsDict();
        if (widgetsDict!.TryGetValue(name, out widget))
            return true;
        QeltDebug.Warning(DebugType.Widget, this, "Can't find widget with name {0}", name);
        return false;
    }

    /// <summary>To be called when widgets have got other names.</summary>
    public void FillWidgetsDict()
    {
        widgetsDict = [];
        foreach (var widget in FindWidgets())
            widgetsDict[widget.Name] = widget;
    }

    public void SetWidget(string name, string text) => GetWidget(name)?.SetText(text);

    public void SetWidget(string name, Color color, bool withAlpha = false) => GetWidget(name)?.SetColor(color, withAlpha);

    public void SetWidget(string name, Picture? sprite, bool setNativeSize = false) =>
        GetWidget(name)?.SetImage(sprite, setNativeSize);

    public void SetWidget(string name, Vector2 size) => GetWidget(name)?.SetSize(size);

    /// <summary>Fills a picture; a text shows the number.</summary>
    public void SetWidget(string name, float fill)
    {
        if (GetWidget(name) is not { } widget)
            return;
        if (widget.IsText)
            widget.SetText($"{fill}");
        else
            widget.Fill = fill;
    }

    public void SetWidget(string name, WidgetAnimation anim, float time, int speed)
    {
        if (GetWidget(name) is { } widget)
            (widget.Anim, widget.Time, widget.Speed) = (anim, time, speed);
    }

    /// <summary>Shows or hides a widget with all that hangs on it; without a name, the first one.</summary>
    public void EnableWidget(string name, bool enable) =>
        FindWidgets().Find(widget => name.Length == 0 || widget.Name == name)?.Widget.Object.Active = enable;

    List<QeltWidget> FindWidgets() => Widgets ??= QeltToolBox.GetFreeWidgets(Transform, []);

    internal QeltTweenable? TargetOf(QeltAnimation.Item item) => item.Target == QeltToolBox.WholeViewAnimationTarget
        ? new QeltTweenable(Rect)
        : GetWidget(item.Target) is { } widget ? new QeltTweenable(widget.Rect, widget.Widget) : null;
}
