namespace Fairground.Rookmere;

/// <summary>What stays from match to match: the player's things, the interface and the systems. Maps come and go.</summary>
static class RookmereScene
{
    [Template("Scenes/Rookmere")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfilePellix() },
        new SceneObject("UI") { new Canvas(), new UIMain() },
        new SceneObject("Effects") { ShopEffects.Service },
        new SceneObject("Game") { new GameComponent() },
        ArmSystems.All,
        new SceneObject("Cars") { new CarSystem(), new CarLivesSystem(), new WheelVisualSystem() },
    };
}
