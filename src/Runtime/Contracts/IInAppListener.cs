namespace Fairground.Runtime;

/// <summary>The store where products are bought for money.</summary>
public interface IInAppListener
{
    /// <summary>Starts a purchase. The player has it once the store has confirmed it.</summary>
    void BuyPurchase(string productId);
}

/// <summary>What the store says of a product.</summary>
public interface IInAppItem
{
    string Price { get; }

    decimal LocalizedPrice { get; }

    /// <summary>The code of the currency, such as EUR.</summary>
    string ISO { get; }
}
