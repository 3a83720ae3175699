using System.Numerics;

namespace Fairground.Rookmere;

// What works on him for a while.
public sealed partial class PlayerPellix : IBonusActor
{
    readonly BonusApplier bonusApplier = new();
    readonly Dictionary<string, Transform> bonusEffects = [];

    /// <summary>Nobody reads it: groups don't grow.</summary>
    public int CountRecruit { get; private set; } = 1;

    /// <inheritdoc cref="CountRecruit"/>
    public bool Shield { get; private set; }

    public void StartBonus(string type, params object?[] parameters)
    {
        bonusApplier.BonusActor = this;
        var bonus = bonusApplier.StartBonus(type, parameters);
        ShowEffect(type, parameters.OfType<int>().DefaultIfEmpty(-1).First());
        IncrementStat("bonus", 1);
        if (IsMine && bonus is not null)
            StaticType.UI.Reaction(Message.BattleInformation, bonus, this);
    }

    void IBonusActor.BeginBonus(string type, params object?[] parameters) => Apply(type, isOn: true, parameters);

    void IBonusActor.EndBonus(string type, params object?[] parameters)
    {
        if (bonusEffects.GetValueOrDefault(type).Alive() is { } effect)
            effect.Object.Active = false;
        Apply(type, isOn: false, parameters);
    }

    void Apply(string type, bool isOn, object?[] parameters)
    {
        switch (type)
        {
            case "speed":
                SetSpeed(parameters.Get<float>());
                break;
            case "shield":
                Shield = isOn;
                break;
            case "x2":
                CountRecruit = parameters.Get<int>();
                break;
        }
    }

    // Each kind keeps its effect for the next time.
    void ShowEffect(string type, int number)
    {
        if (number < 0)
            return;
        if (bonusEffects.GetValueOrDefault(type).Alive() is not { } effect)
        {
            if (Effects?.Play(number, Vector3.Zero, Quaternion.Identity) is not { } made)
                return;
            made.Object.Get<PutIntoPullByTimer>()?.Enabled = false;
            made.Object.SetParent(ColliderInfo?.Model ?? Object, keepWorldPlace: false);
            bonusEffects[type] = effect = made;
        }
        effect.Object.Active = true;
    }

    void StopBonuses() => bonusApplier.Stop();
}
