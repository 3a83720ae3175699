using System.Numerics;

namespace Fairground.Engine;

/// <summary>What a walker remembers of his way, so that most of his steps need no search.</summary>
public sealed class Route
{
    internal int[] Rooms = new int[16];

    /// <summary>Two between each room and the next, as seen by who goes through.</summary>
    internal (Vector3 Left, Vector3 Right)[] Gates = new (Vector3, Vector3)[32];

    internal int Count;

    /// <summary>In which of the rooms he is.</summary>
    internal int At;

    internal Ground? Ground;

    /// <summary>Tells whether the ground has changed since.</summary>
    internal int Edition;

    internal void Begin(int count, Ground ground, int edition)
    {
        if (Rooms.Length < count)
        {
            Rooms = new int[count * 2];
            Gates = new (Vector3, Vector3)[count * 4];
        }
        (Count, At, Ground, Edition) = (count, 0, ground, edition);
    }
}
