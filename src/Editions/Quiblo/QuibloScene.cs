namespace Fairground.Quiblo;

/// <summary>The whole game: one scene, in which levels come and go.</summary>
static class QuibloScene
{
    [Template("Scenes/Quiblo")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileQuiblo() },
        new SceneObject("UI") { new Canvas(), new UIMain() },
        new SceneObject("Effects") { Sparks.All },
        new SceneObject("Game")
        {
            new GameControllerQuiblo(),
            // From the upper left, as the camera looks the other way.
            new Daylight { Direction = new(-0.5f, -1, -0.4f) },
            new SceneObject("Camera") { new CameraSystemQuiblo(), new BoardCamera(), new Camera() },
        },
    };

    [Template("Prefabs/Units/unit.logic")]
    static SceneObject Ball()
    {
        var model = new SceneObject("Model") { new Animator { States = Joy } };
        var ball = new UnitQuiblo
        {
            ModelRoot = model.Transform,
            // Fast enough for quick fingers, slow enough to see the paint flow.
            Speed = 14,
            CellEffectId = Sparks.Splash,
            CellSoundIds = SoundId.Scale,
            StopSoundId = Tones.Knock,
            VictoryEffectId = Sparks.Victory,
            VictorySoundId = SoundId.LevelDone,
            Animator = model.Get<Animator>(),
        };
        return new() { ball, model };
    }

    /// <summary>Two leaps over the finished picture.</summary>
    static AnimatorStates Joy => new()
    {
        new AnimatorState("victory")
            .Move(new(0, 1.6f, 0), 0.2f, ease: Ease.OutCubic)
            .Move(new(0, 0, 0), 0.2f, ease: Ease.InCubic, delay: 0.2f)
            .Repeats(2),
    };
}
