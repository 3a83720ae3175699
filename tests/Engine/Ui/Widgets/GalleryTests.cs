/*
 * Gives PageWalk two scenes to check: the gallery's page alone, and the same page under the card.
 */
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class GalleryTests
{
    [Fact]
    public void Every_widget_fits_into_every_window()
    {
        PageWalk.Check("Gallery", game => game.Add(Gallery.Page()));
        PageWalk.Check("Card", game => game.Add(Gallery.Page()).Add(Gallery.Card()));
    }
}
