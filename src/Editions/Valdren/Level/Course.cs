namespace Fairground.Valdren;

/// <summary>
/// A stretch of a stage, written as it looks. Above, what stands there; below, the ground: its height as a digit, a letter
/// from a for ground that crumbles, a dot where there is none. Each sign is one place.
/// </summary>
/// <param name="Hardness">Pieces of the same hardness can stand for each other.</param>
sealed record Piece(string Name, string Things, string Ground, int Hardness = 0);

/// <summary>Pieces in a row. Each begins at the height at which the one before it ended.</summary>
sealed class Course
{
    /// <summary>From the middle of one place to the next: the way of one tap. Nobody ever lands beside an island by an inch.</summary>
    public const float Place = 3;

    /// <summary>How far an island reaches beyond the middle of its last place.</summary>
    public const float Edge = 1.15f;

    /// <summary>The height of a place without ground.</summary>
    public const float Hole = float.NegativeInfinity;

    /// <summary>Ground rises by this much from one digit to the next.</summary>
    const float Rise = 1.1f;

    readonly List<(float Top, bool Crumbles, char Thing)> places = [];

    public Course(IEnumerable<Piece> pieces)
    {
        var height = 0;
        foreach (var piece in pieces)
        {
            if (piece.Things.Length != piece.Ground.Length)
                throw new ArgumentException($"The rows of '{piece.Name}' are not equally long.");
            var shift = height - HeightOf(piece.Ground[0]);
            foreach (var (thing, ground) in piece.Things.Zip(piece.Ground))
                places.Add((ground == '.' ? Hole : (HeightOf(ground) + shift) * Rise, char.IsLetter(ground), thing));
            height = HeightOf(piece.Ground[^1]) + shift;
        }
        BossAt = places.FindIndex(place => char.IsDigit(place.Thing));
    }

    public int Length => places.Count;

    /// <summary>The boss's first place; -1 without a boss.</summary>
    public int BossAt { get; }

    public static int PlaceAt(float x) => (int)MathF.Round(x / Place);

    public char Thing(int place) => Has(place) ? places[place].Thing : ' ';

    /// <summary>The height of the ground there, or <see cref="Hole"/>.</summary>
    public float Top(int place) => Has(place) ? places[place].Top : Hole;

    public bool Crumbles(int place) => Has(place) && places[place].Crumbles;

    /// <summary>The ground there, or else that of the nearest place before it.</summary>
    public float TopNear(int place)
    {
        while (place > 0 && Top(place) == Hole)
            place--;
        return Top(place) == Hole ? 0 : Top(place);
    }

    bool Has(int place) => place >= 0 && place < places.Count;

    static int HeightOf(char ground) => ground == '.' ? 0 : char.IsLetter(ground) ? ground - 'a' : ground - '0';
}
