/*
 * Checks which source the library lends for a sound, what settings that source takes and when
 * there is none. The tests play the five clips of the base class, each as many seconds long as its
 * number, and advance the clock by hand so that some have ended and others have not. Sources are
 * compared by identity, so the order of plays and waits decides the outcome.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class SoundsTests : SoundTest
{
    [Fact]
    public void A_source_is_lent_and_used_again_when_it_has_stopped()
    {
        var first = Library.Play(1, new Vector3(1, 2, 3))!;
        Assert.Equal(new Vector3(1, 2, 3), first.Transform.Position);
        var second = Library.Play(3, default)!;
        Assert.NotSame(first, second);
        Game.Seconds(2.1);
        Assert.Equal("3", Heard);
        // After 2.1 seconds the clip of one second has ended and that of three still runs, so only
        // the first source is free.
        Assert.Same(first, Library.Play(2, default));
        second.Stop();
        Game.Seconds(1.1);
        Assert.Same(second, Library.Play(1, default));
        Assert.Equal("1 2", Heard);
    }

    [Fact]
    public void Sounds_take_the_settings_of_their_mixer_and_a_paused_game_does_not_hold_them_back()
    {
        Library.Sources.Add(
            new AudioMixerSource { Mixer = "World", Source = new SoundSource { Volume = 0.5f, SpatialBlend = 1, MaxDistance = 9 } });
        Library.Records.Add(new SFXEffect(10, Clip(1), "World"));
        Library.Records.Add(new SFXEffect(11, Clip(1), "nobody's"));
        // Number 1 is taken already by a clip of one second; the last assertion shows that the
        // earlier record wins.
        Library.Records.Add(new SFXEffect(1, Clip(4)));
        Time.Scale = 0;
        var source = Library.Play(10, default)!;
        Assert.Equal((0.5f, 1, 9), (source.Volume, source.SpatialBlend, source.MaxDistance));
        Game.Seconds(2.1);
        Assert.Same(source, Library.Play(11, default));
        Assert.Equal((1, 0, 500), (source.Volume, source.SpatialBlend, source.MaxDistance));
        Assert.Equal(1, Library.Play(1, default)!.Clip!.Length);
    }

    [Fact]
    public void What_is_missing_is_silent()
    {
        Library.Records.Add(new SFXEffect(20, null));
        Assert.Null(Library.Play(-1, default));
        Assert.Null(Library.Play(20, default));
        Assert.Null(Library.GetClip(99));
        Assert.Equal("2", Library.GetClip(2)!.Name);
    }

    [Fact]
    public void A_source_that_left_with_its_scene_is_forgotten()
    {
        var source = Library.Play(1, default)!;
        Game.Seconds(1.1);
        source.Object.Destroy();
        Assert.NotSame(source, Library.Play(1, default));
        Game.Seconds(3);
    }
}
