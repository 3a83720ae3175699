namespace Fairground.Runtime;

/// <summary>The player's files that are no runtime table.</summary>
public enum FileType
{
    None = 0,
    Profile = 1,
    Localization = 2,
    Debug = 3,
}
