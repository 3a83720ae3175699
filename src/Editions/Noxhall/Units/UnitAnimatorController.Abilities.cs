/*
 * Runs the abilities that a player sets off, as bonuses on his unit. UseAbility checks that the
 * unit can act and has the ability unlocked, then starts a bonus under a type string, with this
 * unit as the BonusActor. BeginBonus and EndBonus compare that string with the constants to apply
 * or take back what is special to a type, and tell the UI of both.
 */
using System.Numerics;

namespace Fairground.Noxhall;

// The abilities that the player uses at the right moment.
public sealed partial class UnitAnimatorController : IBonusActor
{
    const string
        Prefix = "settings.", Healing = Prefix + "healing", Concentration = Prefix + "concentration", Sprint = Prefix + "sprint",
        Frighten = Prefix + "frighten";

    const float CalmHands = 1.25f, FrightenedPace = 0.8f;

    /// <summary>Who comes after an alarm is faster for some seconds.</summary>
    const float PursuitPace = 1.15f, PursuitTime = 4;

    readonly BonusApplier bonuses = new();

    public bool IsSprinting => bonuses.GetBonus(Sprint) is { Active: true } && ControlAxis != Vector3.Zero;

    /// <summary>The player has pressed on the mark of an alarm: a hunter who knows how goes after it.</summary>
    public override void OnAlertInteract(Transform source)
    {
        if (GetUnlockedAbility(AbilityTable.Pursuit) is { } pursuit)
            StaticType.UI.Reaction(Message.RequestPage, Page.MiniGamePursuit, pursuit.Settings, 0, source);
    }

    void IBonusActor.BeginBonus(string type, params object?[] parameters)
    {
        var settings = parameters.Get<Settings>() ?? new();
        StaticType.UI.Reaction(Message.AbilityBegin, type);
        SetAbilityEffect(type, settings);
        if (type == Concentration)
            UseMultiplier.Current *= CalmHands;
        if (type == Frighten)
            FrightenOthers(settings);
        StaticType.UI.Reaction(Message.AbilityEffect, type);
    }

    void IBonusActor.EndBonus(string type, params object?[] parameters)
    {
        RemoveAbilityEffect(type);
        // Undoes the factor from BeginBonus, so each begin needs exactly one end, or the
        // multiplier stays off by 1.25.
        if (type == Concentration)
            UseMultiplier.Current /= CalmHands;
        // Whoever didn't stand still has stopped it before.
        if (type == Healing && CanAct && ControlAxis == Vector3.Zero && GetBelow<SimpleHPSystem>() is { } life)
        {
            // ForceHP itself raises no callback, so SendHP has to follow for listeners such as the
            // hearts to learn of it.
            life.ForceHP(1);
            life.SendHP();
        }
        StaticType.UI.Reaction(Message.AbilityEnd, type);
    }

    void UseAbility(DataAbilityBindingBase binding)
    {
        if (!CanAct || binding.Ability is not { } ability || GetUnlockedAbility(ability.Id) is null)
            return;
        bonuses.BonusActor = this;
        // Keeps what follows the last dot of the id, which has to match the constants above: an id
        // ending in ".sprint" gives "settings.sprint".
        var type = Prefix + ability.Id.Split('.')[^1];
        bonuses.StartBonus(type, 1f, ability.Settings, type);
    }

    void FrightenOthers(Settings settings)
    {
        // The other side: 1 - Team turns 0 into 1 and 1 into 0.
        foreach (var other in GameManager?.GetByTeam(1 - Team) ?? [])
        {
            if (other is UnitAnimatorController victim
                && Vector3.Distance(other.Transform.Position, Transform.Position) <= settings.ValueOf(SettingName.Radius))
                victim.SetPace(Frighten, FrightenedPace, settings.ValueOf(SettingName.Spending));
        }
    }
}
