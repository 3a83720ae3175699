/*
 * Provides the templates for the menu and its tiles, and draws the white signs that go with them.
 * Menu puts its window into the part of the screen that Board keeps for tiles, and Tile joins a
 * cream ground, a round sign and a caption into one item. Each sign drawn here has a path of its
 * own, and Element also finds it by name among the icons for texts.
 */
namespace Fairground.Dovrane;

static class MenuCards
{
    [Template("UI/Parts/Base/Menu")]
    static SceneObject Menu() =>
        new SceneObject { new WindowMenuDovrane { HideOnStart = false, EnableEsc = false }, Board.Tiles() }.Filling();

    /// <summary>They arrive one after the other.</summary>
    [Template("UI/Items/ItemType/ItemMenu")]
    static SceneObject Tile()
    {
        // Kept in a variable because the padding of the contents below takes its Lip of 16; a
        // thicker lip then moves them along.
        var cream = new BoxLook(Color.White, Color.Hex(0xFFEBC2))
        {
            Radius = 48,
            Border = 7,
            BorderColor = Color.Hex(0x2A2150),
            Lip = 16,
            LipColor = Color.Hex(0xD9B57E),
            Shadow = 20,
        };
        var disc = new SceneObject("Disc")
        {
            new Box
            {
                // The largest possible radius asks for corners as round as they can be, which
                // makes a circle of a square of 130 by 130.
                Look = new(Color.Hex(0x1C86B8), Color.Hex(0x0B5F92))
                {
                    Radius = float.MaxValue,
                    Border = 6,
                    BorderColor = Color.Hex(0x2A2150),
                },
                IsSolid = false,
            },
            Picture(Icons.Play).As(out Image sign).Filling(26),
        }.Size(130, 130).AtLeast(130, 90);
        var parts = Turning(disc, Caption("menu_item_training", 48).As(out Label text)).OnPanel().Filling(20)
            .Spaced(16).Padded(new(0, 0, 0, cream.Lip));
        return new()
        {
            new Box { Look = cream },
            new ItemMenuDovrane { Text = text, Sign = sign },
            new QeltView
            {
                Sets =
                {
                    new QeltAnimation(UIAnimationEvent.Open)
                        .Scale(1, 0.35f, from: 0, ease: Ease.OutBack).Fade(1, 0.15f, from: 0).SetIBDDelay(0.09f),
                },
            },
            new CanvasGroup(),
            parts,
        };
    }

    // One white sign for each tile. Texts have them in their lines, beside the icons that all games share.

    static Picture[] Signs => [Training(), Towers(), Statistics(), Achievements(), Options(), Empty(), Icons.Coin, Icons.Gem, Icons.Star];

    /// <summary>
    /// Names come from the same text form that Element compares, so each name listed here can be
    /// found there.
    /// </summary>
    static IEnumerable<string> Names => Signs.Select(static sign => $"{sign}");

    /// <summary>
    /// Compares names and not pictures, since each read of Signs draws its sketches anew. An
    /// unknown name gives null.
    /// </summary>
    [Resource("UI/Icons/Elements/*", Names = nameof(Names))]
    static Picture? Element(string name) => Array.Find(Signs, sign => $"{sign}" == name);

    /// <summary>
    /// Mirrored about x = 50: the plates stand at 28 and 72, the shorter ones at 14 and 86.
    /// </summary>
    [Resource("UI/Icons/Menu/training")]
    static Picture Training() => new Sketch()
        .Bar("M30 50H70", thickness: 11)
        .Bar("M28 30V70M72 30V70", thickness: 13)
        .Bar("M14 40V60M86 40V60", thickness: 10)
        .ToSign("training");

    [Resource("UI/Icons/Menu/towers")]
    static Picture Towers() => new Sketch()
        .Solid("M24 88V46H18V20H32V30H42V20H58V30H68V20H82V46H76V88H60V70Q60 60 50 60Q40 60 40 70V88Z", 0xFFFFFF, 4).ToSign("towers");

    /// <summary>
    /// Three columns on a common foot at 80, with heights of 22, 44 and 62.
    /// </summary>
    [Resource("UI/Icons/Menu/statistics")]
    static Picture Statistics() => new Sketch().Bar("M24 80V58M50 80V36M76 80V18", thickness: 14).ToSign("statistics");

    [Resource("UI/Icons/Menu/achievements")]
    static Picture Achievements() => new Sketch().Solid(Sketch.Star(50, 54, 44, 21), 0xFFFFFF, 4).ToSign("achievements");

    /// <summary>
    /// The knobs come after the lines so that they cover them; their centres lie on the lines, at
    /// heights 30 and 70.
    /// </summary>
    [Resource("UI/Icons/Menu/options")]
    static Picture Options() => new Sketch()
        .Bar("M14 30H86M14 70H86", thickness: 8)
        .Solid(Sketch.Circle(36, 30, 13), 0xFFFFFF, 3)
        .Solid(Sketch.Circle(64, 70, 13), 0xFFFFFF, 3)
        .ToSign("options");

    /// <summary>
    /// Strokes only 0.1 long but 16 thick, which show as three dots.
    /// </summary>
    [Resource("UI/Icons/Menu/empty")]
    static Picture Empty() => new Sketch().Bar("M22 50V50.1M50 50V50.1M78 50V50.1", thickness: 16).ToSign("empty");
}
