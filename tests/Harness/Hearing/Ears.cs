using Fairground.Engine;

namespace Fairground.Harness;

/// <summary>Takes the place of the loudspeakers, and keeps what they would play: music apart from all other sounds.</summary>
sealed class Ears : Component
{
    readonly Dictionary<Voice, int> tickets = [];
    readonly Dictionary<SoundClip, bool> kinds = [];
    double late;

    public List<float> Music { get; } = [];

    public List<float> Sounds { get; } = [];

    /// <summary>Both, as they are heard.</summary>
    public List<float> All { get; } = [];

    public Dictionary<string, int> Begun { get; } = [];

    protected internal override void OnLateUpdate()
    {
        // Some players see thirty pictures a second.
        late += Time.UnscaledDelta * Synth.Rate;
        var samples = 2 * (int)late;
        late -= samples / 2;
        var (music, sounds) = (new float[samples], new float[samples]);
        foreach (var voice in Audio.Voices!.All)
        {
            if (voice.Clip is not { } clip)
                continue;
            Note(voice, clip);
            voice.AddTo(kinds[clip] ? music : sounds);
        }
        Music.AddRange(music);
        Sounds.AddRange(sounds);
        All.AddRange(music.Zip(sounds, static (tune, sound) => Voices.Bend(tune + sound)));
    }

    void Note(Voice voice, SoundClip clip)
    {
        if (tickets.GetValueOrDefault(voice) == voice.Ticket)
            return;
        tickets[voice] = voice.Ticket;
        Begun[clip.Name] = Begun.GetValueOrDefault(clip.Name) + 1;
        if (kinds.ContainsKey(clip))
            return;
        // One that isn't ready yet would come late, and each time by another moment.
        clip.Prepare().Wait();
        kinds[clip] = Scenes.All<SoundSource>().Any(source => source.Clip == clip && IsMusic(source.Group));
    }

    static bool IsMusic(SoundGroup? group) => group is not null && group == group.Mixer?.Group("Music");
}
