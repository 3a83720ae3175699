namespace Fairground.Rookmere;

/// <summary>The systems that show what happens to people.</summary>
static class ViewSystems
{
    public static SceneObject All => new("View")
    {
        new UnitAnimationSystem(),
        new StepSystem(),
        new UnitTintSystem(),
        new TremorSystem(),
        new ZoomSystem(),
        new DeathSlowMotionSystem(),
        new VictorySystem(),
        new BillboardSystem(),
    };
}
