namespace Fairground.Runtime;

/// <inheritdoc cref="IInAppItem"/>
public sealed class InAppItem(string id, string title, string price, string iso, decimal localizedPrice, string transactionId, bool available)
    : IInAppItem
{
    public string ID { get; set; } = id;

    public string Title { get; set; } = title;

    public string Price { get; set; } = price;

    public bool Available { get; set; } = available;

    public string ISO { get; set; } = iso;

    public decimal LocalizedPrice { get; set; } = localizedPrice;

    public string TransactionID { get; set; } = transactionId;

    public string Receipt { get; set; } = "";
}
