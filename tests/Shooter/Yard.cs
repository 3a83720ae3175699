/*
 * Sets up the services that fighting needs and offers units, brains, weapons and a trigger to the
 * tests. Stand and Weapon only add objects, so the caller has to let frames pass before using
 * them. Fire sends button events to a brain or to the input controller and advances the game
 * itself. Ear is a subscriber that keeps the chosen messages as text, in the order they came.
 */
using System.Numerics;

namespace Fairground.Shooter.Tests;

/// <summary>A bare yard in which units shoot at each other.</summary>
sealed class Yard : IDisposable
{
    public readonly TestGame Game = new(1280, 720);

    public Yard() => Begin();

    /// <summary>
    /// Public because a killed game loses its services, and a test that restarts it has to add them
    /// again.
    /// </summary>
    public void Begin() => Game.Add(new SceneObject("services")
    {
        new UIMain(), new Coroutines(), new ResourcesLoader(), new CollidersContainer(), new HitPointsContainer(), new RespawnController(),
        new AimingTargetsContainer(), new ImpactFactory(), new InteractiveContainer(), new InputController(), new GameManager(),
        new Shells { Path = "" },
    });

    public void Dispose() => Game.Dispose();

    /// <summary>Looks north, and has a chest and a head.</summary>
    public HitPointsSystem Stand(string name, Vector3 at, int team = 1, bool isMine = false)
    {
        var unit = Game.Add(new SceneObject(name, at)
        {
            new PController { IsMine = isMine, AI = null },
            new SimpleNetPlayer { TeamID = team },
            new SettingsContainer { Settings = new() { [SettingName.HP] = new(100) } },
            new HitPointsSystem(),
            new WeaponSwitcher(),
            new SceneObject("Front") { new BoxCollider() },
            new SceneObject("Head", new(0, 1, 0)) { new SphereCollider() },
        });
        // Done last, when the children with the colliders are already in place.
        unit.SetLayer(UnitLayers.RemotePlayer);
        return unit.Get<HitPointsSystem>()!;
    }

    /// <summary>A bot with a brain that does nothing by itself.</summary>
    public AI Think(HitPointsSystem unit)
    {
        var brain = unit.Object.Add<AI>();
        // The controller has to be told of the brain as well, since Stand leaves its AI null.
        unit.Get<PController>()!.AI = brain;
        return brain;
    }

    public SceneObject Weapon(string name, WeaponType type = WeaponType.Ray, params (SettingName Name, float Value)[] numbers)
    {
        // Damage is 10 unless the numbers replace it; the others are added to it.
        var settings = new Settings { [SettingName.Damage] = new(10, 10, 10) };
        foreach (var (number, value) in numbers)
            settings[number] = new(value);
        // Lies at (50, 0, 50), away from the lines along which the tests shoot.
        return Game.Add(new SceneObject(name, new(50, 0, 50))
        {
            new WeaponInitializer { Config = new() { WeaponType = type, Settings = settings } },
            new InventoryItem { Weight = 10 },
            new PickUpWeapon(),
            new InteractiveBehavior(),
        });
    }

    /// <summary>Holds the trigger for some seconds.</summary>
    public void Fire(ISender hand, double seconds = 0)
    {
        // Always at least one frame: 0 seconds give 1, and 1.3 seconds give 79. The press is sent
        // anew in each.
        for (var frames = (int)(seconds * 60) + 1; frames > 0; frames--)
        {
            hand.Event(Message.Button, ButtonKey.Fire1, ButtonMode.Press);
            Game.Frames(1);
        }
    }
}

/// <summary>Notes what it is told.</summary>
sealed class Ear(params Message[] wanted) : ISubscriber
{
    public readonly List<string> Heard = [];

    public string Description { get; set; } = "";

    public void Reaction(Message message, params object?[] parameters)
    {
        if (wanted.Contains(message))
            Heard.Add(string.Join(" ", parameters.Prepend(message)));
    }
}
