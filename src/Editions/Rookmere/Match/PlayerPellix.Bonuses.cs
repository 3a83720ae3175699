using System.Numerics;

namespace Fairground.Rookmere;

// What works on him for a while.
public sealed partial class PlayerPellix : IBonusActor
{
    readonly BonusApplier bonusApplier = new();
    readonly Dictionary<string, Transform> bonusEffects = [];

    /// <summary>Nobody looks at it in this game.</summary>
    public bool Shield { get; private set; }

    /// <summary>The same bonus begins anew; it does not add up.</summary>
    /// <param name="parameters">Seconds, numbers and a picture, as the bonus wants them. The last one is the number of an effect.</param>
    public void StartBonus(string type, params object?[] parameters)
    {
        bonusApplier.BonusActor = this;
        if (bonusApplier.StartBonus(type, parameters) is not { } bonus)
            return;
        if (parameters.Get<int>() is >= 0 and var effect)
            ShowBonus(type, effect);
        IncrementStat("bonus", 1);
        if (IsMine)
            StaticType.UI.Reaction(Message.BattleInformation, bonus);
    }

    public void BeginBonus(string type, params object?[] parameters) => Change(type, parameters, isOn: true);

    public void EndBonus(string type, params object?[] parameters)
    {
        bonusEffects.GetValueOrDefault(type).Alive()?.Object.Active = false;
        Change(type, parameters, isOn: false);
    }

    void Change(string type, object?[] parameters, bool isOn)
    {
        if (type == "speed")
            SetSpeed(parameters.Get<float>());
        else if (type == "shield")
            Shield = isOn;
    }

    // It goes along with him, and stays with him for the next time.
    void ShowBonus(string type, int effect)
    {
        if (bonusEffects.GetValueOrDefault(type).Alive() is not { } shown)
        {
            if (Effects?.Play(effect, default, Quaternion.Identity) is not { } played)
                return;
            shown = played;
            shown.Get<PutIntoPullByTimer>()?.Enabled = false;
            shown.Object.SetParent(ColliderInfo?.Model ?? Object, keepWorldPlace: false);
            (shown.LocalPosition, shown.LocalRotation) = (default, Quaternion.Identity);
            bonusEffects[type] = shown;
        }
        shown.Object.Active = true;
    }

    void StopBonuses() => bonusApplier.Stop();
}
