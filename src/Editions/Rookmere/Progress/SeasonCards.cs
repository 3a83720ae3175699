/*
 * Builds the windows for seasons and events, and draws the season pictures. As with the other
 * cards, the parts are caught while the card is laid out and then given to the window that runs
 * it. The pictures are drawn by SceneOf, which varies a common Town by its colours and an extra
 * such as sun or snow.
 */
namespace Fairground.Rookmere;

/// <summary>What comes and goes with the calendar.</summary>
static class SeasonCards
{
    /// <summary>
    /// This Icons hides the engine's class of the same name, which is why the arrow below is
    /// written with its full namespace.
    /// </summary>
    const string Folder = "UI/Parts/Base/", Icons = "UI/Icons/Seasons/";

    public const string Summer = Icons + "summer", Snow = Icons + "snow";

    /// <summary>
    /// These names, the constants above and the cases in SceneOf must agree; a new season needs an
    /// entry in all three.
    /// </summary>
    static IEnumerable<string> Names => ["summer", "snow"];

    [Template(Folder + "Seasons")]
    static SceneObject Seasons()
    {
        // Play and Buy both go into the card and to the window without an action of their own.
        // Only Play answers to Enter.
        var play = MainButton("menu_play").Named("Play").With(new EnterKey()).As(out Button toBattle);
        var buy = MainButton("").Named("Buy").As(out Button toStore).As(out Label cost);
        var picture = Picture(SceneOf("summer"), 420).As(out Image image);
        var card = Card(900, 0,
            Title("seasons_title"),
            Row(
                MenuCards.LeftArrow().As(out Button left),
                picture,
                IconButton(Fairground.Engine.Icons.Arrow).Named("Right").As(out Button right)),
            Title("").Named("Name").As(out Label name), play, buy, CloseButton());
        return new()
        {
            new WindowSeasons
            {
                Pages = { Page.Seasons },
                LeftArrow = left,
                RightArrow = right,
                PlayButton = toBattle,
                BuyButton = toStore,
                SeasonNameText = name,
                SeasonCostText = cost,
                SeasonPicture = image,
            },
            card,
        };
    }

    [Template(Folder + "NewSeason")]
    static SceneObject NewSeason()
    {
        // The snow scene is just what the card is built with; the window holds the image as
        // SeasonIcon.
        var card = Card(760, 0,
            Title("seasons_new"),
            Picture(SceneOf("snow"), 420).As(out Image icon),
            MainButton("seasons_try").With(new EnterKey()).As(out Button look),
            CloseButton());
        return new() { new WindowNewSeason { Pages = { Page.NewSeason }, SeasonIcon = icon, TryButton = look }, card };
    }

    [Template(Folder + "Event")]
    static SceneObject Event()
    {
        // The window comes first here, because the board is built with its Placers. DataRewardsId
        // is the key under which RankTable.Places keeps the rewards: 1000 for first place, 500 for
        // places 2 and 3, 200 for 4 to 10.
        var window = new WindowEventPellix { Pages = { Page.Event }, DataRewardsId = TopTable.Rewards };
        var board = TournamentCards.Board(window.Placers, TopTable.Event);
        var rewards = List().Size(420, 330).AtLeast(420, 330).Grows(0, 0);
        var about = Column(
            Picture(Signs.Force, 150).As(out Image icon),
            Text("").Named("Description").As(out Label description),
            Row(Text("event_time_left", 36), Caption("", 40).Named("Left").As(out Label left)),
            Caption("event_rewards", 36),
            rewards).Size(560, 760);
        var others = Column(
            board.Size(820, 640).AtLeast(600, 420).Grows(),
            NameInvitation.Of(Page.Event, Signs.Person)).Size(820, 760).AtLeast(600, 420);
        // The caption exists only once the card is built, so the window gets its labels and
        // pictures afterwards. The rewards go into the list's child "Rows", which must keep that
        // name.
        var card = Card(-1, 0, Title("").Named("Event").As(out Label caption), Turning(about, others), CloseButton());
        (window.EventCaption, window.EventDescription, window.EventTimeLeft) = (caption, description, left);
        (window.EventIcon, window.RootRewards) = (icon, rewards.Child("Rows")!);
        return new() { window, card };
    }

    /// <summary>
    /// An unknown name gives null. The twelve flakes look scattered but fall on the same spots each
    /// time: the remainders keep x within 10 to 93 and y within 12 to 71. Flake 3 has 111 % 84 = 27
    /// and 69 % 60 = 9, so it lies at 37, 21.
    /// </summary>
    [Resource(Icons + "*", Names = nameof(Names))]
    static Picture? SceneOf(string name) => name switch
    {
        "summer" => Town(0x7AD0FA, 0x8FCF6E, 0xE0604A).Solid(Sketch.Circle(78, 24, 11), 0xFFC531, 3).ToPicture(name),
        "snow" => Town(0x8FA6E0, 0xF4F8FF, 0xF4F8FF)
            .Flat(string.Concat(Enumerable.Range(0, 12).Select(i => Sketch.Circle(10 + i * 37 % 84, 12 + i * 23 % 60, 2.2f))), 0xFFFFFF)
            .ToPicture(name),
        _ => null,
    };

    /// <summary>
    /// Each shape covers those before it, so the order matters: sky, ground, the outer houses, the
    /// taller middle one, then roofs and windows. Snow passes the same colour for ground and roof.
    /// </summary>
    static Sketch Town(uint sky, uint ground, uint roof) => new Sketch(line: 3)
        .Solid(Sketch.Box(4, 4, 92, 92, 14), sky, 0)
        .Flat("M6 74Q50 62 94 74V82Q94 94 82 94H18Q6 94 6 82Z", ground)
        .Solid("M16 76V48H38V76ZM62 78V44H86V78Z", 0xF4DDB8, 3)
        .Solid("M36 78V34H64V78Z", 0xE8C498, 3)
        .Solid("M12 48L27 36L42 48ZM58 44L74 32L90 44ZM32 34L50 20L68 34Z", roof, 3)
        .Flat("M42 42H48V50H42ZM52 42H58V50H52ZM42 56H48V64H42ZM52 56H58V64H52ZM22 56H30V64H22ZM70 54H78V62H70Z", 0x4C78B8);
}
