namespace Fairground.Engine;

/// <summary>Plays what the interface itself has to say.</summary>
static class UiSounds
{
    static readonly PerRun<SoundSource?> source = new(() => null);

    public static void Play(SoundClip? clip)
    {
        if (clip is null)
            return;
        var speaker = source.Value.Alive() ?? Make();
        speaker.Group = UiLook.Current.SoundGroup;
        speaker.PlayOnce(clip);
    }

    // On an object of its own, so that a button is heard though its window has closed.
    static SoundSource Make()
    {
        var made = new SoundSource();
        var speaker = new SceneObject("Interface sounds") { made };
        Scenes.Main.Add(speaker);
        speaker.SurviveSceneChanges();
        return source.Value = made;
    }
}
