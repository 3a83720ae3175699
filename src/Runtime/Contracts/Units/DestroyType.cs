namespace Fairground.Runtime;

/// <summary>Who says that something was destroyed.</summary>
public enum DestroyType
{
    None = 0,
    CrashableObject = 1,
    HPSystem = 2,
    Animator = 3,
}
