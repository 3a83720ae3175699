namespace Fairground.Rookmere;

/// <summary>
/// Brings the menu back if somebody has switched it off. The menu stays by itself. No game uses it yet.
/// </summary>
public sealed class MenuChecker : Component
{
    /// <summary>Seconds between two looks.</summary>
    public float Seconds { get; set; } = 0.5f;

    public IEnumerator<Wait> CheckMenu()
    {
        while (true)
        {
            yield return Wait.RealSeconds(Seconds);
            if (WindowMainMenu.Instance is not { Object.Active: false } menu)
                continue;
            menu.Object.Active = true;
            (Audio.IsPaused, Time.Scale) = (false, 1);
        }
    }
}
