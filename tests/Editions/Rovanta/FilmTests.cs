/*
 * Checks that a watched film gives the player what its button promises, and that no film begins by
 * accident after a crash. Each row of the table holds a button's path, the steps that bring it on
 * screen, a reading of the game, and a function that turns the earlier reading into the expected
 * one. Shop, Arrive and Crash are those steps, and they share the one game held by the test.
 */
namespace Fairground.Rovanta.Tests;

public sealed class FilmTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_film_brings_what_its_button_promises() => new Films(game, static () => new Rovanta())
    {
        { "Garage/garage_money", static () => Open(Page.Shop), Money, static money => money + 100 },
        { "ItemUnit/Films", Shop, static () => Kettle.AdsCount.Text, static _ => "X3", "Garage/[ItemUnit] units.kettle/Films" },
        { "ItemColor/ItemColor", Shop, static () => Paint, static _ => 2, "Garage/Paint for a film" },
        { "Result/result_double", Arrive, Money, static money => 2 * money },
        { "Fail/fail_go_on", Crash, static () => BehaviourBase.UI!.CurrentPage, static _ => Page.GameMode },
    }.Check();

    [Fact]
    public void Whoever_still_drives_when_he_has_crashed_begins_none()
    {
        game.Play(new Rovanta());
        game.Seconds(2);
        Crash();
        game.Seconds(0.5);
        game.Click("Fail/fail_go_on");
        game.Seconds(0.6);
        // The first click comes half a second after the crash page was asked for and starts
        // nothing. The second, 0.6 s later, starts the film.
        Assert.Equal((false, Page.Fail), (AdSdk.IsShowing, BehaviourBase.UI!.CurrentPage));
        game.Click("Fail/fail_go_on");
        game.Seconds(0.5);
        Assert.True(AdSdk.IsShowing);
    }

    static ItemUnitRovanta Kettle => Scenes.All<ItemUnitRovanta>().First(static item => item.DataUnit?.ReferenceId == "units.kettle");

    static long Paint => Records.Garage.Data!.Current!.Colors.Current!.Reference!.Order;

    static double Money() => CommonRecords.Money.Data!.Value;

    static void Open(Page page, params object?[] more) => StaticType.UI.Reaction(Message.RequestPage, [page, .. more]);

    void Shop()
    {
        Open(Page.Shop);
        game.Seconds(1);
        // The vehicles and paints offered for films lie behind this bullet, so the page must be
        // turned before they are looked for.
        game.Find("Garage/Bullets").ChildAt(2).Get<Toggle>()!.IsOn = true;
        game.Seconds(1);
        // The pot gets a name of its own so that the path in the table can point to it.
        game.Find("Garage/Paints").GetAllBelow<ItemColorRovanta>().First(static pot => pot.Ads.Active).Object.Name = "Paint for a film";
    }

    void Arrive()
    {
        Drive();
        Open(Page.Result, Records.Levels.Data!.CurrentLevel, Scenes.First<LevelRovanta>());
        game.Seconds(1);
    }

    void Crash()
    {
        Drive();
        Open(Page.Fail, 0.7f);
    }

    void Drive()
    {
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(0.5);
        // Stops the vehicle, so that no arrival or accident of its own changes the page while the
        // film is tested.
        Driver.Mine.CanMove = false;
    }
}
