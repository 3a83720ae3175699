namespace Fairground.Rookmere;

/// <summary>The systems of everything on wheels, and of those who mostly come on them.</summary>
static class CarSystems
{
    public static SceneObject All => new("Cars")
    {
        new CarSystem(),
        // Who drove the car has left it before anybody else hears of its end.
        new CarLivesSystem(),
        new CarSpawnSystem(),
        new NPCCarSystem(),
        new UnitCaptureCarSystem(),
        new MotobikeSystem(),
        new WheelVisualSystem(),
        new CITSystem(),
        new CopSystem(),
    };
}
