namespace Fairground.Noxhall;

/// <summary>How the small games answer.</summary>
static class GameTones
{
    const string Container = "games";

    public static SoundGetter Success => new(Container, "success");

    public static SoundGetter Failure => new(Container, "failure");

    [Template($"Sounds/Containers/{Container}")]
    static SceneObject Events() => new()
    {
        new SoundNodesContainer
        {
            SettingsList =
            {
                new("success", new SoundNodeSource { SoundId = SoundId.Pop }),
                new("failure", new SoundNodeSource { SoundId = SoundId.Error }),
            },
        },
    };
}
