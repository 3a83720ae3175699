namespace Fairground.Runtime;

/// <summary>The store where products are bought for money.</summary>
public interface IInAppListener
{
    bool IsInited { get; }

    /// <summary>Starts a purchase. The player has it once the store has confirmed it.</summary>
    void BuyPurchase(string productId);

    /// <summary>Null when the store has none of that id, or hasn't answered yet.</summary>
    IInAppItem? GetProductById(string productId);
}

/// <summary>What the store says of a product.</summary>
public interface IInAppItem
{
    string ID { get; }

    string Title { get; }

    decimal LocalizedPrice { get; }

    /// <summary>As the player reads it.</summary>
    string Price { get; }

    /// <summary>The code of the currency, such as EUR.</summary>
    string ISO { get; }

    /// <summary>Set once it is bought, as the receipt is.</summary>
    string TransactionID { get; set; }

    string Receipt { get; set; }
}
