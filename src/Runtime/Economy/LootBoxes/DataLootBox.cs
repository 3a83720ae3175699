namespace Fairground.Runtime;

/// <inheritdoc cref="ReferenceLootBox"/>
public class DataLootBox : Data
{
    /// <summary>Advertisements that the player can open it with.</summary>
    [Saved("count", Least = 0)]
    public double CountADS { get; private set; }

    /// <summary>How often it was opened, by the id of the price.</summary>
    [Saved("boughts", Least = 0)]
    public Dictionary<string, long> Boughts { get; private set; } = [];

    /// <summary>The place of the prize that was drawn and not given yet, from 1.</summary>
    [Saved("drawn", Least = 0)]
    public long Drawn { get; private set; }

    public override ReferenceLootBox? Reference => base.Reference as ReferenceLootBox;

    /// <summary><see cref="CountADS"/> with those that have come back since somebody last asked.</summary>
    public double GetCount(IPayer payer)
    {
        if (Reference is not { } box || CountADS >= box.MaxADS)
            return CountADS;
        var more = box.Requirement.Count(payer);
        if (more < 1)
            return CountADS = Math.Round(CountADS);
        CountADS = Math.Min(Math.Round(CountADS + more), box.MaxADS);
        box.Requirement.Update(payer);
        // The timer is kept, and so must be what it has brought.
        Send();
        return CountADS;
    }

    /// <summary>
    /// For an advertisement the answer only says whether one is shown; the callback hears whether it was watched.
    /// </summary>
    public virtual bool Buy(IPayer payer, bool ads, Action<bool>? callback)
    {
        if (Reference is not { } box)
            return false;
        if (ads)
            return GetCount(payer) >= 1 && box.AdsPrice.Pay(payer, result =>
            {
                callback?.Invoke(result);
                OnPay(result);
            });
        if (!box.Price.Pay(payer))
            return false;
        AddBoughts(box.Price.Id);
        return true;
    }

    public void OnPay(bool result)
    {
        if (!result)
            return;
        CountADS = Math.Max(0, CountADS - 1);
        AddBoughts(Reference?.AdsPrice.Id ?? "");
    }

    public void AddBoughts(string priceId)
    {
        Boughts[priceId] = Boughts.GetValueOrDefault(priceId) + 1;
        Send();
    }

    /// <summary>Draws the prize. Whoever shows it gives it.</summary>
    public ReferenceRewardWeight? GetReward() => Reference?.Rewards.GetOne();

    /// <summary>Draws a prize that is shown before it is given. It is the player's from now on, however the game ends.</summary>
    public ReferenceRewardWeight? Draw()
    {
        var prize = GetReward();
        Drawn = prize is null ? 0 : Array.IndexOf(Reference!.Rewards.Rewards, prize) + 1;
        Send();
        return prize;
    }

    /// <summary>Gives what was drawn, once. Null when there is nothing.</summary>
    public IPrice? GiveDrawn(IPayer payer)
    {
        var prize = Reference?.Rewards.Rewards.ElementAtOrDefault((int)Drawn - 1);
        Drawn = 0;
        prize?.Pay(payer);
        Send();
        return prize;
    }
}

public class DataLootBoxes() : DataTable<DataLootBox>(ReferenceType.LootBoxes);
