using static Fairground.Engine.Recipes;

namespace Fairground.Noxhall;

/// <summary>Everybody has a voice of his own, for pain and for fear.</summary>
static class Cries
{
    const int Pains = 200, Fears = 220;

    /// <summary>In the order of the costumes: how high each of them cries.</summary>
    static readonly float[] pitches = [430, 330, 400, 460, 280, 500, 200, 215, 240];

    public static IEnumerable<(int Id, SoundClip Clip)> All =>
        pitches.SelectMany((pitch, i) => new (int, SoundClip)[] { (Pains + i, Pain(i, pitch)), (Fears + i, Fear(i, pitch)) });

    public static int PainOf(Costume costume) => Pains + Array.IndexOf(Costume.All, costume);

    public static int FearOf(Costume costume) => Fears + Array.IndexOf(Costume.All, costume);

    static SoundEffect Pain(int i, float pitch) =>
        new($"pain_{i}", Loud.Hit, SoundSpace.Room) { Cry((pitch * 1.25f, pitch, pitch * 0.7f), Vowel.Aah, Vowel.Ooh, 0.22f) };

    static SoundEffect Fear(int i, float pitch) =>
        new($"fear_{i}", Loud.Hit, SoundSpace.Hall) { Cry((pitch, pitch * 1.7f, pitch * 1.3f), Vowel.Eeh, Vowel.Aah, 0.5f) };
}
