/*
 * Turns each piece of news from a battle into particles, camera shakes and sounds. OnWake hangs
 * five particle systems under this object, and they are used again for every burst. Show picks by
 * the kind of news what is seen and heard; Burst moves the chosen system to the place and lets it
 * emit there. The battle is only read, for its streak, its end and its foes. Without a camera
 * controller or a sound player the shakes and sounds are left out, and the particles still come.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>What one sees and hears of the news.</summary>
public sealed class PlayEffects : BehaviourBase
{
    static readonly Color cream = Color.Hex(0xFFF2E0), yellow = Color.Hex(0xFFE24A);

    /// <summary>
    /// Its gravity has the opposite sign to that of the drops and stars, and the drag slows it, so
    /// it hangs about instead of falling with them.
    /// </summary>
    readonly Particles dust = new()
    {
        Picture = ParticlePictures.Soft,
        Life = (0.3f, 0.55f),
        Size = (0.4f, 0.9f),
        Speed = (1.2f, 3.2f),
        Spread = 80,
        Gravity = -1,
        Drag = 3,
        Colors = [cream],
        Order = 3,
    };

    readonly Particles drops = new()
    {
        Picture = ParticlePictures.Disc,
        Life = (0.35f, 0.75f),
        Size = (0.14f, 0.5f),
        SizesOverLife = [1, 0.8f, 0],
        Speed = (3, 10),
        Spread = 110,
        Gravity = 20,
        Colors = [Color.Hex(0x8B55C9), Color.Hex(0x5D3A9E), Color.Hex(0xC79BF2)],
        ColorsOverLife = [Color.White],
        Order = 10,
    };

    readonly Particles stars = new()
    {
        Picture = ParticlePictures.Star,
        Life = (0.35f, 0.6f),
        Size = (0.3f, 0.6f),
        SizesOverLife = [1, 1, 0],
        Speed = (4, 8),
        Spread = 80,
        Gravity = 10,
        Spin = (-500, 500),
        Colors = [yellow, Color.White],
        ColorsOverLife = [Color.White],
        Order = 11,
    };

    readonly Particles sparks = new()
    {
        Picture = ParticlePictures.Spark,
        Life = (0.16f, 0.32f),
        Size = (0.5f, 1.1f),
        SizesOverLife = [0.6f, 1, 0],
        Speed = (1, 6),
        Colors = [Color.White, Color.Hex(0xFFF0B0)],
        ColorsOverLife = [Color.White],
        Order = 12,
    };

    /// <summary>
    /// With no speed it stays where it was emitted and only widens, from 0.3 to all of its 2.6
    /// units (0.78 to 2.6), while it fades out.
    /// </summary>
    readonly Particles ring = new()
    {
        Picture = ParticlePictures.Ring,
        Life = 0.26f,
        Size = 2.6f,
        SizesOverLife = [0.3f, 1],
        Speed = 0,
        Colors = [Color.White],
        ColorsOverLife = [Color.White.WithAlpha(0.9f), Color.White.WithAlpha(0)],
        Order = 9,
    };

    protected override void OnWake()
    {
        foreach (var particles in (Particles[])[dust, drops, stars, sparks, ring])
        {
            // Nothing may come before the first Burst asks for it.
            particles.PlaysAtOnce = false;
            // Each system has an object of its own, because Burst moves that object: in a common
            // one a burst of sparks would drag the dust along.
            Object.Add(new SceneObject("Effect") { particles });
        }
    }

    /// <summary>Drops of a sign.</summary>
    internal void Slobber(Vector3 place) => Burst(drops, place.X, place.Y, 3);

    /// <summary>Of a kill. There is nothing red in the night.</summary>
    internal void Blood(Vector3 place) => Burst(drops, place.X, place.Y + 0.8f, 22);

    /// <summary>
    /// Reads the battle as it stands when the news is shown, so the streak and the victory must be
    /// entered there before a kill is passed on.
    /// </summary>
    internal void Show(News news, Battle battle)
    {
        var (x, y) = (news.Place.X, news.Place.Y);
        switch (news.What)
        {
            case Happening.Hop:
                Play(Tones.Hop);
                break;
            case Happening.Land:
                Burst(dust, x, y + 0.1f, 4);
                break;
            case Happening.Move:
                Burst(dust, x - 0.3f, y + 0.4f, 5);
                Play(Tones.Move);
                break;
            case Happening.Throw:
                Play(Tones.Throw);
                break;
            case Happening.Hit:
                Burst(sparks, x - 0.4f, y, 5);
                Burst(ring, x - 0.3f, y, 1);
                Play(Tones.Hit);
                break;
            case Happening.Clang:
                Burst(sparks, x, y, 8);
                Play(Tones.Clang);
                break;
            case Happening.Stomp:
                Burst(stars, x, y, 8);
                Burst(ring, x, y, 1);
                Shake();
                Play(Tones.Spring);
                break;
            case Happening.Kill:
                Shake();
                // Of a boss the fanfare tells.
                if (battle.IsWon)
                    break;
                // A streak of 1 takes the first note, at index 0, and one longer than the scale
                // stays on the last. The streak must be at least 1 here: 0 would ask for index -1.
                Play(SoundId.Scale[Math.Min(battle.Streak, SoundId.Scale.Count) - 1]);
                Play(SoundId.Pop);
                break;
            case Happening.Sign:
                Slobber(new(x, y, 0));
                // For a sign the index must be that of a foe in the battle, since the foe's kind
                // chooses the sound.
                Play(battle.Foes[news.Index].Kind.IsBoss ? Tones.BossSign : Tones.Sign);
                break;
            case Happening.Bump:
                Burst(stars, x + 0.7f, y + 1, 4);
                break;
            case Happening.Chest:
                Burst(stars, x, y + 0.8f, 10);
                Play(SoundId.Unpack);
                break;
            case Happening.Coin:
                Burst(sparks, x, y, 4);
                Play(SoundId.Coin);
                break;
            // A blow and a death look the same from here; only the sound tells them apart.
            case Happening.Hurt or Happening.Die:
                Burst(stars, x, y + 1, 12);
                Burst(ring, x, y + 0.8f, 1);
                Shake();
                Play(news.What == Happening.Die ? Tones.Fall : Tones.Glass);
                break;
            case Happening.Blast:
                Burst(dust, x, y + 0.6f, 14);
                Burst(sparks, x, y + 0.6f, 12);
                Shake();
                Play(Tones.Blast);
                break;
            case Happening.Win:
                Burst(drops, x, y + 2, 50);
                Burst(stars, x, y + 2, 20);
                Play(SoundId.LevelDone);
                break;
        }
    }

    static void Burst(Particles particles, float x, float y, int count)
    {
        // The place is set before emitting, or the burst would come where the last one was. The
        // small negative depth brings it before the figures, towards the camera.
        particles.Transform.Position = new(x, y, -0.3f);
        particles.Emit(count);
    }

    /// <summary>
    /// CameraValdren keeps the stronger of the old and the new shake, so several in one frame don't
    /// add up.
    /// </summary>
    static void Shake() => CameraController?.Shake(isDeath: false);

    static void Play(int sound) => Sounds?.Play(sound, Vector3.Zero);
}
