namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>Makes a row of that kind below a parent: <c>UIItemType.ItemPrice.Create(root, price)</c>.</summary>
    public static IUIItem? Create(this UIItemType type, SceneObject? root, params object?[] parameters) =>
        ItemsFactory.Instance?.Create(type, root, parameters);

    /// <inheritdoc cref="Create"/>
    public static T? Create<T>(this UIItemType type, SceneObject? root, params object?[] parameters) where T : class =>
        type.Create(root, parameters) as T;
}
