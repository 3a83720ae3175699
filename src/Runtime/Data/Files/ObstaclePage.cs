using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>Stands in the window in place of a game whose player's files can't be had: says why, and ends.</summary>
sealed class ObstaclePage : Component
{
    /// <summary>Long enough to be read.</summary>
    const float Seconds = 10;

    public static SceneObject Of(FilesObstacle obstacle) => new("Obstacle")
    {
        new Canvas(),
        new Localization(),
        new ObstaclePage(),
        Background(),
        Card(760, 0,
            Title(obstacle == FilesObstacle.InUse ? "files_in_use_title" : "files_unreadable_title"),
            Text(obstacle == FilesObstacle.InUse ? "files_in_use_text" : "files_unreadable_text"),
            MainButton("warning_ok").Runs<ObstaclePage>(static _ => Game.Quit())),
    };

    protected override void OnStart() => Run(Leave());

    static IEnumerator<Wait> Leave()
    {
        yield return Wait.RealSeconds(Seconds);
        Game.Quit();
    }
}
