namespace Fairground.Runtime;

/// <summary>Hears what the store has to say. Each purchase ends in one of the two: it is processed, or it fails.</summary>
public interface IStoreListener
{
    void OnInitialized(StoreSdk store);

    void OnInitializeFailed(string reason);

    /// <summary>
    /// The product is paid for. Also for what was bought before, when it is restored or was never confirmed. Who has it for
    /// certain calls <see cref="StoreSdk.Confirm"/>.
    /// </summary>
    void ProcessPurchase(StoreProduct product);

    void OnPurchaseFailed(StoreProduct product, string reason);

    /// <summary>At each start, of every subscription that is paid for.</summary>
    void OnSubscribed(StoreProduct product);
}

/// <summary>Stands in for the SDK of the platform's store, which would replace this class: there one buys on a card.</summary>
public sealed class StoreSdk(IStoreListener listener, IReadOnlyList<StoreProduct> products)
{
    const float SecondsBetweenTries = 5;

    static readonly PerRun<bool> isClosed = new(() => false);
    static readonly PerRun<bool> isRefusing = new(() => false);

    readonly StoreReceipts receipts = new();
    bool isBusy;

    /// <summary>Nothing can be bought, because the store doesn't answer.</summary>
    public static bool IsClosed { get => isClosed.Value; set => isClosed.Value = value; }

    /// <summary>Every payment fails.</summary>
    public static bool IsRefusing { get => isRefusing.Value; set => isRefusing.Value = value; }

    public IReadOnlyList<StoreProduct> Products => products;

    /// <summary>Asks for the products. What was paid for and never confirmed follows by itself.</summary>
    public static void Initialize(IStoreListener listener, IEnumerable<ReferencePurchase> catalogue)
    {
        var products = catalogue.Select(StoreProduct.Of).ToList();
        SdkHost.Later(() => Answer(listener, products));
    }

    public StoreProduct? Find(string id) => products.FirstOrDefault(product => product.Id == id);

    public void InitiatePurchase(StoreProduct product)
    {
        if (isBusy)
        {
            SdkHost.Later(() => listener.OnPurchaseFailed(product, "Another purchase is under way."));
            return;
        }
        if (product.Type != ProductType.Consumable && receipts.Of(product.Id) is { } owned)
        {
            // Nobody pays twice for what he has.
            SdkHost.Later(() => Deliver([owned]));
            return;
        }
        isBusy = true;
        StoreCard.Open(product, isWanted => SdkHost.Later(() =>
        {
            isBusy = false;
            if (!isWanted)
                listener.OnPurchaseFailed(product, "The player has cancelled it.");
            else if (IsRefusing)
                listener.OnPurchaseFailed(product, "The payment was refused.");
            else
                Deliver([receipts.Add(product.Id)]);
        }));
    }

    /// <summary>
    /// The player has what he has paid for, and nothing can take it from him any more. Until then the store tells of it again
    /// at each start.
    /// </summary>
    public void Confirm(StoreProduct product) => receipts.Confirm(product.TransactionId);

    /// <summary>Tells again of everything that was bought once and is kept.</summary>
    public void RestoreTransactions(Action<bool> whenDone) => SdkHost.Later(() =>
    {
        Deliver([.. receipts.All.Where(receipt => Find(receipt.Product) is { Type: not ProductType.Consumable })]);
        whenDone(true);
    });

    /// <summary>For a game that may not know yet what was bought for good: on some platforms it has to ask for that.</summary>
    public void TellOfPurchases() => Deliver([.. receipts.All.Where(receipt =>
        !receipt.IsConfirmed || !InAppListener.CanRestore && Find(receipt.Product) is { Type: ProductType.NonConsumable })]);

    static void Answer(IStoreListener listener, IReadOnlyList<StoreProduct> products)
    {
        if (IsClosed)
        {
            listener.OnInitializeFailed("The store doesn't answer.");
            return;
        }
        try
        {
            var store = new StoreSdk(listener, products);
            listener.OnInitialized(store);
            store.TellOfPurchases();
            foreach (var subscription in products.Where(
                product => product.Type == ProductType.Subscription && store.receipts.Of(product.Id) is not null))
                listener.OnSubscribed(subscription);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            listener.OnInitializeFailed($"The store's receipts can't be read now, which is tried again: {e.Message}");
            SdkHost.Later(() => Answer(listener, products), SecondsBetweenTries);
        }
    }

    void Deliver(IEnumerable<StoreReceipt> paid)
    {
        foreach (var receipt in paid)
        {
            if (Find(receipt.Product) is not { } product)
                continue;
            listener.ProcessPurchase(
                product with { TransactionId = receipt.Transaction, Receipt = $"{receipt}", IsRestored = receipt.IsConfirmed });
        }
    }
}

/// <summary>A product as the store offers it.</summary>
public sealed record StoreProduct(string Id, ProductType Type, string Title, Picture? Icon, decimal Price, string Currency)
{
    /// <summary>Every shop window of ours is in one country.</summary>
    public static StoreProduct Of(ReferencePurchase design) =>
        new(design.Id, design.ProductType, "", design.GetSprite(), Math.Round((decimal)design.BaseCost, 2), "USD") { Design = design };

    /// <summary>In the language of the moment.</summary>
    public string Title { get => Design is null ? field : TitleOf(Design); } = Title;

    public bool IsAvailable => true;

    /// <summary>Once it is bought, the number of the sale.</summary>
    public string TransactionId { get; init; } = "";

    public string Receipt { get; init; } = "";

    /// <summary>It was bought and given before: nobody has paid now.</summary>
    public bool IsRestored { get; init; }

    ReferencePurchase? Design { get; init; }

    /// <summary>A pack of one thing says how much is in it.</summary>
    static string TitleOf(ReferencePurchase design) =>
        design.Rewards.ToList() is [{ Amount: > 1 and var amount }]
            ? $"{design.Name.Translate()}: {amount.ToFormatNumber()}"
            : design.Name.Translate();
}
