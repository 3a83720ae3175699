/*
 * Draws cars, a drive through town and a police chase into pictures and prints their state, for a
 * person to look at. Nothing is asserted, so these tests fail only when something throws. Parade
 * builds its own stage, while DriveInTown and Chase start a real match through Match. Save writes
 * the pictures, and Tell and Duty put a car or a cop into one line of text. The window comes from
 * the class fixture and is shared by the tests.
 */
using System.Numerics;
using SkiaSharp;

namespace Fairground.Rookmere.Tests;

public sealed class ScratchLook : IClassFixture<TestWindow>
{
    readonly TestWindow window;
    public ScratchLook(TestWindow window) => this.window = window;

    /// <summary>
    /// The folder has to be there already, as File.Create makes only the file. A picture of the
    /// same name is replaced.
    /// </summary>
    static void Save(TestGame game, string name)
    {
        using var picture = TestWindow.Look(game);
        using var file = File.Create($"/tmp/law/{name}.png");
        picture.Encode(SKEncodedImageFormat.Png, 90).SaveTo(file);
    }

    /// <summary>
    /// Sets up what a picture needs when no map is loaded: collisions, a camera tilted down by
    /// pitch degrees, daylight and a floor.
    /// </summary>
    static Transform Stage(TestGame game, Vector3 at, float pitch = 52)
    {
        Physics.LetMeet(Layers.Meetings);
        var camera = new SceneObject("cam", at) { new Camera { Angle = 40, Near = 0.5f, Far = 300 } };
        camera.Transform.EulerAngles = new(pitch, 0, 0);
        game.Add(camera);
        game.Add(new SceneObject("light") { new Daylight { Direction = new(0.5f, -1, 0.42f), Sun = new(1, 0.9f, 0.72f), SunStrength = 0.94f, Sky = new(0.38f, 0.43f, 0.62f), Equator = new(0.31f, 0.32f, 0.45f), Ground = new(0.31f, 0.25f, 0.25f), FogStart = 90, FogEnd = 260, ShadowReach = 75, ShadowStrength = 0.92f } });
        // The floor is drawn 400 wide but carries cars over 1000. Its top is at height 0, where
        // the vehicles are put.
        game.Add(new SceneObject("floor", new(0, -0.5f, 0)) { new BoxCollider { Size = new(1000, 1, 1000) }, new MeshDrawer { Mesh = new MeshBuilder().Box(Color.Hex(0x5F678E), new(400, 1, 400), default).Build() } });
        return camera.Transform;
    }

    [Fact]
    public void Parade()
    {
        Directory.CreateDirectory("/tmp/law");
        using var game = window.Begin(1280, 720);
        Stage(game, new(0, 52, -42));
        var i = 0;
        foreach (var name in "pebble cherry cabbie hauler gelato dune comet medic mint tour midnight royal patrol sheriff swat money_van".Split(' '))
        {
            // Sixteen cars in four columns 13 apart and four rows 9.5 apart. The division is one
            // of whole numbers: car 6 has column 2 and row 1, and so stands at x 6.5 and z 4.5.
            var vehicle = Resources.Load<SceneObject>(VehicleRovanta.TemplatePath)!.Copy().Put(new(i % 4 * 13 - 19.5f, 0, 14 - i / 4 * 9.5f), 60);
            game.Add(vehicle);
            var car = vehicle.Get<VehicleRovanta>()!;
            car.Init(false);
            car.SetModel(Resources.Load<SceneObject>(CarModels.Folder + name)!.Copy());
            car.InitRigidbody();
            // The second, third and fourth cars show one effect each, so that steam, smoke and
            // fire can be compared side by side.
            if (i == 1) vehicle.Get<CarComponent>()!.SteamEffect!.Active = true;
            if (i == 2) vehicle.Get<CarComponent>()!.SmokeEffect!.Active = true;
            if (i == 3) vehicle.Get<CarComponent>()!.FireEffect!.Active = true;
            i++;
        }
        
        game.Seconds(2);
        Save(game, "parade");
        // The copy keeps the loop valid if making a wreck takes the car out of Items.
        foreach (var car in CarComponent.Items.ToArray().Take(3))
            CarWreck.Make(car);
        // Taken 0.1, 0.6, 1.1 and 1.6 seconds after the cars were wrecked, to show the burst and
        // what comes after it.
        for (var k = 0; k < 4; k++) { game.Seconds(k == 0 ? 0.1 : 0.5); Save(game, "wreck" + k); }
    }

    /// <summary>
    /// The preferences are stored before the game starts, so that it finds them from its first
    /// frame on. The match then gets two seconds to come up.
    /// </summary>
    static void Match(TestGame game, string map)
    {
        Preferences.Set("TutorialStep", 6);
        Preferences.Set("FirstMap", 1);
        game.Play(new Rookmere());
        game.Seconds(2);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(2);
    }

    /// <summary>
    /// The car and its VehicleRovanta must exist, since the exclamation marks check nothing at run
    /// time. Only the waypoint may be null, and then its name stays blank.
    /// </summary>
    static string Tell(CarComponent? c) { var v = c!.VehicleRovanta!; return $"pos {v.Transform.Position.X:0.0} {v.Transform.Position.Y:0.00} {v.Transform.Position.Z:0.0} yaw {v.Transform.EulerAngles.Y:0} speed {v.Body.Velocity.Length():0.0} up {v.Transform.Up.Y:0.00} ai {c.IsAi} free {c.FreeWay} lives {c.Lives:0} wp {v.NextWaypoint?.Name}"; }

    [Fact]
    public void DriveInTown()
    {
        using var game = window.Begin(1280, 720);
        Match(game, "");
        var me = GameComponent.CurrentUnit!;
        Console.WriteLine($"units {UnitComponent.Items.Count} of {UnitComponent.InstancedItems.Count}, cars {CarComponent.Items.Count} of {CarComponent.InstancedItems.Count} map {GameComponent.CurrentLevelConfig?.Scene.Name}");
        Save(game, "town0");
        foreach (var c in CarComponent.Items) Console.WriteLine(Tell(c));
        // The nearest car that nobody drives, as far as IsAi and IsCIT tell; Key.E is meant to put
        // the player into it.
        var car = CarComponent.Items.Where(c => !c.IsAi && !c.IsCIT).MinBy(c => Vector3.Distance(c.Transform.Position, me.Transform.Position))!;
        // Four units away along the Z of the world, whichever way the car faces. The number of
        // available cars printed below shows whether he stands near enough.
        me.PController!.PutAt(car.Transform.Position + new Vector3(0, 0, -4));
        game.Seconds(1);
        Save(game, "town1");
        Console.WriteLine($"available {me.PController.AvailableCars.Count}");
        game.Press(Key.E);
        game.Seconds(0.3);
        Console.WriteLine($"in car {me.IsInCar} {Tell(car)}");
        foreach (var (key, seconds) in new[] { (Key.A, 2.0), (Key.S, 1.5), (Key.D, 2.5), (Key.W, 2) })
        {
            game.Hold(key);
            // Each hold is told in three equal parts, so the change of speed and heading can be
            // read: Key.S is held for 1.5 seconds and printed every 0.5.
            for (var i = 0; i < 3; i++) { game.Seconds(seconds / 3); Console.WriteLine($"{key} {Tell(car)}"); }
            Save(game, "drive" + key);
            game.Release(key);
        }
        game.Seconds(1);
        Console.WriteLine($"stop {Tell(car)}");
        game.Press(Key.E);
        game.Seconds(0.5);
        Save(game, "out");
        foreach (var c in CarComponent.Items.Where(c => c.IsAi || c.IsCIT)) Console.WriteLine(Tell(c));
    }

    /// <summary>
    /// Without a CopUnit its fields stay blank, and the distance is measured from the origin of the
    /// world. The car is told only where there is a SpawnCar.
    /// </summary>
    static string Duty(CopSpawnScenarioItem d) => $"{d.State} {d.CopUnit?.CopType} at {d.CopUnit?.Transform.Position:0} dist {Vector3.Distance(d.CopUnit?.Transform.Position ?? default, GameComponent.MyPosition):0} incar {d.CopUnit?.IsInCar} gun {d.CopUnit?.Weapon()?.Item?.ItemConfig?.ItemId} car {(d.SpawnCar is { } c ? Tell(c.Get<CarComponent>()) : "")}";

    [Fact]
    public void Chase()
    {
        using var game = window.Begin(1280, 720);
        Match(game, "");
        var cops = Scenes.First<CopSystem>()!;
        Console.WriteLine($"units {UnitComponent.Items.Count} of {UnitComponent.InstancedItems.Count}, cars {CarComponent.Items.Count} of {CarComponent.InstancedItems.Count} map {GameComponent.CurrentLevelConfig?.Scene.Name}");
        // Enough lives to outlast all five phases, so that the chase does not end early.
        GameComponent.CurrentUnit!.MaxLives = GameComponent.CurrentUnit.Lives = 100000;
        for (var star = 1; star <= 5; star++)
        {
            // Each phase runs for three seconds with a report after each, and its picture is taken
            // at the end.
            cops.NextPhase();
            for (var k = 0; k < 3; k++)
            {
                game.Seconds(1);
                Console.WriteLine($"-- stars {GameComponent.Wanted} {k}s lives {GameComponent.CurrentUnit?.Lives:0}");
                // Leaves out the cops that wait in the pool or at a spawn point, so that only
                // those in action are printed.
                foreach (var d in cops.CopScenarios.Where(d => d.State is not (CopSpawnScenarioState.Pool or CopSpawnScenarioState.PoolWithCar or CopSpawnScenarioState.SpawnPoint))) Console.WriteLine(Duty(d));
            }
            Save(game, "chase" + star);
        }
    }
}
