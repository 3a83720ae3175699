namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>Acts when the button has been pressed and has sprung back.</summary>
    public static void OnPress(this Button button, Action action) =>
        button.Clicked.Add(() => button.Transform.TweenScale(action));

    /// <summary>
    /// For a button that speaks of what is shown beside it: acts on what the player saw when he pressed it, though he has gone
    /// on to another thing before the button has sprung back.
    /// </summary>
    public static void OnPress<T>(this Button button, Func<T?> shown, Action<T> action) where T : class => button.Clicked.Add(() =>
    {
        if (shown() is { } seen)
            button.Transform.TweenScale(() => action(seen));
    });

    /// <summary>Calls the nearest component of that kind above the button, when it has been pressed and has sprung back.</summary>
    public static SceneObject Runs<T>(this SceneObject button, Action<T> call) where T : class
    {
        button.GetOrAdd<ButtonCalls>().Pressed.Runs(call);
        return button;
    }

    /// <summary>The button opens that page. Who closes its window is back here or, where another page is named, there.</summary>
    public static SceneObject Opens(this SceneObject button, Page page, Page backTo = Page.None) =>
        button.With(new UIButtonSetPage { Page = page, ReturningPage = backTo, SendLastPage = backTo == Page.None });

    /// <summary>The button leads on to that page, from which there is no way back here.</summary>
    public static SceneObject LeadsTo(this SceneObject button, Page page) => button.With(new UIButtonSetPage { Page = page });

    /// <inheritdoc cref="Opens(SceneObject, Page, Page)"/>
    public static void Opens(this Button button, Page page, Page backTo = Page.None) => button.Object.Opens(page, backTo);

    /// <inheritdoc cref="LeadsTo(SceneObject, Page)"/>
    public static void LeadsTo(this Button button, Page page) => button.Object.LeadsTo(page);

    /// <summary>The button tells the hub, which passes it on to all.</summary>
    public static SceneObject Tells(this SceneObject button, Message message) =>
        button.With(new UIButton { MessageOnClick = message, HideOnClick = false, HideOnStart = false });
}
