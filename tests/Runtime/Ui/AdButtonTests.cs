/*
 * Presses a UIButtonADS on a small canvas and checks the gold and the messages that follow.
 * GameComponent's static members stand for the video service and decide whether there is a video
 * and whether it was watched. The test is itself the subscriber, attached in Press after the first
 * frame, so heard holds only what comes after that. The player starts with 100 gold.
 */
namespace Fairground.Runtime.Tests;

public sealed class AdButtonTests : Shop, ISubscriber
{
    readonly List<string> heard = [];

    protected override IEnumerable<ReferenceCollection> Tables =>
    [
        Resources(),
        new ReferenceActionsADS
        {
            ["actions.gift"] = new() { Reward = new(CommonRecords.Gold, 10) { Category = Category, Icon = "gold", TextLeft = "gift" } },
            ["actions.change"] = new() { Price = Costs(30), Reward = Gives(50) },
        },
        new ReferenceGameEvents { ["events.double"] = Times(2), ["events.triple"] = Times(3), ["events.over"] = Times(5) },
    ];

    string ISubscriber.Description { get; set; } = "";

    void ISubscriber.Reaction(Message message, params object?[] parameters) => heard.Add($"{message} {parameters.Str()}");

    /// <summary>
    /// Duration limits how long the event runs; Count is the factor it puts on a reward.
    /// </summary>
    static ReferenceGameEvent Times(float count) =>
        new() { Settings = new() { [SettingName.Duration] = new(60), [SettingName.Count] = new(count) } };

    /// <summary>
    /// Running events multiply each other: 10 × 2 × 3 = 60, so 100 becomes 160. The fivefold event
    /// is listed on the button but never started, so it doesn't count.
    /// </summary>
    [Theory]
    [InlineData(true, true, 160, "RequestPage ")]
    [InlineData(true, false, 100, null)]
    [InlineData(false, false, 100, "ShowWarning caption_ads_no_available")]
    public void A_watched_advertisement_pays_as_often_as_events_allow(bool isThere, bool isWatched, double gold, string? told)
    {
        Start();
        foreach (var id in new[] { "events.double", "events.triple" })
            ReferenceType.GameEvents.GetData<DataGameEvent>(id)!.Start();
        GameComponent.isVideoAvailable = isThere;
        GameComponent.OnVideoRewarded.Add((_, answer) => answer(isWatched));
        Press(new UIButtonADS
        {
            ActionId = "actions.gift",
            AdditionalBonus = { new("events.double"), new("events.triple"), new("events.over") },
        });
        Assert.Equal((gold, told), (Gold, heard.FirstOrDefault()));
        // A null message means that nothing at all was heard; otherwise the line must come exactly
        // once.
        Assert.Equal(told is null ? 0 : 1, heard.Count(line => line == told));
    }

    /// <summary>
    /// This action has a price and needs no video: 100 - 30 + 50 = 120.
    /// </summary>
    [Fact]
    public void Who_pays_with_something_else_gets_it_too()
    {
        Start();
        Press(new UIButtonADS { ActionId = "actions.change" });
        Assert.Equal(120, Gold);
    }

    void Press(UIButtonADS button)
    {
        Test.Add(new SceneObject("canvas") { new Canvas(), new SceneObject("button") { new Button(), button } });
        Test.Frames(1);
        StaticType.UI.AddSubscriber(this);
        Test.Click("button");
        Test.Seconds(0.2);
    }
}
