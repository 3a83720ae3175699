namespace Fairground.Noxhall;

/// <summary>What cages and hunters play by name.</summary>
static class NamedSounds
{
    const string Cage = "Sounds/Containers/cage", Hunter = "Sounds/Containers/hunter";

    public static SoundEventsContainerBehaviour OfCage => Player(Cage);

    public static SoundEventsContainerBehaviour OfHunter => Player(Hunter);

    [Template(Cage)]
    static SceneObject MakeCage() => Events(("cage_close", Tones.CageCloses), ("cage_open", Tones.CageOpens));

    [Template(Hunter)]
    static SceneObject MakeHunter() => Events(("attack", Tones.Growl));

    static SoundEventsContainerBehaviour Player(string path) => new() { ContainerTemplate = Resources.Load<SoundNodesContainer>(path) };

    static SceneObject Events(params (string Name, int Sound)[] events)
    {
        var container = new SoundNodesContainer();
        foreach (var (name, sound) in events)
            container.SettingsList.Add(new(name, new SoundNodeSource { SoundId = sound }));
        return new() { container };
    }
}
