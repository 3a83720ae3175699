/*
 * Plays abilities in a match and measures what they do to speeds, the heartbeat's distance,
 * buttons and cries. Night sets up the match for a character, level and side, and the bots are
 * stopped first so that they don't disturb the positions a test sets. Abilities are set off by key
 * presses, and game time must be advanced by hand before an effect can be read.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class AbilityTests
{
    [Fact]
    public void Whoever_concentrates_works_faster_and_hears_his_heart_less_as_long_as_he_sees_the_sign_of_it()
    {
        using var night = new Night(Roster.Wren, level: 2);
        night.StopBots();
        // Read before the key is pressed, because hands is the plain multiplier that both later
        // values are measured against.
        var (hands, heart) = (night.Me.UseMultiplier.Current, night.Me.GetBelow<AlertHeart>()!);
        // On the road nothing pushes them aside.
        night.Me.Transform.Position = FarmPlan.MiddleOf(21, 30);
        night.Hunter.Transform.Position = night.Me.Transform.Position + new Vector3(0, 0, 30);
        night.Game.Seconds(1.5);
        Assert.Equal(30, heart.Distance.Current, 1);
        night.Game.Press(Key.Digit2);
        night.Game.Seconds(1.5);
        Assert.Equal(
            (hands * 1.25f, 50, 1),
            (night.Me.UseMultiplier.Current, MathF.Round(heart.Distance.Current), Scenes.All<ItemBuffInfo>().Count));
        // With the 1.5 seconds above, 13.5 have passed since the press, and by then the effect and
        // its sign must both be gone.
        night.Game.Seconds(12);
        Assert.Equal(
            (hands, 30, 0), (night.Me.UseMultiplier.Current, MathF.Round(heart.Distance.Current), Scenes.All<ItemBuffInfo>().Count));
    }

    [Fact]
    public void Whoever_lies_on_the_ground_spends_no_ability()
    {
        using var night = new Night(Roster.Wren, level: 2);
        night.StopBots();
        var life = night.Me.GetBelow<SimpleHPSystem>()!;
        life.ForceDeath();
        night.Game.Press(Key.Digit2);
        night.Game.Frames(2);
        life.Respawn(auto: true);
        // The press made while lying down must leave the button ready. The second press then uses
        // it up, which proves that the key works at all.
        var button = Scenes.All<ItemAbilityNoxhall>().Single(static item => item.Key == Key.Digit2).Button;
        Assert.True(button.Interactable);
        night.Game.Press(Key.Digit2);
        night.Game.Frames(2);
        Assert.False(button.Interactable);
    }

    [Fact]
    public void An_ability_recovers_also_while_the_player_looks_at_the_menu()
    {
        using var night = new Night();
        night.StopBots();
        night.Game.Press(Key.Digit1);
        night.Game.Seconds(6);
        night.Game.Press(Key.Escape);
        night.Game.Seconds(18);
        night.Game.Press(Key.Escape);
        night.Game.Seconds(0.2);
        // About 24.2 seconds have passed since the press, 18 of them in the menu. Had recovery
        // stood still there, the fill would match only 6.2.
        Assert.Equal(0.4f, Scenes.All<ItemAbilityNoxhall>().Single(static item => item.Key == Key.Digit1).BgFill.Value, 0.02f);
    }

    [Fact]
    public void A_roar_makes_whoever_is_near_slower_for_a_moment()
    {
        using var night = new Night(isHunter: true);
        night.StopBots();
        var (near, far) = (night.Survivors[0], night.Survivors[1]);
        near.Transform.Position = FarmPlan.MiddleOf(19, 10);
        far.Transform.Position = FarmPlan.MiddleOf(20, 25);
        night.Me.Transform.Position = FarmPlan.MiddleOf(19, 14);
        night.Game.Frames(2);
        night.Game.Press(Key.Digit1);
        Assert.Equal(0.8f, Pace(near), 0.03f);
        Assert.Equal(1, Pace(far), 0.03f);
        night.Game.Seconds(2);
        Assert.Equal(1, Pace(near), 0.03f);
        // Gives the real speed as a share of the SpeedClamper's current value, so 0.8 is a fifth
        // slower. Five frames of running come first so that getting under way isn't measured. Each
        // call uses up game time, so the order of calls matters.
        float Pace(UnitAnimatorController unit)
        {
            unit.SetAxis(0, 1);
            night.Game.Frames(5);
            var from = unit.Transform.Position;
            night.Game.Seconds(0.5);
            unit.SetAxis(0, 0);
            return Vector3.Distance(from, unit.Transform.Position) / 0.5f / unit.SpeedClamper!.Current;
        }
    }

    [Theory]
    [InlineData(Roster.Bram, 2, 3, false)]
    [InlineData(Roster.Wren, 4, 3, true)]
    [InlineData(Roster.Wren, 4, 14, false)]
    public void Strong_nerves_keep_a_survivor_quiet_or_his_friends(string character, int level, int distance, bool calmsFriends)
    {
        using var night = new Night(character, level);
        night.StopBots();
        foreach (var other in night.Survivors.Where(static unit => !unit.IsMine))
            other.Transform.Position = night.Me.Transform.Position + new Vector3(distance, 0, 0);
        // The friend must lack the ability himself, or his own nerves could explain his silence.
        var friend = night.Survivors.First(unit => !unit.IsMine && unit.GetUnlockedAbility(AbilityTable.IronWill) is null);
        Assert.Equal(character != Roster.Bram, Cries(night.Me));
        Assert.Equal(!calmsFriends, Cries(friend));
        bool Cries(UnitAnimatorController unit)
        {
            var (cry, isHeard) = (unit.GetBelow<SimpleFear>()!, false);
            cry.OnAlert += () => isHeard = true;
            cry.Alert(0);
            night.Game.Frames(2);
            return isHeard;
        }
    }
}
