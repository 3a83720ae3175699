/*
 * Checks what the player hears and sees of the chase in a running match. The first test places the
 * hunter at chosen distances and reads the volumes of two tunes that accompany the music; the
 * second compares how far the camera stands back on each side.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class ChaseTests
{
    [Fact]
    public void Strings_and_drums_join_the_music_as_the_hunter_comes_nearer()
    {
        using var night = new Night();
        night.StopBots();
        Assert.Equal((0, 0), VolumesAt(50));
        Assert.Equal((1, 0), VolumesAt(20));
        Assert.Equal((1, 1), VolumesAt(5));
        // To who concentrates he seems to be 20 metres farther away.
        StaticType.UI.Reaction(Message.AbilityBegin, "settings.concentration");
        // 5 metres seem to be 25, too far for drums and just far enough to soften the strings.
        Assert.Equal((0.94f, 0), VolumesAt(5));
        StaticType.UI.Reaction(Message.AbilityEnd, "settings.concentration");
        Assert.Equal((1, 1), VolumesAt(5));
        night.Me.SetState(PlayerState.Dead);
        Assert.Equal((0, 0), VolumesAt(5));

        (float Strings, float Drums) VolumesAt(float metres)
        {
            // The volumes change gradually, so they get 300 frames to settle. The hunter is put
            // back in every frame, which keeps the distance fixed.
            for (var i = 0; i < 300; i++)
            {
                night.Hunter.Transform.Position = night.Me.Transform.Position + new Vector3(0, 0, metres);
                night.Game.Frames(1);
            }
            return (VolumeOf("night_strings"), VolumeOf("night_drums"));
        }

        // Single demands that each tune plays exactly once, so a tune that cannot be heard must go
        // on playing at volume 0 instead of stopping.
        static float VolumeOf(string tune) =>
            MathF.Round(Scenes.All<SoundSource>().Single(source => source.IsPlaying && $"{source.Clip}" == tune).Volume, 2);
    }

    /// <summary>
    /// The hunter's camera stands 0.575 farther back than a survivor's.
    /// </summary>
    [Theory, InlineData(false, -7.3f), InlineData(true, -7.875f)]
    public void A_hunter_sees_as_far_as_his_perception_reaches(bool isHunter, float place)
    {
        using var night = new Night(isHunter);
        Assert.Equal(place, BehaviourBase.MainCamera!.Camera.Transform.LocalPosition.Z, 3);
        Assert.Equal(night.Me.Transform.Position, BehaviourBase.MainCamera.Transform.Position);
    }
}
