using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>
/// Stands in the window in place of a game whose player's files can't be had yet: says why, and what he can do about it.
/// </summary>
sealed class ObstaclePage : Component
{
    const float SecondsBetweenLooks = 0.5f;

    /// <summary>Long enough to read that the game goes on in another window.</summary>
    const float SecondsToLeave = 10;

    /// <summary>Begins the game.</summary>
    public Action? Done { get; set; }

    protected override void OnStart()
    {
        // He goes on in the other window, or frees his files there.
        Game.RunsInBackground = true;
        Run(Stand());
    }

    IEnumerator<Wait> Stand()
    {
        while (PlayerFiles.Obstacle is not FilesObstacle.None and var obstacle)
        {
            SceneObject page = new("Page") { new Canvas(), new Localization(), Background(), CardFor(obstacle) };
            Object.Add(page);
            for (var seconds = 0f; PlayerFiles.Obstacle == obstacle; seconds += SecondsBetweenLooks)
            {
                if (obstacle == FilesObstacle.Unreadable)
                    PlayerFiles.TryAgain();
                if (obstacle == FilesObstacle.InUse && seconds > SecondsToLeave)
                    Game.Quit();
                yield return Wait.RealSeconds(SecondsBetweenLooks);
            }
            page.DestroyNow();
        }
        Done?.Invoke();
    }

    static SceneObject CardFor(FilesObstacle obstacle) => obstacle switch
    {
        FilesObstacle.Unreadable => Card(760, 0,
            Title("files_unreadable_title"),
            Text("files_unreadable_text"),
            MainButton("files_go_on").Runs<ObstaclePage>(static _ => PlayerFiles.GoOnWithout())),
        FilesObstacle.LeftOut => Card(760, 0,
            Title("files_left_out_title"),
            Text("files_left_out_text"),
            MainButton("files_take_up").Runs<ObstaclePage>(static _ => PlayerFiles.Choose(takesUp: true)),
            Button("files_stay").Runs<ObstaclePage>(static _ => PlayerFiles.Choose(takesUp: false))),
        _ => Card(760, 0,
            Title("files_in_use_title"),
            Text("files_in_use_text"),
            MainButton("warning_ok").With(new EnterKey { Keys = { Key.Escape } }).Runs<ObstaclePage>(static _ => Game.Quit())),
    };
}
