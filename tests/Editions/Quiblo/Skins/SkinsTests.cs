/*
 * Checks that the chosen skin is the model shown under the ball, that it survives a restart, and
 * that a skin can be built from its id alone. Start is called again after each Restart, and Worn
 * then reads the model from the new scene.
 */
namespace Fairground.Quiblo.Tests;

public sealed class SkinsTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_ball_wears_the_chosen_skin_also_after_a_restart()
    {
        Start();
        Assert.Equal("units.ball", Worn);
        var skins = Records.Skins.Data!;
        skins.Current = (DataUnitQuiblo)skins.Items[2];
        // The ball changes its model within one frame of the choice.
        game.Frames(1);
        Assert.Equal("units.ladybird", Worn);
        StaticType.UI.Reaction(Message.RequestPage, Page.Inventory);
        Assert.Equal(
            "units.ladybird.name", Assert.Single(game.Find("Skins").GetAllBelow<ItemSkinQuiblo>(), skin => skin.Worn!.Active).Title!.Key);
        game.Restart();
        Start();
        Assert.Equal("units.ladybird", Worn);
        // A damaged file or a new version may have lost the choice.
        Records.Skins.Data!.Current = null;
        game.Restart();
        Start();
        Assert.Equal("units.ball", Worn);
    }

    [Fact]
    public void An_id_is_all_that_a_skin_needs()
    {
        var skin = new ReferenceUnitQuiblo().From(new() { ["id"] = "units.red" });
        Assert.Equal(
            ("Prefabs/Units/units.red", "units.red.name", "units.red.icon", "units.red.price"),
            (skin.TemplatePath, skin.Name, skin.Icon, skin.Price!.Id));
    }

    /// <summary>
    /// Single also fails when an old model is left beside the new one.
    /// </summary>
    static string Worn => Assert.Single(Scenes.First<UnitQuiblo>()!.ModelRoot!.Object.Children.ToArray()).Name;

    void Start()
    {
        game.Play(new Quiblo());
        game.Seconds(1);
    }
}
