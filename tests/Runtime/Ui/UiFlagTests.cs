/*
 * Tests controls and checkers tied to the player's saved data: a tutorial that blocks Escape, a
 * switch bound to a flag, and a feature that is announced when it is won. The constructor builds a
 * small game from three reference tables and the behaviours that the tests need, then starts it.
 * Tests change the records through ReferenceType and watch the screen follow, or click on the
 * screen and watch the records.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime.Tests;

/// <summary>Controls that show and change what the player has.</summary>
public sealed class UiFlagTests : IDisposable
{
    /// <summary>
    /// Adds the features and tutorials to the profile, so that the records which the tests ask for
    /// have an owner.
    /// </summary>
    internal sealed class ProfileWithFeatures : ProfileBase
    {
        public ProfileWithFeatures()
        {
            Own("features", new DataFeatures());
            Own("tutorials", new DataTutorials());
        }
    }

    readonly SavedGame game = new() { MakeProfile = () => new ProfileWithFeatures() };

    public UiFlagTests()
    {
        // The tables have to be in place before Start. The flag is on by default, which is why the
        // switch test begins with "On".
        game.Design(
            new ReferenceBools { ["bools.settings.sound"] = new() { DefaultValue = true } },
            new ReferenceTutorials { ["tutorials.main"] = new() { Steps = { ["steps.first"] = new() } } },
            new ReferenceFeatures { ["features.randomBonuses"] = new() { Icon = "gift", Name = "bonuses" } });
        game.Test.Add([new GameInformer(), new EventsQueue(), new ResourcesLoader(), new ItemsFactory()]);
        game.Start();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Escape_waits_for_the_end_of_the_tutorial()
    {
        // The window names no PageOnClose, so a successful Escape leads to Page.Base.
        game.Test.Add([new WindowBase { Pages = { Page.Shop } }]);
        game.Test.Frames(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.Shop);
        game.Test.Press(Key.Escape);
        Assert.Equal(Page.Shop, BehaviourBase.UI!.CurrentPage);
        // The designed tutorial starts out uncompleted, and that alone held the first Escape back;
        // the same key works once it is done.
        ReferenceType.Tutorials.GetData<DataTutorial>("tutorials.main")!.IsCompleted = true;
        game.Test.Press(Key.Escape);
        Assert.Equal(Page.Base, BehaviourBase.UI!.CurrentPage);
    }

    static DataBool Sound => ReferenceType.Bools.GetData<DataBool>("bools.settings.sound")!;

    /// <summary>
    /// The three kinds differ in which parts UIToggle is given: a toggle, a bare button, or a
    /// button whose toggle and slider sit on another object.
    /// </summary>
    [Theory]
    [InlineData("toggle")]
    [InlineData("button")]
    [InlineData("button with toggle and slider")]
    public void A_switch_changes_its_flag_and_follows_it(string kind)
    {
        var text = Text("");
        var control = (kind == "toggle" ? Toggle("switch") : Button("switch")).Named("switch");
        var slider = Slider("");
        game.Test.Add(new SceneObject("canvas") { new Canvas { Order = CanvasOrder.Questions }, Column(control, text, slider) });
        // No flag is named here, and yet the switch works on bools.settings.sound, so that is the
        // one it takes by default.
        control.Add(new UIToggle
        {
            Button = control.Get<Button>(),
            Toggle = kind == "button" ? null : control.Get<Toggle>() ?? slider.Add<Toggle>(),
            Slider = kind.EndsWith("slider") ? slider.Get<Slider>() : null,
            TargetTextContainer = text.Get<Label>(),
        });
        game.Test.Frames(1);
        Assert.Equal("On", text.Get<Label>()!.Text);
        game.Test.Click("switch");
        Assert.Equal((false, "Off"), (Sound.Value, text.Get<Label>()!.Text));
        // The flag is changed from outside this time, and the label must follow at once, without a
        // frame in between.
        Sound.Set(true);
        Assert.Equal("On", text.Get<Label>()!.Text);
    }

    [Fact]
    public void A_feature_is_celebrated_once()
    {
        var gift = new SceneObject("gift");
        game.Test.Add([gift, new FeatureChecker { GameObjectActivate = gift, ShowNotification = true, ShowWindow = false }]);
        Assert.False(gift.Active);
        var feature = ReferenceType.Features.GetData<DataFeature>("features.randomBonuses")!;
        feature.Reward(new ReferencePriceResource(), BehaviourBase.Payer!, 1);
        // Sending the record again stands for any later change; it must not announce the feature a
        // second time.
        feature.Send();
        var informer = BehaviourBase.GameInformer!;
        Assert.Equal((true, true), (gift.Active, feature.Show));
        // The parameters are the Icon and the Name from the reference table. GetNext takes the
        // notification out of the queue, so the next line would find a duplicate.
        Assert.Equal(["gift", "bonuses"], informer.GetNext(GameNotification.Base)!.Parameters);
        Assert.False(informer.HasNext(GameNotification.Base));
    }
}
