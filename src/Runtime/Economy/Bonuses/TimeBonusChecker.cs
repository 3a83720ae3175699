using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Shows an effect while a timed bonus lasts, and tells everybody when it ends.</summary>
public sealed class TimeBonusChecker : BehaviourBase
{
    Routine? timer;
    bool hasJoined;

    public string TimeBonusId { get; set; } = "timeBonuses.earningsboost";

    /// <summary>Already in the scene; without it one of the common effects is played.</summary>
    public Particles? Effect { get; set; }

    /// <summary>The number of the common effect.</summary>
    public int EffectId { get; set; } = 14;

    public Transform? EffectTransform { get; set; }

    DataTimeBonus? Bonus => ReferenceType.TimeBonuses.GetNamed<DataTimeBonus>(TimeBonusId);

    // The watch ends with each deactivation.
    protected override void OnEnable() => Run(Watch());

    IEnumerator<Wait> Watch()
    {
        // Before there is a profile, there is no bonus.
        if (Profile is { IsLoaded: false })
            yield return Wait.Until(static () => Profile is { IsLoaded: true });
        Join();
        Refresh();
    }

    void Join()
    {
        if (hasJoined || Bonus is not { } bonus)
            return;
        hasJoined = true;
        Listen(bonus.OnChangedItem, Refresh);
        if (Effect is null && EffectId >= 0)
            Effect = BorrowEffect();
    }

    void Refresh()
    {
        if (Bonus?.Left.Current > 0)
        {
            Effect?.Play();
            timer?.Stop();
            timer = Run(WaitForEnd());
        }
        else
        {
            Effect?.Stop();
        }
    }

    IEnumerator<Wait> WaitForEnd()
    {
        while (Bonus?.Left.Current > 0)
            yield return Wait.Seconds(1);
        Bonus?.Send();
    }

    Particles? BorrowEffect()
    {
        if (EffectTransform is not { } place || Effects?.Play(EffectId, place.Position, Quaternion.Identity) is not { } effect)
            return null;
        effect.Object.SetParent(place.Object);
        return effect.GetBelow<Particles>();
    }
}
