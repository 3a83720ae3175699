/*
 * Keeps what the player owns as a tree: a department holds a table of rooms, and a room holds a
 * table of workplaces. Each of the two writes its own values through the base class, then adds the
 * table below it under a key. Reading goes the same way down, so one call on a department covers
 * its whole branch.
 */
namespace Fairground.Runtime;

/// <summary>A department with the rooms that the player has given it.</summary>
public sealed class DataDepartment : Data
{
    public DataRooms Rooms { get; set; } = new();

    public override ReferenceDepartment? Reference => base.Reference as ReferenceDepartment;

    /// <summary>
    /// The key must match the one in Deserealize, or saved rooms would not be found again.
    /// </summary>
    public override Dictionary<string, object?> Serialize() => base.Serialize().With("rooms", Rooms.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Rooms.Extract(data.Extract<Dictionary<string, object?>>("rooms"));
    }
}

public sealed class DataDepartments() : DataTable<DataDepartment>(ReferenceType.Department);

public sealed class DataRoom : Data
{
    [Saved("bought")]
    public bool Bought { get; set; }

    public DataWorkplaces Workplaces { get; set; } = new();

    /// <summary>
    /// Null when the base finds no record, or one of another kind.
    /// </summary>
    public override ReferenceRoom? Reference => base.Reference as ReferenceRoom;

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("workplaces", Workplaces.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Workplaces.Extract(data.Extract<Dictionary<string, object?>>("workplaces"));
    }
}

public sealed class DataRooms() : DataTable<DataRoom>(ReferenceType.Room)
{
    protected override bool HasSeveral => true;
}

public sealed class DataWorkplace : Data
{
    [Saved("grade", Least = 0)]
    public long Grade { get; set; }
}

/// <summary>Workplaces are all alike: nobody describes them.</summary>
public sealed class DataWorkplaces() : DataTable<DataWorkplace>(ReferenceType.Workplace)
{
    protected override bool HasSeveral => true;

    /// <summary>
    /// Does not call the base: "items" is the only key written. Two workplaces give a list of two
    /// dictionaries, in the order of Items.
    /// </summary>
    public override Dictionary<string, object?> Serialize() =>
        new() { ["items"] = Items.Select(object? (workplace) => workplace.Serialize()).ToList() };
}

/// <summary>No game uses it yet.</summary>
public sealed class DataWorker : Data;
