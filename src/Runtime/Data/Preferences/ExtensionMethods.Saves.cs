/*
 * Lets a save key read and write its own small value by handing each call to Saves.
 */
namespace Fairground.Runtime;

// Small values that last from run to run.
public static partial class ExtensionMethods
{
    public static int GetSaved(this SaveKey key, int otherwise) => Saves.Get(key, otherwise);

    public static float GetSaved(this SaveKey key, float otherwise) => Saves.Get(key, otherwise);

    public static string GetSaved(this SaveKey key, string otherwise) => Saves.Get(key, otherwise);

    public static void SetSaved(this SaveKey key, int value) => Saves.Set(key, value);

    /// <summary>
    /// Throws InvalidCastException if this run first used the key as an int or text, because the
    /// parameter remembered then unboxes only its own type.
    /// </summary>
    public static void SetSaved(this SaveKey key, float value) => Saves.Set(key, value);

    public static void SetSaved(this SaveKey key, string value) => Saves.Set(key, value);
}
