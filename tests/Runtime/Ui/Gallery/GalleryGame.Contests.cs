/*
 * Supplies the gallery with the tournament windows: their menu entries, the tables behind them and
 * a made-up leaderboard. An entry calls Race.Open, which moves the end of the tournament, enters
 * it if asked, loads the members through Answer and then requests the page. The entries share one
 * DataTop, "tops.earnings", so a value that one of them sets, such as RewardPlace, is still there
 * when the next is opened, unless something sets it again.
 */
using Fairground.Runtime;

namespace Fairground.Gallery;

public sealed partial class GalleryGame
{
    /// <summary>
    /// Among them are a long name, one with markup, one in Cyrillic and an empty one, and a row has
    /// to cope with them all. With eight names they repeat from the ninth player on: place 8 is
    /// "Marina" again.
    /// </summary>
    static readonly string[] sailors =
    [
        "Marina", "Captain Long-John-Silverbeard", "Ole", "<b>Finn</b>", "Анастасия", "Skipper", "Pearl", "",
    ];

    static IEnumerable<Exhibit> Contests =>
    [
        new("Invitation", () => Race.Open(Page.Tournament, entered: false, players: 0, me: 0)),
        new("Tournament without players", () => Race.Open(Page.Tournament, entered: true, players: 0, me: 0)),
        new("Tournament", () => Race.Open(Page.Tournament, entered: true, players: 20, me: 11)),
        new("Tournament reward", () =>
        {
            // Set before Open, because Open requests the page in the same call and the window may
            // read the place as soon as it comes up.
            Race.Top.RewardPlace = 2;
            Race.Open(Page.CongratulationReward, entered: true, players: 0, me: 0);
        }),
        new("Risen", () => Race.Open(Page.CongratulationTop, entered: true, players: 12, me: 4, 9L)) { Seconds = 5 },
    ];

    /// <summary>
    /// The ids tie these tables together: the top names "rewards.place.tournament" as its rewards,
    /// and Race.Answer gives its members the reference "members.usual". Rename them in both places.
    /// </summary>
    static IEnumerable<ReferenceCollection> ContestTables =>
    [
        new ReferenceTops { ["tops.earnings"] = new() { RewardsId = "rewards.place.tournament" } },
        new ReferenceMembers { ["members.usual"] = new() },
        new ReferenceStrings { ["strings.login"] = new() { DefaultValue = "You" } },
        new ReferenceRewardsPlaceContainer
        {
            ["rewards.place.tournament"] = new()
            {
                Rewards = { Wins(1, 0, 1000), Wins(2, 0, 500), Wins(3, 0, 250), Wins(4, 10, 100), Wins(11, 50, 20) },
            },
        },
    ];

    /// <summary>
    /// A row for a range has its end in MaxPlace, as in Wins(4, 10, 100); a row for a single place
    /// leaves it at 0, as in Wins(1, 0, 1000). Order repeats the place, so the rows sort from the
    /// first place down.
    /// </summary>
    static ReferenceRewardPlace Wins(long place, long last, double gems) =>
        new()
        {
            Place = place,
            MaxPlace = last,
            Order = place,
            ResourceType = ReferenceType.Resources,
            ResourceId = "resources.gems",
            Amount = gems,
            Category = Category,
        };

    /// <summary>A leaderboard, and a server that knows it.</summary>
    public static class Race
    {
        public static DataTop Top => ReferenceType.Tops.GetData<DataTop>("tops.earnings")!;

        public static void Open(Page page, bool entered, int players, int me, params object?[] more)
        {
            // Counted from the present at each opening, so the tournament still lies ahead of its
            // end however late the window is opened.
            Top.End = ExtensionsBase.CurrentTime + 200_000;
            // Passing false leaves the state as it is; it does not take back an Enter from an
            // earlier call.
            if (entered)
                Top.Enter();
            Answer(players, me);
            StaticType.UI.Reaction(Message.RequestPage, [page, Page.Base, Top, .. more]);
        }

        /// <summary>
        /// Places count from 0, so me: 11 marks the twelfth of 20 players. With no players the
        /// range is empty and nobody is marked.
        /// </summary>
        public static void Answer(int players, int me)
        {
            // Scores fall with the place, which keeps the list in order: place 0 has 5,000,000 and
            // place 4 has 1,000,000. Adding 1.0 avoids a division by zero and makes the score a
            // double.
            var members = Enumerable.Range(0, players).Select(object? (place) => new Dictionary<string, object?>
            {
                ["id"] = $"{place}",
                ["nick"] = sailors[place % sailors.Length],
                ["score"] = 5_000_000 / (place + 1.0),
                ["isMe"] = place == me,
                ["referenceId"] = "members.usual",
                ["type"] = (long)ReferenceType.Members,
                ["place"] = (long)place,
                ["isDead"] = false,
            });
            Top.Members.Load(new() { ["items"] = members.ToList() });
            Top.Send();
        }
    }
}
