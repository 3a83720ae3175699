/*
 * Times Play on a single source, called again and again with no frame in between.
 */
namespace Fairground.Bench;

static class SoundStarts
{
    public static double Measure(int rounds)
    {
        Game.Reset();
        var source = new SoundSource { Clip = CommonSounds.Click };
        Scenes.Main.Add(new SceneObject { source });
        Rounds.PlayFrame();
        return Rounds.Time(rounds, source.Play);
    }
}
