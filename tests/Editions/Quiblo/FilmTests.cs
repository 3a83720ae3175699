/*
 * Checks that watching a film gives its reward. The entry names the button, the way to it, the
 * value to watch and what it should become: skipping raises the level by one.
 */
namespace Fairground.Quiblo.Tests;

public sealed class FilmTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_film_brings_what_its_button_promises() => new Films(game, static () => new Quiblo())
    {
        { "GameMode/play_skip", Play, static () => Records.Levels.Data!.Current, static level => level + 1 },
    }.Check();

    void Play()
    {
        Scenes.First<GameControllerQuiblo>()!.StartGame();
        game.Seconds(1);
        game.Press(Key.Enter);
        game.Seconds(17);
    }
}
