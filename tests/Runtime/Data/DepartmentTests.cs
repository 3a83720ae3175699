/*
 * Tests that departments, with their rooms and workplaces, survive saving and loading, that a new
 * company gets its first room, and which cube counts as current. The constructor builds a scene
 * from two templates, the reference tables that point to them, a profile and a DepartmentsView,
 * and runs it for a second. The tests then feed the profile tables directly and look at the
 * records or at the views made from them.
 */
namespace Fairground.Runtime.Tests;

public sealed class DepartmentTests : IDisposable
{
    [Template("DepartmentTests/Store")]
    static SceneObject Store() => [new DepartmentView()];

    [Template("DepartmentTests/Hall")]
    static SceneObject Hall() => [new RoomView()];

    readonly TestGame game = new();
    readonly ProfileCommon profile = new();

    public DepartmentTests()
    {
        // The store names its room by reference and both name their template, so building a
        // department leads from one table to the other.
        var rooms = new ReferenceRooms { ["rooms.hall"] = new() { TemplatePath = "DepartmentTests/Hall" } };
        var departments = new ReferenceDepartments
        {
            ["departments.store"] = new() { TemplatePath = "DepartmentTests/Store", RoomReference = "rooms.hall" },
        };
        game.Add(new SceneObject("company")
        {
            new Files(), new ResourcesLoader(), new ReferencesContainerBase { Tables = { rooms, departments } },
            profile, new DepartmentsView(),
        });
        game.Seconds(1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_company_comes_back_with_its_rooms_and_workplaces()
    {
        profile.Deserealize(JsonHelper.FromJSON("""
            {"departments": {"items": [{"id": "0", "refId": "departments.store", "type": 2, "rooms": {"items": [
                {"id": "0", "refId": "rooms.hall", "type": 4, "bought": true, "workplaces": {"items": [
                    {"id": "0", "refId": "workplaces.desk", "type": 3, "grade": 3}]}}]}}]}}
            """));
        // The profile is written out and read again before anything is checked, so a value lost in
        // either direction shows up. The records are nested three deep, and each level must come
        // back as its own type for the casts to hold.
        var copy = JsonHelper.FromJSON(profile.GetJSON());
        profile.Deserealize(copy);
        var room = (DataRoom)((DataDepartment)profile.Departments!.Items[0]).Rooms.Items[0];
        Assert.True(room.Bought);
        Assert.Equal(3, ((DataWorkplace)Assert.Single(room.Workplaces.Items)).Grade);
    }

    [Fact]
    public void A_new_department_begins_with_one_room_and_is_built()
    {
        // An empty table makes the profile start a new department. Loading its own output again
        // must replace that one: a second view would fail Assert.Single.
        profile.Deserealize([]);
        profile.Deserealize(profile.Serialize());
        Assert.Single(Scenes.All<DepartmentView>());
        Assert.NotNull(game.Find("(0)rooms.hall").Get<RoomView>());
    }

    [Fact]
    public void The_cube_in_use_is_current()
    {
        var design = new ReferenceCubes { ["cubes.red"] = new(), ["cubes.blue"] = new() { IsDefault = true } };
        var cubes = new DataCubes { Reference = design };
        // With nothing saved, the cube marked IsDefault is in use, although it is listed second.
        // Taking it out of use passes the place on to the other, so Current isn't left empty.
        cubes.Load((Dictionary<string, object?>?)null);
        Assert.Equal("cubes.blue", cubes.Current!.Id);
        cubes.GetItem<DataCube>("cubes.blue")!.SetUse(false);
        Assert.Equal("cubes.red", cubes.Current!.Id);
    }
}
