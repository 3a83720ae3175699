namespace Fairground.Fusemark;

/// <summary>How often the player has taken a gift.</summary>
public sealed class DataRandomBonus : Data
{
    /// <summary>By the id of the price.</summary>
    [Saved("boughts", Least = 0)]
    public Dictionary<string, long> Boughts { get; private set; } = [];

    public override ReferenceRandomBonus? Reference => base.Reference as ReferenceRandomBonus;

    /// <summary>
    /// For an advertisement the answer only says whether one is shown; the callback hears whether it was watched.
    /// </summary>
    public bool Buy(IPayer payer, bool ads, Action<bool>? callback)
    {
        if (Reference is not { } gift)
            return false;
        var boost = gift.BonusType == RandomBonusType.Earning ? Records.EarningBoost.Data : null;
        if (ads)
            return boost?.Buy(payer, ads, OnWatched) ?? gift.AdsPrice.Pay(payer, OnWatched);
        if (!(boost?.Buy(payer, ads, null) ?? gift.Price.Pay(payer)))
            return false;
        Take(gift.Price.Id);
        return true;

        void OnWatched(bool isWatched)
        {
            if (isWatched)
                Take(gift.AdsPrice.Id);
            callback?.Invoke(isWatched);
        }
    }

    public void Activate()
    {
        Log.Told("ACTIVATE");
        Reference?.Activate();
    }

    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        Activate();
        return true;
    }

    void Take(string priceId)
    {
        Activate();
        AddBoughts(priceId);
    }

    void AddBoughts(string priceId)
    {
        Boughts[priceId] = Boughts.GetValueOrDefault(priceId) + 1;
        Send();
    }
}

/// <summary>The helicopter: whether it is here, and what it brings.</summary>
public sealed class DataRandomBonuses() : DataTable<DataRandomBonus>(ReferenceType.RandomBonuses)
{
    [Saved("isActive")]
    public bool IsActive { get; private set; }

    /// <summary>It waits in the air, and not for long.</summary>
    [Saved("isExpiring")]
    public bool IsExpiring { get; private set; }

    /// <summary>The gift that it brings, or brought last. Empty before the first.</summary>
    [Saved("currentBonusID")]
    public string CurrentBonusID { get; private set; } = "";

    /// <summary>Golden boxes that are won and haven't landed yet.</summary>
    [Saved("goldBoxes", Least = 0)]
    public long GoldBoxes { get; private set; }

    public ReferenceRandomBonuses Design => (ReferenceRandomBonuses)Reference!;

    public void SetActive(bool value)
    {
        IsActive = value;
        Send();
    }

    public void SetExpiring(bool value)
    {
        IsExpiring = value;
        Send();
    }

    public void LaunchTimer()
    {
        if (BehaviourBase.Payer is { } payer)
            Design.TimeBonus.Update(payer);
    }

    /// <summary>Draws what comes next: not the same again, as long as there is something else.</summary>
    public ReferenceRandomBonus? GetBonus()
    {
        var all = Design.Records;
        if (all.Count < 2)
            return all.FirstOrDefault();
        if (CurrentBonusID.Length == 0)
            return Choose(Design.GetRef<ReferenceRandomBonus>(Records.EarningGift));
        var others = all.Where(gift => gift.Id != CurrentBonusID && gift.Weight > 0 && IsOpen(gift)).ToList();
        var draw = Chance.Range(0f, others.Sum(static gift => gift.Weight));
        return Choose(others.Find(gift => (draw -= gift.Weight) <= 0)
            ?? others.LastOrDefault() ?? all.FirstOrDefault(gift => gift.Id == CurrentBonusID));
    }

    static bool IsOpen(ReferenceRandomBonus gift) =>
        gift.Requirement is null || BehaviourBase.Payer is { } payer && gift.Requirement.Check(payer);

    internal void SetGoldBoxes(int count)
    {
        GoldBoxes = count;
        Send();
    }

    ReferenceRandomBonus? Choose(ReferenceRandomBonus? gift)
    {
        CurrentBonusID = gift?.Id ?? "";
        return gift;
    }
}
