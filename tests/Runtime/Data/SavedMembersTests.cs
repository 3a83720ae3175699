/*
 * Checks how members marked Saved go from a Data object to JSON and back, and how numbers are held
 * to their bounds. DataShip carries members of several types; the tests pass it through Serialize
 * and Deserealize and compare.
 */
namespace Fairground.Runtime.Tests;

public sealed class SavedMembersTests
{
    internal sealed class DataShip : Data
    {
        [Saved("name")]
        public string Name { get; set; } = "Nameless";

        [Saved("masts", Least = 1, Most = 5)]
        public long Masts { get; private set; } = 3;

        /// <summary>
        /// The upper bound is another member's value, so it moves with the masts read from the same
        /// file.
        /// </summary>
        [Saved("sails", Most = nameof(Masts))]
        public int Sails { get; private set; }

        [Saved("speed")]
        public float Speed { get; init; }

        [Saved("kind")]
        public PlatformType Kind { get; set; }

        [Saved("crew")]
        public List<string> Crew { get; set; } = [];

        [Saved("cargo")]
        public Dictionary<string, long> Cargo { get; set; } = [];

        [Saved("depth", Least = -3)]
        public double Depth { get; private set; }

        public string Heard { get; private set; } = "";

        public override void Deserealize(Dictionary<string, object?>? data)
        {
            // The base call fills the marked members and has to come first, or Heard would be made
            // from the defaults.
            base.Deserealize(data);
            Heard = $"{Name} has {Sails} sails";
        }

        public void SetSails(int sails) => Sails = sails;
    }

    [Fact]
    public void What_is_marked_goes_to_the_file_and_back_before_anything_else_is_read()
    {
        using var game = new TestGame();
        var ship = new DataShip { Name = "Argo", Speed = 1.5f, Kind = PlatformType.Mobile, Crew = { "Jason" }, Cargo = { ["fleece"] = 1 } };
        ship.SetSails(2);
        var read = new DataShip();
        // Goes through JSON text, so that types the text doesn't know, such as float and the enum,
        // have to be converted back.
        read.Deserealize(JsonHelper.FromJSON(JsonHelper.ToJSON(ship.Serialize())));
        Assert.Equal(("Argo", 1.5f, PlatformType.Mobile, "Argo has 2 sails"), (read.Name, read.Speed, read.Kind, read.Heard));
        Assert.Equal(ship.Crew, read.Crew);
        Assert.Equal(ship.Cargo, read.Cargo);
    }

    [Fact]
    public void A_file_of_an_older_version_leaves_what_is_new_as_it_is()
    {
        using var game = new TestGame();
        var ship = new DataShip();
        ship.Deserealize(new() { ["id"] = "0", ["refId"] = "ships.argo", ["type"] = 0L, ["sails"] = 3L });
        Assert.Equal("Nameless has 3 sails", ship.Heard);
    }

    /// <summary>
    /// In the first case the sails stand before the masts, and still end at 4 and not at the
    /// default 3. In the second, -1 and 0 rise to 0 and 1, and depth has no upper bound. In the
    /// third, 99 masts become 5, and 7 sails follow them to 5.
    /// </summary>
    [Theory]
    [InlineData("\"sails\": 9223372036854775807, \"masts\": 4", 4, 4, 0)]
    [InlineData("\"sails\": -1, \"masts\": 0, \"depth\": 1e300", 0, 1, 1e300)]
    [InlineData("\"sails\": 7, \"masts\": 99, \"depth\": -1e300, \"kind\": 77", 5, 5, -3)]
    public void A_number_is_held_to_its_bounds_and_stays_in_the_file_for_a_newer_version(
        string members, int sails, long masts, double depth)
    {
        using var game = new TestGame();
        var ship = new DataShip();
        var file = JsonHelper.FromJSON($$"""{"id": "0", "refId": "ships.argo", "type": 0, {{members}}}""");
        ship.Deserealize(file);
        Assert.Equal((sails, masts, depth), (ship.Sails, ship.Masts, ship.Depth));
        Assert.True(Enum.IsDefined(ship.Kind));
        // Serialize gives back the file's own number, such as 99 masts while Masts reads 5.
        Assert.All(file, member => Assert.Equal(member.Value, ship.Serialize()[member.Key]));
        ship.SetSails(1);
        // Once a member is set, its new value replaces the one kept from the file.
        Assert.Equal(1L, ship.Serialize()["sails"]);
    }
}
