/*
 * Presents a store product as an IInAppItem: title and price are read through on each access,
 * while TransactionID and Receipt are taken over once and can be changed afterwards.
 */
namespace Fairground.Runtime;

/// <inheritdoc cref="IInAppItem"/>
public sealed class InAppItem(StoreProduct product) : IInAppItem
{
    public string ID => product.Id;

    public string Title => product.Title;

    public string Price => $"{product.Price} {product.Currency}";

    public bool Available => product.IsAvailable;

    public string ISO => product.Currency;

    public decimal LocalizedPrice => product.Price;

    public string TransactionID { get; set; } = product.TransactionId;

    public string Receipt { get; set; } = product.Receipt;
}
