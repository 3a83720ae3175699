namespace Fairground.Runtime;

/// <summary>One department with its rooms. No game uses it yet.</summary>
public sealed class DepartmentView : BehaviourBase
{
    public Transform? RoomsRoot { get; set; }

    public void Create(ReferenceDepartment reference, DataDepartment data)
    {
        if (data.Rooms.Items.Count == 0)
        {
            data.Rooms.Add(reference.RoomReference);
            Log.Told("data.Rooms.Add(reference.RoomReference);", this);
        }
        foreach (var room in data.Rooms.Items.Cast<DataRoom>())
            CreateRoom(room);
    }

    public void CreateRoom(DataRoom room)
    {
        if (room.Reference?.TemplateObject is { } template)
            template.Copy(RoomsRoot?.Object).Name = $"({room.Id}){room.ReferenceId}";
        else
            Log.Error($"{room.ReferenceId} has no template: give its design record the path of one.", this);
    }
}

/// <summary>A room as it stands in the scene. No game uses it yet.</summary>
public sealed class RoomView : BehaviourBase, IPointerDown
{
    public List<SceneObject> States { get; } = [];

    public List<SceneObject> Doors { get; } = [];

    public List<SceneObject> WallsFull { get; } = [];

    public List<SceneObject> WallsPart { get; } = [];

    public List<SceneObject> WorkSpaces { get; } = [];

    public void OnPointerDown(PointerEvent pointer) => Log.Told($"Down on: {Name}", this);
}

/// <summary>Where workers will be hired. No game uses it yet.</summary>
public sealed class WindowWorkers : Window;
