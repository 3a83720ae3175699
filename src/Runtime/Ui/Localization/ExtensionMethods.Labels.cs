namespace Fairground.Runtime;

public static partial class ExtensionMethods
{
    /// <summary>Shows the text of a key in the player's language, also when he chooses another one later.</summary>
    public static void ShowKey(this Label label, string? key)
    {
        if (key.IsNullOrEmpty())
            label.Text = "";
        else
            label.Key = key;
    }
}
