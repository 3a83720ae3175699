namespace Fairground.Runtime.Tests;

/// <summary>A game with a library of a few sounds: number 1 lasts a second, 2 two of them, and so on.</summary>
public abstract class SoundTest : IDisposable
{
    protected readonly TestGame Game = new();
    protected readonly Sounds Library = new()
    {
        Debug = false,
        Sources = { new AudioMixerSource { Mixer = "none", Source = new SoundSource() } },
    };

    protected SoundTest()
    {
        Library.Records.AddRange(Enumerable.Range(1, 5).Select(id => new SFXEffect(id, Clip(id))));
        Game.Add(new SceneObject("services") { Library, new Coroutines(), new ResourcesLoader(), new UIMain { PathToLoading = "" } });
        Game.Frames(1);
    }

    public virtual void Dispose() => Game.Dispose();

    /// <summary>The numbers of what plays now, with a plus for what goes on and on.</summary>
    protected static string Heard => string.Join(' ', Scenes.All<SoundSource>().Where(source => source.IsPlaying)
        .Select(source => source.Clip!.Name + (source.Loops ? "+" : "")).Order());

    protected static SoundClip Clip(int seconds) => new SoundEffect($"{seconds}") { new Tone { Seconds = seconds, Release = 0 } };

    protected static SoundNodePlay Event(SoundNodeBase first) => SoundNodePlay.Of("event", first).Copy();

    protected static SoundNodeSource Sound(int id) => new() { SoundId = id };
}
