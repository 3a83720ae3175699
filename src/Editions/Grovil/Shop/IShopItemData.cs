namespace Fairground.Grovil;

/// <summary>One row of the shop, whatever it sells.</summary>
public interface IShopItemData
{
    DataBonusGrovil? Bonus { get; }

    ReferenceBonusGrade? Grade { get; }

    DataAction? Action { get; }

    Data Data { get; }

    DataTimeWarp? TimeWarp { get; }

    /// <summary>What pays for it. Products of the store have none.</summary>
    DataResource? Resource { get; }

    DataPlant? Plant { get; }

    DataPurchase? Purchase { get; }

    string ResourceID { get; }

    string Name { get; }

    ReferencePriceResource Price { get; }

    string ID { get; }

    bool EnoughMoney { get; }

    bool JustGotMoney { get; }

    bool IsBonus => Bonus is not null;

    bool IsAction => Action is not null;

    bool IsTimeWarp => TimeWarp is not null;

    bool IsPurchase => Purchase is not null;

    string Icon { get; }

    bool Buy(IPayer payer, bool confirmed);
}
