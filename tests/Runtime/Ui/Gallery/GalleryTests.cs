/*
 * Enters the gallery, opens one exhibit by its name and lets it move for the seconds it asks for,
 * all as the preparation that PageWalk.Check runs for its check of the layout.
 */
namespace Fairground.Gallery;

public sealed class GalleryTests
{
    public static TheoryData<string> Names => [.. GalleryGame.Exhibits.Select(exhibit => exhibit.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_shared_window_fits_into_every_shape(string name) => PageWalk.Check($"Gallery {name}", game =>
    {
        GalleryGame.Enter(game);
        var exhibit = GalleryGame.Exhibits.Single(exhibit => exhibit.Name == name);
        exhibit.Open();
        game.Seconds(exhibit.Seconds);
    });
}
