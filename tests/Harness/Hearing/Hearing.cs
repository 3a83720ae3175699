using System.Globalization;
using Fairground.Engine;

namespace Fairground.Harness;

/// <summary>
/// What comes out of the loudspeakers while a game is played, in figures, for nobody listens to a test. Who would like to: the sound
/// itself and the figures are kept under artifacts/sounds.
/// </summary>
/// <param name="Loudness">Of all together, in decibels as ears weigh them (LUFS).</param>
/// <param name="Peak">In decibels below full scale.</param>
/// <param name="Covered">The part of the time in which sounds drown the music.</param>
public sealed record Hearing(float Loudness, float Music, float Sounds, float Peak, float Covered)
{
    /// <summary>All games keep to it: whoever goes from one to another leaves the volume alone.</summary>
    const float Softest = -25, Loudest = -21;

    const float MostCovered = 0.15f;

    /// <summary>A tenth of a second, left and right.</summary>
    const int Moment = Synth.Rate / 10 * 2;

    /// <summary>How many times the music's energy drowns it: 10 decibels.</summary>
    const float Drowning = 10;
    const float Audible = 1e-7f;

    /// <summary>How often each sound was heard to begin.</summary>
    public IReadOnlyDictionary<string, int> Begun { get; private init; } = new Dictionary<string, int>();

    /// <summary>The names of all that sounds in this moment.</summary>
    public static IEnumerable<string> Now =>
        Scenes.All<SoundSource>().Where(static source => source.IsPlaying).Select(static source => $"{source.Clip}");

    /// <summary>What would make somebody turn the volume up or down.</summary>
    /// <param name="highestPeak">Where several shoot in one moment it may come nearer to full scale.</param>
    public IEnumerable<string> Faults(float highestPeak = -2)
    {
        if (Loudness is < Softest or > Loudest)
            yield return string.Create(CultureInfo.InvariantCulture, $"{Loudness:0.0} LUFS: all games lie from {Softest} to {Loudest}");
        if (Peak > highestPeak)
            yield return string.Create(CultureInfo.InvariantCulture, $"peaks of {Peak:0.0} dB: {highestPeak} is the highest");
        if (Covered > MostCovered)
            yield return $"music is drowned {100 * Covered:0}% of the time: {100 * MostCovered:0}% is the most";
    }

    /// <summary>Listens while it is played.</summary>
    public static Hearing Of(string name, TestGame game, Action play)
    {
        var ears = new Ears();
        Audio.Voices = new Voices();
        try
        {
            game.Add(new SceneObject("Ears") { ears }).SurviveSceneChanges();
            play();
        }
        finally
        {
            Audio.Voices = null;
            ears.Object.Destroy();
        }
        var (music, sounds) = (Moments(ears.Music), Moments(ears.Sounds));
        var covered = music.Zip(sounds, (tune, sound) => tune > Audible && sound > tune * Drowning).Count(isCovered => isCovered);
        var heard = new Hearing(
            Mean(Moments(ears.All)),
            Mean(music),
            Mean(sounds),
            20 * MathF.Log10(ears.All.Max(MathF.Abs)),
            covered / (float)music.Count)
        {
            Begun = ears.Begun,
        };
        heard.Keep(name, ears.All);
        return heard;
    }

    static List<float> Moments(IEnumerable<float> stereo) => [.. stereo.Chunk(Moment).Select(moment => Engine.Loudness.Loudest(moment))];

    // Pauses don't make a game softer: what lies far below the rest isn't counted, as broadcasters do it.
    static float Mean(List<float> moments)
    {
        var gate = moments.Average() / 10;
        return 10 * MathF.Log10(moments.Where(energy => energy >= gate).Average()) - 0.7f;
    }

    void Keep(string name, List<float> all)
    {
        var file = Path.Combine(ProjectFolder.Path, "artifacts", "sounds", name);
        var figures = string.Create(CultureInfo.InvariantCulture, $"{all.Count / 2f / Synth.Rate:0} s; ")
            + string.Create(CultureInfo.InvariantCulture, $"all {Loudness:0.0}, music {Music:0.0}, sounds {Sounds:0.0} LUFS; ")
            + string.Create(CultureInfo.InvariantCulture, $"peak {Peak:0.0} dB; covered {Covered:0.00}");
        var begun = Begun.OrderByDescending(static sound => sound.Value).Select(static sound => $"{sound.Value,5} {sound.Key}");
        SafeFile.Write(file + ".txt", string.Join('\n', begun.Prepend(figures)));
        SafeFile.Write(file + ".wav", WavFile.Write([.. all]));
    }
}
