namespace Fairground.Runtime;

/// <summary>A department with the rooms that the player has given it.</summary>
public sealed class DataDepartment : Data
{
    public DataRooms Rooms { get; set; } = new();

    public override ReferenceDepartment? Reference => base.Reference as ReferenceDepartment;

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
    public bool Bought { get; set; }

    public DataWorkplaces Workplaces { get; set; } = new();

    public override ReferenceRoom? Reference => base.Reference as ReferenceRoom;

    public override Dictionary<string, object?> Serialize() =>
        base.Serialize().With("workplaces", Workplaces.Serialize()).With("bought", Bought);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Workplaces.Extract(data.Extract<Dictionary<string, object?>>("workplaces"));
        Bought = data.Extract<bool>("bought");
    }
}

public sealed class DataRooms() : DataTable<DataRoom>(ReferenceType.Room);

public sealed class DataWorkplace : Data
{
    public long Grade { get; set; }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("grade", Grade);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Grade = data.Extract<long>("grade");
    }
}

/// <summary>Workplaces are all alike: nobody describes them.</summary>
public sealed class DataWorkplaces() : DataTable<DataWorkplace>(ReferenceType.Workplace)
{
    public override Dictionary<string, object?> Serialize() =>
        new() { ["items"] = Items.Select(object? (workplace) => workplace.Serialize()).ToList() };
}

public sealed class DataWorker : Data;
