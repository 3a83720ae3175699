/*
 * Makes the engine and crash sounds of cars, and the container that ties event names such as
 * "brake" to sound ids. Tones puts the clips of All into the sound library; the container holds
 * ids alone, so an id made here needs its pair in All.
 */
using static Fairground.Engine.Instruments;
using static Fairground.Engine.Recipes;

namespace Fairground.Rookmere;

/// <summary>What is heard of a car, by the names under which vehicles play it.</summary>
static class CarSounds
{
    public const string Path = "sounds.containers.city_car";

    const int Engine = 260, Crash = 261;

    static readonly SoundClip engine = new SoundEffect("engine", Loud.Machine.Times(0.7f), loopSeconds: 4) { Motor(hertz: 80) };

    /// <summary>Tin, and no glass: cars bump into each other all the time.</summary>
    static readonly SoundClip crash = new SoundEffect("crash", Loud.Hit with { Rest = 0.4f }, SoundSpace.Room)
    {
        Thud,
        Plank with { Pitch = (340, 220) },
        Air with { Attack = 0.003f, Seconds = 0.04f, Ring = 0.2f, Release = 0.15f, LowPass = (2600, 400), Volume = 0.7f },
    };

    public static (int Id, SoundClip Clip)[] All => [(Engine, engine), (Crash, crash)];

    [Template($"Sounds/Containers/{Path}")]
    static SceneObject Events() => new()
    {
        new SoundNodesContainer
        {
            // A crash passes a SoundNodeTimeAccess of 0.6, while a landing plays the same clip
            // without it. Brake and passenger borrow their ids from Tones.
            SettingsList =
            {
                VehicleSounds.Engine(Engine),
                new("brake", new SoundNodeSource { SoundId = Tones.Tyres }),
                new("crash", new SoundNodeTimeAccess { TimeAccess = 0.6f, Output = new SoundNodeSource { SoundId = Crash } }),
                new("landing", new SoundNodeSource { SoundId = Crash }),
                new("passenger", new SoundNodeSource { SoundId = Tones.CarDoor }),
            },
        },
    };
}
