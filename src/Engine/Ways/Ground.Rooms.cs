using System.Numerics;

namespace Fairground.Engine;

// Rectangles of places, and the doors between them: where two of them touch.
public sealed partial class Ground
{
    /// <summary>Places along each side, at most: through larger rooms ways would become crooked.</summary>
    const int LargestRoom = 40;

    struct Room
    {
        /// <summary>Its place in the south-west.</summary>
        public int First;
        public int Width;
        public int Depth;

        /// <summary>No way leads from one to another.</summary>
        public int Island;

        /// <summary>Null for a number that is free.</summary>
        public Door[]? Doors;
    }

    /// <summary>Its posts as seen by who leaves, and the way through it.</summary>
    readonly record struct Door(int To, Vector3 Left, Vector3 Right, Vector3 Way);

    Room[] rooms = [];
    int[] roomsOf = [];
    int roomCount;

    readonly Stack<int> freeRooms = [];
    readonly Stack<int> unseen = [];
    readonly int[] row = new int[LargestRoom];
    readonly List<Door> doors = [];

    // What a change takes with it.
    readonly List<int> changed = [];
    readonly List<int> loose = [];
    readonly List<int> affected = [];

    void MakeRooms()
    {
        roomsOf = new int[heights.Length];
        Array.Fill(roomsOf, -1);
        for (var place = 0; place < heights.Length; place++)
            Grow(place);
        for (var room = 0; room < roomCount; room++)
            FindDoors(room);
        FindIslands();
    }

    /// <summary>Only the rooms around the change, and the doors of those beside them.</summary>
    void RemakeRooms()
    {
        edition++;
        loose.Clear();
        affected.Clear();
        foreach (var place in changed)
        {
            Dissolve(roomsOf[place]);
            loose.Add(place);
            for (var side = 0; side < 4; side++)
                Dissolve(links[place * 4 + side] is >= 0 and var next ? roomsOf[next] : -1);
        }
        loose.Sort();
        foreach (var place in loose)
        {
            if (Grow(place) is >= 0 and var room)
                affected.Add(room);
        }
        foreach (var room in affected)
        {
            if (rooms[room].Doors is not null)
                FindDoors(room);
        }
        FindIslands();
    }

    void Dissolve(int room)
    {
        if (room < 0)
            return;
        foreach (var door in rooms[room].Doors!)
            affected.Add(door.To);
        var first = rooms[room].First;
        for (var z = 0; z < rooms[room].Depth; z++, first = links[first * 4 + North])
        {
            for (var (x, place) = (0, first); x < rooms[room].Width; x++, place = links[place * 4 + East])
            {
                roomsOf[place] = -1;
                loose.Add(place);
            }
        }
        rooms[room].Doors = null;
        freeRooms.Push(room);
    }

    /// <summary>As far to the east as it goes, and then row by row to the north. Answers -1 when the place isn't free.</summary>
    int Grow(int start)
    {
        if (!IsFree(start))
            return -1;
        var width = 1;
        row[0] = start;
        while (width < LargestRoom && links[row[width - 1] * 4 + East] is >= 0 and var next && IsFree(next))
            row[width++] = next;
        var room = freeRooms.Count > 0 ? freeRooms.Pop() : roomCount++;
        if (room == rooms.Length)
            Array.Resize(ref rooms, Math.Max(64, room * 2));
        var depth = 0;
        do
        {
            foreach (var place in row.AsSpan(0, width))
                roomsOf[place] = room;
            depth++;
        }
        while (depth < LargestRoom && Advance(width));
        rooms[room] = new Room { First = start, Width = width, Depth = depth, Doors = [] };
        return room;
    }

    bool IsFree(int place) => roomsOf[place] < 0 && hindrances[place] == 0;

    /// <summary>The next row belongs to the room when it is whole, free and joined within itself.</summary>
    bool Advance(int width)
    {
        for (var i = 0; i < width; i++)
        {
            var next = links[row[i] * 4 + North];
            if (next < 0 || !IsFree(next) || (i > 0 && links[links[row[i - 1] * 4 + North] * 4 + East] != next))
                return false;
        }
        foreach (ref var place in row.AsSpan(0, width))
            place = links[place * 4 + North];
        return true;
    }

    void FindDoors(int room)
    {
        doors.Clear();
        var (first, width, depth) = (rooms[room].First, rooms[room].Width, rooms[room].Depth);
        FindDoors(first, South, East, width);
        FindDoors(first, West, North, depth);
        FindDoors(Walk(first, East, width - 1), East, North, depth);
        FindDoors(Walk(first, North, depth - 1), North, East, width);
        rooms[room].Doors = [.. doors];
    }

    int Walk(int place, int side, int steps)
    {
        for (; steps > 0; steps--)
            place = links[place * 4 + side];
        return place;
    }

    void FindDoors(int place, int side, int along, int length)
    {
        var (begin, end, to) = (place, place, -1);
        for (var i = 0; i < length; i++, place = links[place * 4 + along])
        {
            var next = links[place * 4 + side] is >= 0 and var there ? roomsOf[there] : -1;
            if (next != to)
            {
                Add();
                (begin, to) = (place, next);
            }
            end = place;
        }
        Add();

        void Add()
        {
            if (to < 0)
                return;
            // From the middle of the outermost places: at the edge of a room there may be a wall.
            var way = cell * Direction(side);
            var (one, other) = (PositionOf(begin) + way / 2, PositionOf(end) + way / 2);
            doors.Add(side is East or South ? new Door(to, other, one, way) : new Door(to, one, other, way));
        }
    }

    static Vector3 Direction(int side) => side switch
    {
        East => Vector3.UnitX,
        North => Vector3.UnitZ,
        West => -Vector3.UnitX,
        _ => -Vector3.UnitZ,
    };

    void FindIslands()
    {
        for (var room = 0; room < roomCount; room++)
            rooms[room].Island = -1;
        for (var first = 0; first < roomCount; first++)
        {
            if (rooms[first].Island >= 0 || rooms[first].Doors is null)
                continue;
            rooms[first].Island = first;
            unseen.Push(first);
            while (unseen.TryPop(out var room))
            {
                foreach (var door in rooms[room].Doors!)
                {
                    if (rooms[door.To].Island >= 0)
                        continue;
                    rooms[door.To].Island = first;
                    unseen.Push(door.To);
                }
            }
        }
    }
}
