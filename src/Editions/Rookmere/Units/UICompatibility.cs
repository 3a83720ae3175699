namespace Fairground.Rookmere;

/// <summary>Beside the controls: says whether a press on a button of the screen is the gun's business too. No game uses it yet.</summary>
public sealed class UICompatibility : Component
{
    public void SetCompatibility(bool value) => Get<CityControls>()?.SparesScreen = value;
}
