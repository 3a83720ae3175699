using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Scatters further pickups over the map, a few at a time.</summary>
public sealed class BonusesController : SceneSystem
{
    const float FreeRadius = 2;

    readonly List<BonusPellix> bonusesOnScene = [];
    Routine? bonusesCoroutine;

    /// <summary>The paths of what there is to scatter.</summary>
    public List<string> Bonuses { get; } = [];

    /// <summary>Seconds between two times.</summary>
    public float BonusesTimer { get; set; } = 10;

    /// <summary>How many come at a time.</summary>
    public Clamper BonusesRandom { get; set; } = new(0, 1, 3);

    /// <summary>With so many lying about there is no need for more.</summary>
    public int BonusesMax { get; set; } = 20;

    /// <summary>The days of a special one.</summary>
    public GameEventProcessor? BonusEventProcessor { get; set; }

    /// <summary>The path of what is special today; null on all other days.</summary>
    [NotAuthored]
    public string? EventBonus { get; private set; }

    /// <summary>Days on which some kinds don't come.</summary>
    public List<GameEventProcessor> Filters { get; } = [];

    protected override void Join()
    {
        Hear(GameComponent.OnGameStart, StartCoroutines);
        Hear(GameComponent.OnGameEnd, StopCoroutines);
        Hear(GameComponent.OnGameMenu, StopCoroutines);
    }

    public void StartCoroutines()
    {
        bonusesCoroutine?.Stop();
        bonusesCoroutine = Run(Scatter());
    }

    public void StopCoroutines()
    {
        bonusesCoroutine?.Stop();
        foreach (var bonus in bonusesOnScene)
        {
            if (!bonus.IsLeaving)
                Pool?.PutIntoPool(bonus.Name, bonus);
        }
        bonusesOnScene.Clear();
    }

    /// <summary>It was taken.</summary>
    public void RemoveBonus(SceneObject bonus) => bonusesOnScene.RemoveAll(lying => lying.Object == bonus);

    /// <summary>Among those that it has scattered.</summary>
    public BonusPellix? GetNearBonus(Vector3 position) =>
        bonusesOnScene.MinBy(bonus => Vector3.DistanceSquared(bonus.Transform.Position, position));

    public bool CheckFilter(IBonus? bonus)
    {
        foreach (var filter in Filters)
        {
            if (bonus is not null && filter.Check())
                return filter.CheckBonusType(bonus.Type);
        }
        return true;
    }

    IEnumerator<Wait> Scatter()
    {
        EventBonus = BonusEventProcessor?.Check() == true ? Bonuses.RandomElement() : null;
        while (true)
        {
            if (bonusesOnScene.Count < BonusesMax)
            {
                for (var i = 0; Chance.Range(BonusesRandom.Min, BonusesRandom.Max) > i; i++)
                    Drop(Bonuses[Chance.Range(0, Bonuses.Count)]);
            }
            yield return Wait.Seconds(BonusesTimer);
        }
    }

    void Drop(string path)
    {
        if (Resources.Load<BonusPellix>(path) is not { } template || !CheckFilter(template)
            || RespawnController?.GetPoint(-1, FreeRadius) is not { } place || Pool?.Get(template.Name, template) is not { } bonus)
            return;
        bonus.Object.SetParent(Object);
        bonus.Transform.Position = place.Position;
        bonusesOnScene.Add(bonus);
    }
}
