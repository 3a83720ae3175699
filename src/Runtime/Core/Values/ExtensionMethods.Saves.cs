/*
 * Keeps small values in Preferences, each under the key's text with an underscore in front.
 * Getters and setters must build the same name: after a change to one, what was saved is no longer
 * found.
 */
namespace Fairground.Runtime;

// Small values that last from run to run.
public static partial class ExtensionMethods
{
    public static int GetSaved(this SaveKey key, int otherwise) => Preferences.Get($"_{key}", otherwise);

    public static float GetSaved(this SaveKey key, float otherwise) => Preferences.Get($"_{key}", otherwise);

    public static string GetSaved(this SaveKey key, string otherwise) => Preferences.Get($"_{key}", otherwise);

    public static void SetSaved(this SaveKey key, int value) => Preferences.Set($"_{key}", value);

    public static void SetSaved(this SaveKey key, float value) => Preferences.Set($"_{key}", value);

    public static void SetSaved(this SaveKey key, string value) => Preferences.Set($"_{key}", value);
}
