/*
 * Builds the map choice, the start controls of the camp and the ticket for one map. Each template
 * makes its visible parts first, then passes them by reference to the window or item that drives
 * them. The start button also runs MapStart, which sends the request for a match to the UI.
 */
namespace Fairground.Tarnvey;

/// <summary>The real town turns under two tickets. A match takes place on one of the maps whose ticket is switched on.</summary>
static class MapCards
{
    const string Folder = "UI/Parts/Base/";

    [Template(Folder + "Maps")]
    static SceneObject Maps()
    {
        // No ticket has to stay on: with none chosen, ScenesTarnvey falls back on the town.
        var tickets = Turning().Named("Tickets").With(new ToggleGroup { AllowsNone = true });
        return new()
        {
            new WindowMode { Pages = { Page.GlobalMap, Page.GameMode }, MapsRoot = tickets },
            Hud(tickets.Stands(upright: (Spot.Top, 0, 270), wide: (Spot.Top, 0, 170))),
        };
    }

    [Template(Folder + "Map")]
    static SceneObject Start()
    {
        var start = MainButton("camp_to_battle", Icons.Play).Named("To battle").With(new EnterKey()).Size(560, 136).As(out Button button);
        // The lambda captures nothing; it is handed the MapStart, which is added to the same
        // object below.
        start.Runs<MapStart>(static map => map.Begin());
        return new()
        {
            new WindowGlobalMap { Pages = { Page.GlobalMap }, EnableEsc = false, StartBattleButton = button },
            new MapStart(),
            Hud(
                start.Stands(upright: (Spot.Bottom, 0, 182), wide: (Spot.BottomRight, 70, 0)),
                Button("maps_rules", Icons.Question).Size(330, 112).Opens(Page.GameRules)
                    .Stands(upright: (Spot.Bottom, 0, 350), wide: (Spot.BottomRight, 185, 170))),
        };
    }

    [Template("UI/Items/ItemType/ItemMap")]
    static SceneObject Ticket()
    {
        // Picture and title start empty, for ItemMap holds them. Across the 860 of width, the
        // picture ends at 22 + 180 = 202 and the text runs from 220 to 710, which leaves the right
        // end to the toggle.
        var view = Picture(null, 200).As(out Image picture).Size(180, 135).At(Spot.Left, 22);
        var text = Text("", 33).Size(490, 170).As(out Label title).At(Spot.Left, 220);
        title.Align = TextAlign.Left;
        var wanted = Toggle("").As(out Toggle toggle).At(Spot.Right, 26);
        return new SceneObject
        {
            new ItemMap { Image = picture, Title = title, Toggle = toggle },
            new Box { Look = UiLook.Current.Panel.Box! with { Radius = 22 } },
            view, text, wanted,
        }.OnPanel().Size(860, 210).AtLeast(860, 210);
    }
}

/// <summary>Does what the button of the camp does, and says that a match was found.</summary>
public sealed class MapStart : UIBase
{
    /// <summary>
    /// The mode goes out before the call for the matchmaker, both within one click.
    /// </summary>
    public void Begin()
    {
        StaticType.UI.Reaction(Message.ToBattle, GameMode.Squad, true);
        StaticType.UI.Reaction(Message.ToMatchMaker);
    }
}
