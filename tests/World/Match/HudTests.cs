/*
 * Shows single panels of the battle display under a canvas and drives them by messages to the UI,
 * as the game would. Show builds the canvas around a panel and the shared label, and lets one
 * frame pass before a test sends anything. The class is itself a subscriber, so that it can write
 * down what a panel passes on.
 */
namespace Fairground.World.Tests;

public sealed class HudTests : IDisposable, ISubscriber
{
    readonly TestGame game = new();
    readonly Label text = new();
    string heard = "";

    public HudTests() => game.Add(new SceneObject("services") { new UIMain() });

    public void Dispose() => game.Dispose();

    string ISubscriber.Description { get; set; } = "";

    /// <summary>
    /// Keeps only the last message, in one string with its parameters and the phase of the game, so
    /// a later one overwrites it.
    /// </summary>
    void ISubscriber.Reaction(Message message, params object?[] parameters) =>
        heard = $"{message} {parameters.Str()} {parameters.Get<GamePhase>()}";

    T Show<T>(T panel, params SceneObject[] parts) where T : Component
    {
        game.Add(new SceneObject("canvas") { new Canvas(), new SceneObject("panel") { panel, new SceneObject("text") { text }, parts } });
        game.Frames(1);
        return panel;
    }

    [Fact]
    public void The_crosshair_opens_with_each_shot_and_closes_again()
    {
        var crosshair = Show(new Crosshair());
        for (var shot = 0; shot < 7; shot++)
            StaticType.UI.Reaction(Message.Shot);
        game.Frames(1);
        // The tolerance leaves room for the closing, which may already have begun in this frame.
        Assert.Equal(2, crosshair.Transform.LocalScale.X, 0.02f);
        game.Seconds(2.1);
        // No tolerance here: the closing has to arrive at 1 and not merely come near it.
        Assert.Equal(1, crosshair.Transform.LocalScale.X);
    }

    [Theory]
    [InlineData(1.5f, "{1.50}")]
    [InlineData(0.125f, "{0.12}")]
    [InlineData(3, null)]
    [InlineData(0, null)]
    public void Through_a_sight_one_sees_when_the_weapon_fires_by_itself(float left, string? expected)
    {
        // The timer runs from 0 to 3, and at both ends it counts as not running: the slider is off
        // and the text empty. In between the time is shown with two places, and 0.125 becomes
        // 0.12, so the half is not rounded up.
        var slider = new Slider();
        var panel = Show(new PanelCrosshair { TimerText = text, TimerImage = slider }, new SceneObject("timer") { slider });
        Assert.False(panel.Object.Active);
        StaticType.UI.Reaction(Message.Zoom, true);
        Assert.True(panel.Object.Active);
        StaticType.UI.Reaction(Message.AutoShotTimer, new Clamper(0, left, 3));
        Assert.Equal((expected is not null, expected ?? ""), (slider.Object.Active, text.Text));
        StaticType.UI.Reaction(Message.Zoom, false);
        Assert.False(panel.Object.Active);
    }

    [Fact]
    public void The_clock_and_the_scores_of_the_teams_are_told_on()
    {
        // Two entries stand for team 2 and the first has no text, so the score has to get past it
        // to the second.
        var info = Show(
            new BattleInfo { Timer = text, TeamScores = { new TeamScore { Team = 2 }, new TeamScore { Team = 2, Text = text } } });
        info.Subscribers.Add(this, info);
        // 3725 seconds are 1 hour, 2 minutes and 5 seconds; the panel passes the finished text on,
        // together with the phase.
        StaticType.UI.Reaction(Message.Timer, 3725, GamePhase.Game);
        Assert.Equal(("01:02:05", "BattleTime 01:02:05 Game"), (text.Text, heard));
        StaticType.UI.Reaction(Message.SetTeamScore, 2, 7);
        Assert.Equal("7", text.Text);
    }

    [Fact]
    public void The_edges_redden_with_each_life_that_is_lost()
    {
        var image = new Image();
        Show(new PanelDamage { DamageImage = image });
        StaticType.UI.Reaction(Message.ParameterChanged, SettingName.HP, 25f, 100f);
        // Only HP counts: 25 of 100 leaves an alpha of 1 - 0.25 = 0.75, while 5 of 30 would give
        // 0.83 if this message were heeded.
        StaticType.UI.Reaction(Message.ParameterChanged, SettingName.Cage, 5f, 30f);
        Assert.Equal(0.75f, image.Tint.A, 0.01f);
    }
}
