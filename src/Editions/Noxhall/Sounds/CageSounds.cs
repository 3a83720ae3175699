namespace Fairground.Noxhall;

/// <summary>What a cage plays by name.</summary>
static class CageSounds
{
    const string Path = "Sounds/Containers/cage";

    public static SoundEventsContainerBehaviour Player => new() { ContainerTemplate = Resources.Load<SoundNodesContainer>(Path) };

    [Template(Path)]
    static SceneObject Events() => new()
    {
        new SoundNodesContainer
        {
            SettingsList =
            {
                new("cage_close", new SoundNodeSource { SoundId = Tones.CageCloses }),
                new("cage_open", new SoundNodeSource { SoundId = Tones.CageOpens }),
            },
        },
    };
}
