/*
 * Checks which sounds an occasion sets off, where they are heard and how often. Equip hands the
 * gun its sounds and puts it into the scene; the tests then ask for occasions by message or by
 * call, and look at the sources that play.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class OccasionTests : SoundTest
{
    readonly SoundSettingsSimple gun = new();

    void Equip(params SoundPositioner[] sounds)
    {
        gun.Selectors.AddRange(sounds);
        Game.Add(new SceneObject("gun") { gun });
        Game.Seconds(1);
    }

    [Fact]
    public void An_occasion_is_heard_where_it_is_and_not_too_often()
    {
        Equip(
            new() { Target = EffectTarget.Shot, RandomSounds = [1, 2], UniqueRandomElementsCount = 5 },
            new() { Target = EffectTarget.Shot, RandomSounds = [3], Delay = 0.5f },
            new() { Target = EffectTarget.Hit, RandomSounds = [4], Probability = -1 },
            new() { Target = EffectTarget.Dry });
        gun.Transform.Position = Vector3.One;
        gun.Reaction(Message.SoundRequest, EffectTarget.Shot);
        gun.Play(EffectTarget.Shot);
        gun.Play(EffectTarget.Hit);
        gun.Play(EffectTarget.Dry);
        gun.Play(EffectTarget.Step);
        // Only the first shot sounds so far: its second sound waits for its delay, the repeat
        // comes too soon, and the other three occasions give nothing.
        var source = Assert.Single(Scenes.All<SoundSource>());
        Assert.Equal(Vector3.One, source.Transform.Position);
        gun.Transform.Position = Vector3.Zero;
        Game.Seconds(0.6);
        // The delayed sound is heard where the shot was fired, though the gun has moved since.
        Assert.Equal([Vector3.One, Vector3.One], Scenes.All<SoundSource>().Select(playing => playing.Transform.Position));
    }

    [Fact]
    public void Some_things_are_heard_each_time()
    {
        // The same -1 that keeps the hit silent above does not hold back PlayGlobal, not even
        // twice at once.
        Equip(new SoundPositioner { Target = EffectTarget.Step, RandomSounds = [1], Probability = -1 });
        gun.PlayGlobal(EffectTarget.Step);
        gun.PlayGlobal(EffectTarget.Step);
        Assert.Equal("1 1", Heard);
    }
}
