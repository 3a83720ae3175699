using static Fairground.Engine.Instruments;

namespace Fairground.Quiblo;

/// <summary>This game's own sounds.</summary>
static class Tones
{
    public const int Knock = 100;

    /// <summary>The ball meets a wall: felt rather than heard, below the notes of the paint.</summary>
    static readonly SoundClip knock = new SoundEffect("knock", volume: 0.35f)
    {
        Drum with { Pitch = (170, 90), Ring = 0.1f, Release = 0.08f },
        Wood with { Pitch = "G3", Ring = 0.08f, Release = 0.06f, Volume = 0.4f },
    };

    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library() => SoundLibrary.With(new SFXEffect(Knock, knock, "SFX"));
}
