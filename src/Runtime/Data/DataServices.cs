namespace Fairground.Runtime;

/// <summary>What every profile and every list in a game rests on; begun as <see cref="CommonServices"/> are.</summary>
static class DataServices
{
    [Template("SystemInstantiator/Files")]
    static SceneObject Files() => [new Files()];

    [Template("SystemInstantiator/ReferencesContainer")]
    static SceneObject ReferencesContainer() => [new ReferencesContainerBase()];

    [Template("SystemInstantiator/ResourcesLoader")]
    static SceneObject ResourcesLoader() => [new ResourcesLoader()];
}
