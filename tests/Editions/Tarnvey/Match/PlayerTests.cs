namespace Fairground.Tarnvey.Tests;

/// <summary>What the player's keys do at moments for which they are not made.</summary>
public sealed class PlayerTests
{
    static Camera Eyes => BehaviourBase.MainCamera!.Camera;

    [Fact]
    public void Who_has_fallen_neither_leaps_nor_kneels()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        Duel.Me.Get<HitPointsSystem>()!.Damage(1, ColliderType.Body, 200);
        duel.Game.Seconds(2);
        var (body, eyes) = (Duel.Me.Transform.Position.Y, Eyes.Transform.Position.Y);
        duel.Game.Press(Key.C);
        duel.Game.Press(Key.Space);
        var highest = 0f;
        for (var i = 0; i < 60; i++)
        {
            duel.Game.Frames(1);
            highest = MathF.Max(highest, Duel.Me.Transform.Position.Y - body);
        }
        Assert.Equal((0, 0), (MathF.Round(highest, 1), MathF.Round(Eyes.Transform.Position.Y - eyes, 1)));
    }

    [Fact]
    public void Nobody_sprints_on_after_a_pause_in_which_the_key_was_let_go()
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        var walker = Duel.Me.Get<SimpleController>()!;
        duel.Game.Hold(Key.W);
        duel.Game.Hold(Key.LeftShift);
        duel.Game.Frames(3);
        Assert.Equal(SpeedState.Sprint, walker.CurrentState);
        duel.Game.Press(Key.Escape);
        duel.Game.Release(Key.LeftShift);
        duel.Game.Press(Key.Escape);
        duel.Game.Frames(5);
        Assert.Equal(SpeedState.Run, walker.CurrentState);
    }

    /// <summary>He falls, or takes another weapon.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_arc_of_a_grenade_is_gone_when_it_can_not_be_thrown_any_more(bool falls)
    {
        using var duel = new Duel();
        duel.PlayUntil(GamePhase.Game);
        Loadout.Take(Duel.Me, Resources.Load<SceneObject>("Weapons/Lobber")!, dropCurrent: false);
        duel.Game.Seconds(2);
        duel.Game.Hold(Key.MouseLeft);
        duel.Game.Seconds(0.3);
        var arc = Scenes.First<LineDrawer>()!;
        Assert.True(arc.Object.IsActive);
        if (falls)
            Duel.Me.Get<HitPointsSystem>()!.Damage(1, ColliderType.Body, 200);
        else
            duel.Game.Scroll(1);
        duel.Game.Seconds(0.5);
        Assert.False(arc.Object.IsActive);
    }

    /// <summary>The second click comes before the menu has gone.</summary>
    [Theory]
    [InlineData("pause_exit", "pause_base")]
    [InlineData("pause_base", "pause_settings")]
    public void Hasty_clicks_in_the_menu_leave_a_way_back_into_the_match(string first, string second)
    {
        using var duel = new Duel();
        duel.Game.Press(Key.Escape);
        duel.Game.Seconds(1);
        duel.Game.Click(first);
        duel.Game.Click(second);
        for (var i = 0; i < 3 && BehaviourBase.UI!.CurrentPage != Page.Battle; i++)
        {
            duel.Game.Seconds(1);
            duel.Game.Press(Key.Escape);
        }
        Assert.Equal(Page.Battle, BehaviourBase.UI!.CurrentPage);
    }

    [Fact]
    public void Who_kneels_is_lower()
    {
        using var duel = new Duel();
        duel.Game.Press(Key.C);
        duel.Game.Frames(2);
        Assert.Equal(0.9f, Duel.Me.Get<CapsuleCollider>()!.Height);
    }
}
