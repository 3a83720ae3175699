using System.Numerics;

namespace Fairground.Engine;

// From room to room towards the goal, and then a string through their doors, pulled tight.
public sealed partial class Ground
{
    struct Visit
    {
        /// <summary>A visit of an earlier search counts for nothing.</summary>
        public int Search;
        public float Cost;
        public int From;
        public int Door;

        /// <summary>Where the room was entered.</summary>
        public Vector3 Entry;

        /// <summary>Gone on from, unless a shorter way in was found since.</summary>
        public bool IsDone;
    }

    readonly PriorityQueue<int, float> open = new();
    Visit[] visits = [];
    int searches;

    /// <summary>The rooms of both, on one island.</summary>
    (int Here, int There) Join(ref Vector3 start, ref Vector3 goal)
    {
        var here = RoomNear(ref start, -1);
        var there = here < 0 ? -1 : RoomNear(ref goal, rooms[here].Island);
        if (here < 0 || there >= 0)
            return (here, there);
        // Whoever was thrown onto a car or a wall gets down again.
        there = RoomNear(ref goal, -1);
        here = there < 0 ? -1 : RoomNear(ref start, rooms[there].Island);
        return (here, here < 0 ? -1 : there);
    }

    int RoomNear(ref Vector3 at, int island)
    {
        var room = RoomAt(at);
        if (room >= 0 && (island < 0 || rooms[room].Island == island))
            return room;
        var place = PlaceNear(at, Reach, island);
        if (place < 0)
            return -1;
        at = PositionOf(place);
        return roomsOf[place];
    }

    int RoomAt(Vector3 at)
    {
        var (x, z) = ColumnOf(at);
        if (x < 0 || z < 0 || x >= columns || z >= rows)
            return -1;
        var (room, least) = (-1, height);
        for (var place = firsts[z * columns + x]; place < firsts[z * columns + x + 1]; place++)
        {
            var apart = MathF.Abs(heights[place] - at.Y);
            if (apart < least)
                (room, least) = (roomsOf[place], apart);
        }
        return room;
    }

    /// <summary>The walker is still on his way, and his goal hasn't left its room.</summary>
    bool IsOn(Route route, int here, int there)
    {
        const int ahead = 3;
        if (route.Ground != this || route.Edition != edition || route.Rooms[route.Count - 1] != there)
            return false;
        for (var at = route.At; at < Math.Min(route.At + ahead, route.Count); at++)
        {
            if (route.Rooms[at] != here)
                continue;
            route.At = at;
            return true;
        }
        return false;
    }

    bool Search(int here, int there, Vector3 start, Vector3 goal, Route route)
    {
        if (visits.Length < roomCount)
            visits = new Visit[rooms.Length];
        searches++;
        open.Clear();
        visits[here] = new Visit { Search = searches, From = -1, Entry = start };
        open.Enqueue(here, 0);
        while (open.TryDequeue(out var room, out _))
        {
            if (room == there)
            {
                Keep(there, route);
                return true;
            }
            if (visits[room].IsDone)
                continue;
            visits[room].IsDone = true;
            var (cost, entry) = (visits[room].Cost, visits[room].Entry);
            var ways = rooms[room].Doors!;
            for (var i = 0; i < ways.Length; i++)
            {
                var through = Through(entry, goal, ways[i]);
                var total = cost + Vector3.Distance(entry, through);
                ref var next = ref visits[ways[i].To];
                if (next.Search == searches && next.Cost <= total)
                    continue;
                next = new Visit { Search = searches, Cost = total, From = room, Door = i, Entry = through };
                open.Enqueue(ways[i].To, total + Vector3.Distance(through, goal));
            }
        }
        return false;
    }

    /// <summary>Where the straight line to the goal crosses a door, or the post that is nearer to it.</summary>
    static Vector3 Through(Vector3 at, Vector3 goal, in Door door)
    {
        const float parallel = 1e-4f;
        var (line, way) = (door.Right - door.Left, goal - at);
        var cross = line.X * way.Z - line.Z * way.X;
        var part = MathF.Abs(cross) < parallel
            ? 0.5f
            : ((at.X - door.Left.X) * way.Z - (at.Z - door.Left.Z) * way.X) / cross;
        return Vector3.Lerp(door.Left, door.Right, Math.Clamp(part, 0, 1));
    }

    void Keep(int there, Route route)
    {
        var count = 0;
        for (var room = there; room >= 0; room = visits[room].From)
            count++;
        route.Begin(count, this, edition);
        for (var room = there; room >= 0; room = visits[room].From)
        {
            route.Rooms[--count] = room;
            if (count == 0)
                break;
            // One gate on each side of a door: between them people walk straight, and nobody cuts a corner.
            var (_, left, right, way) = rooms[visits[room].From].Doors![visits[room].Door];
            route.Gates[count * 2 - 2] = (left - way / 2, right - way / 2);
            route.Gates[count * 2 - 1] = (left + way / 2, right + way / 2);
        }
    }

    int Pull(Vector3 start, Vector3 goal, Route route, Span<Vector3> corners)
    {
        if (corners.IsEmpty)
            return 0;
        corners[0] = start;
        var count = 1;
        var (apex, left, right) = (start, start, start);
        var (leftAt, rightAt, last) = (0, 0, route.Count * 2 - 2);
        for (var i = FirstGate(start, route); i <= last && count < corners.Length; i++)
        {
            var (nextLeft, nextRight) = i < last ? route.Gates[i] : (goal, goal);
            if (Side(apex, right, nextRight) >= 0)
            {
                if (apex != right && Side(apex, left, nextRight) >= 0)
                {
                    Turn(left, corners, ref count);
                    (apex, right, i, rightAt) = (left, left, leftAt, leftAt);
                    continue;
                }
                (right, rightAt) = (nextRight, i);
            }
            if (Side(apex, left, nextLeft) <= 0)
            {
                if (apex != left && Side(apex, right, nextLeft) <= 0)
                {
                    Turn(right, corners, ref count);
                    (apex, left, i, leftAt) = (right, right, rightAt, rightAt);
                    continue;
                }
                (left, leftAt) = (nextLeft, i);
            }
        }
        if (count < corners.Length && (count == 1 || corners[count - 1] != goal))
            corners[count++] = goal;
        return count;
    }

    /// <summary>On the doorstep the inner gate lies behind him already.</summary>
    static int FirstGate(Vector3 start, Route route)
    {
        var first = route.At * 2;
        if (route.At + 1 == route.Count)
            return first;
        var (inner, outer) = (route.Gates[first].Left, route.Gates[first + 1].Left);
        return Vector3.Dot(start - inner, outer - inner) > 0 ? first + 1 : first;
    }

    /// <summary>Who has all but reached a corner looks at the next one: he would step past it, and turn back, for ever.</summary>
    void Turn(Vector3 at, Span<Vector3> corners, ref int count)
    {
        var reached = count == 1 ? cell / 2 : 0;
        if (Flat(at - corners[count - 1]).LengthSquared() > reached * reached)
            corners[count++] = at;
    }

    /// <summary>Above 0 when a point lies to the left of a line, as seen from above.</summary>
    static float Side(Vector3 from, Vector3 to, Vector3 point) =>
        (to.X - from.X) * (point.Z - from.Z) - (to.Z - from.Z) * (point.X - from.X);
}
