namespace Fairground.Runtime;

/// <summary>How far the player has come in the shooter's tutorial.</summary>
public class TutorialSystem : Component
{
    const int LastStep = 5;

    public static bool IsComplete() => Preferences.Get("TutorialStep", 0) > LastStep;
}
