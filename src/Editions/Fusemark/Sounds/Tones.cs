using static Fairground.Engine.Instruments;

namespace Fairground.Fusemark;

/// <summary>What only this harbour sounds like.</summary>
static class Tones
{
    public const int Helicopter = 100;

    /// <summary>Ships bring gold all the time: softly, and never more than four times a second.</summary>
    static readonly SoundClip coin = new SoundEffect("soft coin", Loud.Step.Times(0.8f) with { Rest = 0.25f })
    {
        Felt with { Pitch = "E5", Ring = 0.2f },
        Glass with { Pitch = "A5", At = 0.05f, Volume = 0.35f },
    };

    /// <summary>Elsewhere one waits for a purchase. Here a ship is bought every other second.</summary>
    static readonly SoundClip buy = new SoundEffect("soft buy", Loud.Touch.InTune, SoundSpace.Room)
    {
        Tick with { Volume = 0.5f },
        Felt with { Pitch = "G4", At = 0.03f, Ring = 0.2f },
        Glass with { Pitch = "C5", At = 0.08f, Ring = 0.4f, Volume = 0.7f },
    };

    static readonly SoundClip helicopter = Rotor();

    static SoundClip Rotor()
    {
        const int beats = 16;
        var sound = new SoundEffect("helicopter", Loud.Hit);
        for (var beat = 0; beat < beats; beat++)
        {
            // It comes nearer, and goes.
            var near = MathF.Sin((beat + 1f) / (beats + 1) * MathF.PI);
            sound.Add(Thud with { At = beat * 0.085f, Volume = near });
            sound.Add(Plank with { At = beat * 0.085f, Pitch = 620, Volume = 0.5f * near });
        }
        return sound;
    }

    [Template("SystemInstantiator/Sounds")]
    static SceneObject Library() =>
        SoundLibrary.With(
            new SFXEffect(SoundId.Coin, coin, "SFX"), new SFXEffect(SoundId.Buy, buy, "UI"),
            new SFXEffect(Helicopter, helicopter, "SFX"), Music.Effect);
}
