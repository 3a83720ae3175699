/*
 * Builds the page of levels and the button for one level; Shows ties the grid to Records.Levels,
 * so the window is told nothing but its page.
 */
namespace Fairground.Quiblo;

static class LevelCards
{
    /// <summary>
    /// Five cells of 124 take 620 of the card's 880.
    /// </summary>
    public const int LevelsInARow = 5;

    [Template("UI/Parts/Base/Levels")]
    static SceneObject AllLevels() => new()
    {
        new WindowLevels { Pages = { Page.Levels } },
        Card(880, 1300,
            Title("main_levels"),
            List(Grid(LevelsInARow, 124, 124).Shows(Records.Levels, UIItemType.ItemLevel)),
            CloseButton()),
    };

    [Template("UI/Items/ItemType/ItemLevel")]
    static SceneObject Level()
    {
        var done = Picture(Icons.Check, 52).At(Spot.BottomRight, 4, 10);
        // The caption is empty, yet its label is needed: ItemLevelQuiblo receives it as Text.
        var button = Button("").As(out Button press).As(out Label number);
        var here = new SceneObject("Here") { new Box { Look = NextRing } }.Filling();
        button.Add(here);
        button.Add(done);
        return button.With(new ItemLevelQuiblo { Button = press, Text = number, Toggle = done, Here = here });
    }

    static BoxLook NextRing => new(Color.Clear) { Radius = UiLook.Current.Radius, Border = 8, BorderColor = UiLook.Current.Accent };
}
