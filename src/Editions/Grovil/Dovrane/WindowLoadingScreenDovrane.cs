using Fairground.Grovil;

namespace Fairground.Dovrane;

/// <summary>Leads to the board as the garden's leads to the garden.</summary>
public sealed class WindowLoadingScreenDovrane : WindowLoadingScreenGrovil
{
    [Template("UI/Parts/Loading/LoadingScreen")]
    static SceneObject Start() => Telling(new WindowLoadingScreenDovrane());
}
