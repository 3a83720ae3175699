/*
 * Checks how Resources turns a path into a thing, searching an ordered list of namespace roots.
 * Use sets the roots, the tests load by path or by folder, and the two Doors classes at the end
 * supply what is found. Both classes offer some of the same paths under different tags, so a tag
 * tells which root has answered. The test of the failing template sets no roots of its own.
 */
using Fairground.Engine.Tests;
using Fairground.Harness;

namespace Fairground.Engine.Tests
{
    public sealed class ResourceTests : IDisposable
    {
        readonly TestGame game = new();

        public void Dispose() => game.Dispose();

        static void Use(string roots, params string[] leftOut) => Resources.Use(roots.Split(' '), leftOut);

        /// <summary>
        /// A root covers the namespaces below it, as Fairground.Own covers Fairground.Own.Doors,
        /// but it has to match whole names: Fairground.Com does not reach Fairground.Common. The
        /// doubled slash in Doors//Blue counts as one, and the dot in Size 1.5 belongs to the name.
        /// </summary>
        [Theory]
        [InlineData("Fairground.Own Fairground.Common", "Doors/Red", "own")]
        [InlineData("Fairground.Own Fairground.Common", "Doors//Blue", "common")]
        [InlineData("Fairground.Common", "Doors/Red", "common")]
        [InlineData("Fairground.Own", "Doors/Blue", null)]
        [InlineData("Fairground.Com", "Doors/Red", null)]
        [InlineData("Fairground.Own", "Doors/Size 1.5", "own")]
        public void The_first_root_that_has_a_path_answers(string roots, string path, string? expected)
        {
            Use(roots);
            Assert.Equal(expected, Resources.Load<SceneObject>(path)?.Tag);
        }

        /// <summary>
        /// Red exists under both roots but comes once, from Own, which is named first. Sorting runs
        /// over the joined list, so Blue from Common stands before Red from Own. Of the two paths
        /// left out, Green from Common is gone, while Size 1.5 from Own is still expected.
        /// </summary>
        [Fact]
        public void A_folder_joins_the_roots_in_the_order_of_names_without_what_is_left_out()
        {
            Use("Fairground.Own Fairground.Common", "Doors/Green", "Doors/Size 1.5");
            Assert.Equal(
                ["Blue common", "Red own", "Size 1.5 own"],
                Resources.LoadAll<SceneObject>("Doors").Select(door => $"{door.Name} {door.Tag}"));
        }

        [Fact]
        public void A_path_can_stand_for_things_of_several_kinds_and_each_is_made_once_a_run()
        {
            Use("Fairground.Own Fairground.Common");
            // Asking for a component gives the one on the templated object, so it shares that
            // object with the SceneObject load. The Blueprint comes from a separate resource under
            // the same path, and a component the object lacks gives null.
            var door = Resources.Load<Gate>("Doors/Blue")!;
            Assert.Equal("Blue", door.Name);
            Assert.Same(door.Object, Resources.Load<SceneObject>("Doors/Blue"));
            Assert.Equal(4, Resources.Load<Blueprint>("Doors/Blue")!.Page);
            Assert.Null(Resources.Load<Diary>("Doors/Blue"));

            // The loaded thing is shared: the 9 written here shows in the next load and in its
            // copy, until Game.Reset lets it be made afresh with its width of 1.
            door.Width = 9;
            Assert.Equal(9, Resources.Load<Gate>("Doors/Blue")!.Copy().Width);
            Game.Reset();
            Assert.Equal(1, Resources.Load<Gate>("Doors/Blue")!.Width);
        }

        [Theory]
        [InlineData("Fairground.Own Fairground.Common", "Ships/3", "common 3")]
        [InlineData("Fairground.Own Fairground.Common", "Ships/Ark", "own")]
        [InlineData("Fairground.Common", "Ships/Ark", null)]
        [InlineData("Fairground.Common", "Ships/3/Sail", null)]
        public void A_family_makes_what_it_knows_by_name(string roots, string path, string? expected)
        {
            Use(roots);
            var ship = Resources.Load<SceneObject>(path);
            Assert.Equal(expected, ship?.Tag);
            Assert.Same(ship, Resources.Load<SceneObject>(path));
            // Listing a folder uses the names a family declares, so ship 3, loaded just before, is
            // not among them. Ark is filtered out because it is there only when Own is a root.
            Assert.Equal(["1", "2"], Resources.LoadAll<SceneObject>("Ships").Select(each => each.Name).Where(name => name != "Ark"));
            Assert.Equal([7, 8], Resources.LoadAll<Blueprint>("Ships").Select(plan => plan.Page));
        }

        [Fact]
        public void A_template_that_fails_is_absent_and_said_so_once()
        {
            Assert.Null(Resources.Load<SceneObject>("Broken/Door"));
            // The second load gives null again but must not add a second failure.
            Assert.Null(Resources.Load<SceneObject>("Broken/Door"));
            Assert.Contains("Broken/Door", Assert.Single(game.TakeFailures()).Text);
        }
    }
}

namespace Fairground.Own.Doors
{
    using Engine;

    static class Doors
    {
        [Template("Doors/Red")]
        [Template("Doors/Size 1.5")]
        [Template("Ships/Ark")]
        static SceneObject Red() => new() { Tag = "own" };
    }
}

namespace Fairground.Common
{
    using Engine;

    static class Doors
    {
        /// <summary>
        /// The attribute's path names the object, not the method: this one makes both Red and
        /// Green.
        /// </summary>
        [Template("Doors/Red")]
        [Template("Doors/Green")]
        static SceneObject Red() => new() { Tag = "common" };

        [Template("Doors/Blue")]
        static SceneObject Blue()
        {
            // One C# initializer cannot both add components and set properties, so the tag follows
            // separately.
            var door = new SceneObject { new Gate { Owner = "" } };
            door.Tag = "common";
            return door;
        }

        [Resource("Doors/Blue")]
        static Blueprint BluePlan() => new() { Page = 4 };

        static string[] Sizes => ["1", "2"];

        /// <summary>
        /// Null means that the path does not exist: 3 parses and gives "common 3", Ark does not
        /// parse. Names matters only for listing.
        /// </summary>
        [Template("Ships/*", Names = nameof(Sizes))]
        static SceneObject? Ship(string name) => int.TryParse(name, out _) ? new() { Tag = $"common {name}" } : null;

        /// <summary>
        /// Pages are 7 and 8 for the names 1 and 2.
        /// </summary>
        [Resource("Ships/Plan *", Names = nameof(Sizes))]
        static Blueprint Plan(string name) => new() { Page = 6 + int.Parse(name) };

        [Template("Broken/Door")]
        static SceneObject Broken() => throw new InvalidOperationException("no wood");
    }
}
