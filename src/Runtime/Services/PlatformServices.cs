namespace Fairground.Runtime;

/// <summary>
/// The services that connect a game with the world around it, as templates: see <see cref="CommonServices"/>. A game
/// that saves its progress on the server adds its own <see cref="BackendAPI"/>, which knows its tables.
/// </summary>
static class PlatformServices
{
    [Template("SystemInstantiator/Analytics")]
    static SceneObject Analytics() => [new Analytics(), new AttributionAPI(), new DeviceMetricsAPI()];

    [Template("SystemInstantiator/Notifications")]
    static SceneObject Notifications() => [new NotificationSystem()];

    [Template("SystemInstantiator/Store")]
    static SceneObject Store() => [new InAppListener()];

    [Template("SystemInstantiator/Ads")]
    static SceneObject Ads() => [new AdSystem()];
}
