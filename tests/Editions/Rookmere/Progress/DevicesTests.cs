/*
 * Hands TwoDevices what it needs to play Rookmere on two devices for 12 visits: random deeds from
 * Play, an offer to accept, and a measure of how far a saved copy has come.
 */
namespace Fairground.Rookmere.Tests;

public sealed class DevicesTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Of_the_games_on_two_devices_the_chosen_one_goes_on_and_nothing_else() => new TwoDevices(game, static () => new Rookmere())
    {
        Deed = Play,
        Take = () =>
        {
            CollectQuests();
            StaticType.UI.Reaction(Message.RequestPage, SpecialOfferCards.Social);
            // The window must be open before it can be looked up and its button clicked.
            game.Seconds(0.5);
            Scenes.First<WindowInstagram>()!.OkButton!.Click();
        },
        Reached = static copy =>
        {
            // Fresh tables read the copy, so the measure counts what was saved and not what the
            // running game holds.
            var (outfits, resources) = (new DataUnitsPellix(), new DataResources());
            outfits.Load("units", copy);
            resources.Load("resources", copy);
            return
            [
                Kept.ExperienceIn(copy), outfits.Items.Count(static outfit => outfit is DataUnitPellix { Bought: true }),
                resources.GetItem<DataResource>(CommonRecords.Money)!.Score,
            ];
        },
        // Quests follow what they count.
        Passing = ["quests.json/items/quests."],
    }.Play(visits: 12);

    /// <summary>
    /// Sets the login, then does one of five deeds, drawn evenly. An outfit may be too dear, and
    /// then Buy changes nothing.
    /// </summary>
    static void Play(Random random)
    {
        CommonRecords.Login.Data!.Set("Ann");
        var deed = random.Next(5);
        if (deed == 0)
            CommonRecords.Money.Data!.Increment(random.Next(300));
        else if (deed == 1)
            ExpSystem.AddExp(random.Next(300));
        else if (deed == 2)
            Records.Skins.Data!.GetItem(random.Next(20)).Buy(BehaviourBase.Payer!);
        else if (deed == 3)
            CollectQuests();
        else
            Array.ForEach([Records.Battles, Records.Wins, Records.WinsTournament], counter => counter.Data!.Increment(random.Next(9)));
    }

    /// <summary>
    /// Asks for the reward of all quests without looking first whether they are done.
    /// </summary>
    static void CollectQuests()
    {
        foreach (var quest in Records.Quests.Data!.Items)
            ((DataQuest)quest).Collect(BehaviourBase.Payer!);
    }
}
