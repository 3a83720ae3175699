using static Fairground.Engine.Instruments;

namespace Fairground.Quiblo;

/// <summary>This game's own sounds.</summary>
static class Tones
{
    public const int Knock = 100;

    /// <summary>The ball meets a wall, below the notes of the paint.</summary>
    static readonly SoundClip knock = new SoundEffect("knock", Loud.Step)
    {
        Thud with { Volume = 0.7f },
        Felt with { Pitch = "E4", Ring = 0.09f, Release = 0.07f, Overtone = 3, Bite = 1.2f },
        Tap with { Volume = 0.35f },
    };

    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library() => SoundLibrary.With(new SFXEffect(Knock, knock, "SFX"), Music.Effect);
}
