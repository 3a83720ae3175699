namespace Fairground.Runtime.Tests;

public sealed class SavedMembersTests
{
    internal sealed class DataShip : Data
    {
        [Saved("name")]
        public string Name { get; set; } = "Nameless";

        [Saved("sails")]
        public int Sails { get; private set; }

        [Saved("speed")]
        public float Speed { get; init; }

        [Saved("kind")]
        public PlatformType Kind { get; set; }

        [Saved("crew")]
        public List<string> Crew { get; set; } = [];

        [Saved("cargo")]
        public Dictionary<string, long> Cargo { get; set; } = [];

        public string Heard { get; private set; } = "";

        public override void Deserealize(Dictionary<string, object?>? data)
        {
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
}
