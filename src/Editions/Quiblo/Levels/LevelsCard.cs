/*
 * Builds the page of levels and the button for one level; here the window itself is told where its
 * items go, what they are made from and which template they use.
 */
namespace Fairground.Quiblo;

static class LevelsCard
{
    const int LevelsInARow = 5;

    [Template("UI/Parts/Base/Levels")]
    static SceneObject AllLevels()
    {
        // Kept in a variable because the window needs its Rect as the parent of the items.
        var levels = Grid(LevelsInARow, 124, 124);
        var card = Card(880, 1300, Title("main_levels"), List(levels), CloseButton());
        return new()
        {
            new WindowLevels
            {
                Pages = { Page.Levels },
                ItemsParent = levels.Rect,
                ReferenceType = ReferenceType.Scenes,
                ItemType = UIItemType.ItemLevel,
            },
            card,
        };
    }

    [Template("UI/Items/ItemType/ItemLevel")]
    static SceneObject Level()
    {
        var done = Picture(Icons.Check, 52).At(Spot.BottomRight, 4, 10);
        var button = Button("").As(out Button press).As(out Label number);
        var here = new SceneObject("Here") { new Box { Look = NextRing } }.Filling();
        button.Add(here);
        button.Add(done);
        return button.With(new ItemLevelQuiblo { Button = press, Text = number, Toggle = done, Here = here });
    }

    /// <summary>
    /// Clear inside, so only the border of 8 is seen; the look is read anew at each call.
    /// </summary>
    static BoxLook NextRing => new(Color.Clear) { Radius = UiLook.Current.Radius, Border = 8, BorderColor = UiLook.Current.Accent };
}
