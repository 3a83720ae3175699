using System.Numerics;

namespace Fairground.Rookmere;

// What works on him for a while.
public sealed partial class PlayerPellix
{
    readonly BonusApplier bonusApplier = new();
    readonly Dictionary<string, Transform> bonusEffects = [];

    /// <summary>Nobody reads it: groups don't grow.</summary>
    [NotAuthored]
    public int CountRecruit { get; set; } = 1;

    /// <inheritdoc cref="CountRecruit"/>
    [NotAuthored]
    public bool Shield { get; set; }

    /// <summary>A part of his model that shows as long as anything works on him. No outfit has one yet.</summary>
    SceneObject? EffectBonus => ColliderInfo?.Model?.Descendant("BonusEffect");

    public void StartBonus(string type, params object?[] parameters)
    {
        bonusApplier.BonusActor = ColliderInfo;
        var bonus = bonusApplier.StartBonus(type, parameters);
        ShowEffect(type, parameters.OfType<int>().DefaultIfEmpty(-1).First());
        EffectBonus?.Active = true;
        IncrementStat("bonus", 1);
        if (IsMine && bonus is not null)
            StaticType.UI.Reaction(Message.BattleInformation, bonus, this);
    }

    /// <summary>Nothing of it is to be seen any more.</summary>
    public void EndBonus(string type)
    {
        if (bonusEffects.GetValueOrDefault(type).Alive() is { } effect)
            effect.Object.Active = false;
        if (!bonusApplier.IsActive)
            EffectBonus?.Active = false;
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
