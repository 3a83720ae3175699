/*
 * Runs the content check on an edition with gaps in it and expects the whole list of faults from
 * one call. LeakyGame spreads the gaps over its records, tables, templates and resource, beside
 * some sound entries that must not be reported. A gap added there needs its own fragment in the
 * expected list, because the test compares the counts too.
 */
namespace Fairground.Runtime.Tests
{
    public sealed class ContentTests
    {
        [Fact]
        public void Everything_that_a_game_lacks_is_listed_at_once()
        {
            var faults = Content.FaultsOf(new Leaky.LeakyGame());
            string[] expected =
            [
                "Scenes/None", "Boats/Raft", "Boats/Wreck:", "Crad", "hole", "silence", "Picture 'icons/oar'", "A call in 'Boat'",
                "no planks", "boat_name", "boat.text", "'77'", "resources.oats", "resources.gold", "LeftOut",
            ];
            // Exactly one fault may contain each fragment, so a fault reported twice fails here;
            // the count below catches those that no fragment names.
            Assert.All(expected, part => Assert.Single(faults, fault => fault.Contains(part)));
            Assert.True(expected.Length == faults.Count, string.Join("\n", faults));
        }
    }
}

namespace Fairground.Leaky
{
    using Runtime;

    sealed class LeakyGame : Edition
    {
        /// <summary>
        /// The tables have a row for resources.oars but none for resources.oats, so only the second
        /// is expected among the faults.
        /// </summary>
        static readonly Record<DataResource> oars = new(ReferenceType.Resources, "resources.oars");
        static readonly Record<DataResource> oats = new(ReferenceType.Resources, "resources.oats");

        public override string Name => "Leaky";

        public override string FirstScene => "Scenes/None";

        // That of another test.
        public override IReadOnlyList<string> LeftOut => ["UI/Parts/Base/WindowPurse"];

        public override IEnumerable<ReferenceCollection> Tables =>
            [new ReferenceResources { ["resources.oars"] = new() { Icon = "icons/oar" }, ["resources.water"] = new() },
            new ReferencePurchases { ["boat"] = new() { Rewards = { new(CommonRecords.Gold, 5) } } }];

        static IEnumerable<string> Boats => ["Boat", "Raft", "Wreck"];

        /// <summary>
        /// The star is filled from Boats: "Boat" builds an object with faults inside, "Raft" gives
        /// null and "Wreck" throws, whose text "no planks" must turn up in the list instead of
        /// ending the check.
        /// </summary>
        [Template("Boats/*", Names = nameof(Boats))]
        static SceneObject? Boat(string name)
        {
            var sail = new SceneObject("sail") { new Image { Picture = new Picture("hole", "<svg") } };
            return name switch
            {
                "Boat" => new()
                {
                    sail,
                    new SceneObject("bow") { new Label { Key = "boat_name" } },
                    new UIButtonClickSound { SoundOnButtonClick = 77 },
                    new Animator
                    {
                        States =
                        {
                            new AnimatorState("Sink").Scale(0, 1, part: "Crad").Scale(0, 1, part: "sail").Calls(_ => sail.Destroy()),
                        },
                    },
                },
                "Wreck" => throw new InvalidOperationException("no planks"),
                _ => null,
            };
        }

        [Template("UI/Parts/Base/Stars")]
        static SceneObject Stars() => [new WindowBase { Pages = { Page.RateUs } }];

        [Resource("Sounds/Silence")]
        static SoundClip Silence() => new SoundEffect("silence");
    }
}
