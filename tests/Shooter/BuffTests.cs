/*
 * Applies timed, repeated and lasting changes to a unit's settings and hit points and checks what
 * is left of them as time passes. The constructor puts a unit with a BuffInteractor in the yard,
 * Give has the factory make an impact and hands it to that receiver, and the bonus test goes by
 * way of a collision instead.
 */
namespace Fairground.Shooter.Tests;

public sealed class BuffTests : IDisposable
{
    readonly Yard yard = new();
    readonly HitPointsSystem unit;
    readonly BuffInteractor receiver = new() { Type = BuffInteractorType.Unit };

    public BuffTests()
    {
        unit = yard.Stand("unit", default);
        unit.Object.Add(receiver);
        Numbers[SettingName.Speed] = new(0, 4, 10);
        yard.Game.Frames(1);
    }

    public void Dispose() => yard.Dispose();

    Settings Numbers => unit.Get<SettingsContainer>()!.Settings;

    /// <summary>
    /// The part is a share of the setting's maximum, not of its present value: 0.2 of a Speed that
    /// goes up to 10 adds 2.
    /// </summary>
    void Give(ImpactType type, SettingName name, float part, float seconds = 0, int count = 0) => receiver.Interact(
        BehaviourBase.ImpactFactory!.CreateImpact(type, new Settings { [name] = new(part, part, part) }, seconds, count)!);

    [Fact]
    public void Two_changes_at_a_time_are_both_taken_back_and_nothing_else()
    {
        // 4 + 2 + 1 makes 7. At 2.2 seconds the first change has run out and 5 is left, at 3.2 the
        // second and 4 is left. The 30 points lost in between must stay lost.
        Give(ImpactType.Timer, SettingName.Speed, 0.2f, seconds: 2);
        yard.Game.Seconds(1);
        Give(ImpactType.Timer, SettingName.Speed, 0.1f, seconds: 2);
        Assert.Equal(7, Numbers.ValueOf(SettingName.Speed), 0.01f);
        unit.Damage(1, ColliderType.Body, 30);
        yard.Game.Seconds(1.2);
        Assert.Equal(5, Numbers.ValueOf(SettingName.Speed), 0.01f);
        yard.Game.Seconds(1);
        Assert.Equal((4, 70), (MathF.Round(Numbers.ValueOf(SettingName.Speed), 3), unit.HitPoints.Current));
    }

    [Fact]
    public void A_change_that_comes_again_and_again_comes_so_often_and_no_more()
    {
        unit.HitPoints.Current = 10;
        // The first 10 points come at once and count as one of the three, so 10 rises to 20 and
        // ends at 40, however long one waits.
        Give(ImpactType.Periodic, SettingName.HP, 0.1f, seconds: 1, count: 3);
        Assert.Equal(20, unit.HitPoints.Current);
        yard.Game.Seconds(5);
        Assert.Equal(40, unit.HitPoints.Current);
    }

    [Fact]
    public void Who_has_fallen_is_not_healed_where_he_lies()
    {
        Give(ImpactType.Periodic, SettingName.HP, 0.1f, seconds: 1, count: 5);
        unit.Damage(1, ColliderType.Body, unit.HitPoints.Current);
        yard.Game.Seconds(3);
        Assert.True(unit.HitPoints.Minimum);
    }

    [Fact]
    public void Who_walks_into_a_bonus_has_it_and_it_is_gone()
    {
        unit.HitPoints.Current = 10;
        // The bonus lies where the unit stands, so they touch once the unit has a body and a
        // collider. Half of 100 on top of 10 gives 60.
        var bonus = yard.Game.Add(new SceneObject("dressing")
        {
            new SphereCollider { IsTrigger = true },
            new SettingsContainer { Settings = new() { [SettingName.HP] = new(0.5f, 0.5f, 0.5f) } },
            new PickUpBonus { Type = ImpactType.Permanent, InteractorType = BuffInteractorType.Unit },
        });
        unit.Object.Add(new Body { IsKinematic = true });
        unit.Object.Add(new CapsuleCollider());
        yard.Game.Frames(3);
        Assert.Equal((60, false), (unit.HitPoints.Current, bonus.IsActive));
    }
}
