/*
 * Adds to the chance of a scream while a hunter is within reach, then leaves the roll to
 * SimpleAlert.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>He screams the more easily the nearer the hunter is.</summary>
public sealed class SimpleFear : SimpleAlert
{
    const float Near = 16, WhenNear = 0.25f;

    public override AlertSource Source => AlertSource.Fear;

    public override bool Check()
    {
        if (SettingsContainer?.GetSetting(SettingName.Life) is not { Minimum: false })
            return false;
        // Set anew at each look, before base.Check adds it to Probability, so the extra chance
        // ends once no hunter is near.
        AdditionProbability.Current = IsHunterNear ? WhenNear : 0;
        return base.Check();
    }

    bool IsHunterNear
    {
        get
        {
            foreach (var hunter in GameManager?.GetByTeam(1) ?? [])
            {
                if (Vector3.Distance(hunter.Transform.Position, Transform.Position) < Near)
                    return true;
            }
            return false;
        }
    }
}
