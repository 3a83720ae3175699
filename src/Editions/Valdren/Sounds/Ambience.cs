/*
 * Plays the looping sound of a stage's place and describes what it is made of. Play changes the
 * loop, and each update sets the depth parameter to 1 above a hole and to 0 elsewhere. The curve
 * in Gusts turns that parameter into the volume of the wind. Events ties the two place names to
 * the ids Birds and Wind, and Recorded supplies the sounds under the same ids.
 */
using static Fairground.Engine.Instruments;

namespace Fairground.Valdren;

/// <summary>What one hears of a place: birds on the meadows, wind in the heights, and always wind above a hole.</summary>
public sealed class Ambience : BehaviourBase
{
    internal const string Grass = "amb_grass", Heights = "amb_heights";

    const string Container = "Sounds/Container/container_ambience";

    /// <summary>Whether there is a hole below, from 0 to 1.</summary>
    const string Depth = "depth";

    const int Birds = 110, Wind = 111, Seconds = 16;

    SoundGetter? sound;
    LevelValdren level = null!;

    internal static SoundGetter Of(string name) => new(Container, name) { PathToContainers = "" };

    /// <summary>The next stage may sound as the last one did: then it just goes on.</summary>
    internal void Play(SoundGetter next)
    {
        // Of makes a new getter at each call, so the two are compared by their text. At the first
        // call there is nothing to compare with, and the sound starts.
        if (sound?.ToString() == next.ToString())
            return;
        sound?.Stop();
        sound = next;
        sound.Play(Transform, Transform.Position);
    }

    /// <summary>
    /// OnUpdate uses the level without a check, so it must be found here.
    /// </summary>
    protected override void OnStart() => level = Get<LevelValdren>()!;

    protected override void OnUpdate() =>
        sound?.UpdateParameter(Depth, level.Battle.GroundBelow(level.HeroPlace.X) == Course.Hole ? 1 : 0);

    protected override void OnDestroy() => sound?.Stop();

    [Template(Container)]
    static SceneObject Events() => new()
    {
        new SoundNodesContainer
        {
            SettingsList =
            {
                new(Grass, new SoundNodeBlendContainer { Events = { Loop(Birds), Gusts(0) } }),
                new(Heights, Gusts(0.6f)),
            },
        },
    };

    static SoundNodeLoop Loop(int id) => new() { Output = new SoundNodeSource { SoundId = id } };

    /// <summary>
    /// The least is the volume away from holes: 0 on grass, where the wind is then silent, and 0.6
    /// in the heights. Above a hole both rise to 1.
    /// </summary>
    static SoundNodeVolumeParameter Gusts(float least) =>
        new() { Id = Depth, Curve = { { 0, least }, { 1, 1 } }, LerpUp = 4, LerpDown = 1.5f, Output = Loop(Wind) };

    internal static IEnumerable<SFXEffect> Recorded =>
    [
        new(Birds, new SoundEffect("birds", Loud.Weather, loopSeconds: Seconds)
        {
            Air with { Attack = 4, Seconds = Seconds, Release = 4, HighPass = 300, LowPass = 900, Volume = 0.2f },
            Trill(0.8f, 2300, -0.6f), Trill(4.4f, 2900, 0.5f), Trill(5.3f, 3100, 0.3f), Trill(9.7f, 2500, -0.3f), Trill(12.9f, 2700, 0.7f),
        }, "SFX"),
        new(Wind, new SoundEffect("wind", Loud.Weather.Times(1.5f), loopSeconds: Seconds)
        {
            Recipes.Wind(Seconds, new Gust(0, 6.5f, 420), new Gust(5, 6, 560), new Gust(10.5f, 8, 380)),
        }, "SFX"),
    ];

    // One call, thrice, each a little lower.
    static IEnumerable<Tone> Trill(float at, float pitch, float pan)
    {
        // Only the first of the three pitches falls: 2300 gives 2300, 2162 and 2024, while the
        // other two stay at 2990 and 2530.
        for (var i = 0; i < 3; i++)
            yield return Drop with
            {
                At = at + i * 0.17f,
                Pitch = (pitch * (1 - 0.06f * i), pitch * 1.3f, pitch * 1.1f),
                Volume = 0.15f,
                Pan = pan,
            };
    }
}
