using Fairground.Engine;
using Fairground.Runtime;

namespace Fairground.Harness;

/// <summary>What comes out of the loudspeakers while a game is played, in figures, for nobody listens to a test.</summary>
/// <param name="Loudness">Of all together, in decibels as ears weigh them (LUFS). A game is pleasant from -23 to -19.</param>
/// <param name="Peak">In decibels below full scale.</param>
/// <param name="Covered">The part of the time in which sounds drown the music: more than 0.15 tires.</param>
public sealed record Hearing(float Loudness, float Music, float Sounds, float Peak, float Covered)
{
    const int FramesOfPicture = Synth.Rate / 60;

    /// <summary>A tenth of a second, left and right.</summary>
    const int Moment = Synth.Rate / 10 * 2;

    /// <summary>How many times the music's energy drowns it: 10 decibels.</summary>
    const float Drowning = 10;

    const float Audible = 1e-7f;

    /// <summary>Plays the same twice: what is missing without the music's sounds are the sounds.</summary>
    public static Hearing Of(Action<TestGame> play)
    {
        var all = Record(play, withSounds: true);
        var tunes = Record(play, withSounds: false);
        var music = Moments(tunes);
        var sounds = Moments(all.Zip(tunes, (both, tune) => both - tune));
        var covered = music.Zip(sounds, (tune, sound) => sound > Audible && sound > tune * Drowning).Count(isCovered => isCovered);
        return new Hearing(
            Mean(Moments(all)), Mean(music), Mean(sounds), 20 * MathF.Log10(all.Max(MathF.Abs)), covered / (float)music.Count);
    }

    static List<float> Record(Action<TestGame> play, bool withSounds)
    {
        var recorder = new Recorder { WithSounds = withSounds };
        using var game = new TestGame();
        Audio.Voices = new Voices();
        try
        {
            game.Add(new SceneObject("Ears") { recorder }).SurviveSceneChanges();
            play(game);
        }
        finally
        {
            Audio.Voices = null;
        }
        return recorder.Heard;
    }

    static List<float> Moments(IEnumerable<float> stereo) => [.. stereo.Chunk(Moment).Select(moment => Engine.Loudness.Loudest(moment))];

    // Pauses don't make a game softer: what lies far below the rest isn't counted, as broadcasters do it.
    static float Mean(List<float> moments)
    {
        var gate = moments.Average() / 10;
        return 10 * MathF.Log10(moments.Where(energy => energy >= gate).Average()) - 0.7f;
    }

    internal sealed class Recorder : Component
    {
        readonly float[] frame = new float[FramesOfPicture * 2];
        Sounds? library;

        public List<float> Heard { get; } = [];

        public bool WithSounds { get; set; }

        protected internal override void OnLateUpdate()
        {
            if (library is null && Scenes.First<Sounds>() is { } found)
                Begin(found);
            if (!WithSounds)
                library?.Master?.Group("Sounds")?.Decibels = -184;
            Audio.Voices!.Mix(frame);
            Heard.AddRange(frame);
        }

        // A sound that isn't ready yet would come later in one recording than in the other.
        void Begin(Sounds found)
        {
            library = found;
            Task.WaitAll(found.Records.Select(record => record.Clip?.Prepare() ?? Task.CompletedTask));
        }
    }
}
