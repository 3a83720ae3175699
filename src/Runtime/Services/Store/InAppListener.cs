/*
 * Connects the store with the purchases table and the player. A loaded profile leads through Init
 * to StoreSdk.Initialize, which answers later through the IStoreListener methods; on success the
 * store is kept in the controller field, without which buying and restoring only log and return.
 * Each paid product, new or repeated, arrives in ProcessPurchase, is given unless it is already
 * known, and is confirmed once the player's files are saved. Until that confirmation the store
 * repeats it, so giving has to tolerate repeats.
 */
namespace Fairground.Runtime;

/// <summary>Sells the products of the purchases table, and gives the player what the store confirms.</summary>
public sealed class InAppListener : StaticBehaviour, IInAppListener, IStoreListener
{
    /// <summary>
    /// Null until the store has answered. Once set, a further ProfileLoaded reuses this store
    /// instead of initializing another.
    /// </summary>
    static readonly PerRun<StoreSdk?> controller = new(() => null);

    DataCollection? dataPurchases;
    /// <summary>
    /// True from the request until the store's answer, so a profile loaded in between starts no
    /// second request.
    /// </summary>
    bool isAsking;

    public override StaticType StaticType => StaticType.InAppListener;

    public bool IsInited => controller.Value is not null;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ProfileLoaded)
            Init();
        else if (message == Message.RestoreTransactions)
            RestorePurchases();
    }

    public void Init()
    {
        dataPurchases = ReferenceType.Purchases.GetDatas<DataCollection>();
        Log.Told($"{Name} Init", this);
        // The table has just been fetched anew, so a store that is already there repeats what is
        // unconfirmed, and the purchases reach this profile too.
        if (controller.Value is { } store)
            store.TellOfPurchases();
        else if (!isAsking)
            InitializePurchasing();
    }

    public IInAppItem? GetProductById(string productId)
    {
        if (controller.Value is not { } store)
        {
            Log.Error("Purchacing is not initialized yet!", this);
            return null;
        }
        if (store.Find(productId) is { } product)
            return new InAppItem(product);
        Log.Error($"Product with id '{productId}' is absent!", this);
        return null;
    }

    public void BuyPurchase(string productId)
    {
        if (controller.Value is not { } store)
        {
            Log.Info("BuyProductID FAIL. Not initialized.", this);
            return;
        }
        if (store.Find(productId) is not { IsAvailable: true } product)
        {
            Log.Info("BuyProductID: FAIL. Not purchasing product, either is not found or is not available for purchase", this);
            return;
        }
        Log.Info($"Purchasing product asychronously: '{productId}'", this);
        // Returns before anything is paid: the outcome comes later, through ProcessPurchase or
        // OnPurchaseFailed.
        store.InitiatePurchase(product);
    }

    void IStoreListener.OnInitialized(StoreSdk store)
    {
        isAsking = false;
        Log.Info($"!!!OnInitialized: PASS! Products: '{store.Products.Count}'", this);
        // Set before the event, so whoever hears it finds IsInited true, and before the store
        // tells of purchases, which it does right after this method returns: Confirm needs the
        // field.
        controller.Value = store;
        Event(Message.InAppInitialized);
        foreach (var purchase in dataPurchases?.Items.OfType<DataPurchase>() ?? [])
            purchase.SetInfo(store.Find(purchase.ReferenceId) is { } product ? new InAppItem(product) : null);
    }

    void IStoreListener.OnInitializeFailed(string reason)
    {
        isAsking = false;
        Log.Error($"OnInitializeFailed InitializationFailureReason: {reason}!", this);
    }

    void IStoreListener.ProcessPurchase(StoreProduct product)
    {
        Log.Told($"'{product.Id}' ProcessPurchase!", this);
        var purchase = dataPurchases?.GetItem<DataPurchase>(product.Id);
        // Leaving here also skips the confirmation, so an unconfirmed sale stays open and is told
        // again at a later start or profile load.
        if (purchase is null || Payer is not { } payer)
            return;
        // A known purchase gives nothing more but still goes on to Confirm, as the store may
        // repeat it only because the confirmation never came.
        if (!IsKnown(purchase, product))
        {
            purchase.Final(payer, product.TransactionId);
            // A sale that was confirmed before can still be unknown to this profile. It is then
            // given, but without the sound and without being counted as new income.
            if (!product.IsRestored)
            {
                Sounds?.Play(SoundId.BuyGems);
                Analytics?.SendPurchase(new InAppItem(product));
            }
        }
        Run(Confirm(product));
    }

    IEnumerator<Wait> Confirm(StoreProduct product)
    {
        // After a confirmation the store no longer repeats a consumable. If the game ended between
        // confirming and saving, the player would have paid for nothing, so the saving comes
        // first.
        yield return Wait.Until(() => dataPurchases is { Changed: false } && PlayerFiles.AreSafe);
        controller.Value?.Confirm(product);
    }

    void IStoreListener.OnPurchaseFailed(StoreProduct product, string reason) =>
        Log.Info($"OnPurchaseFailed: FAIL. Product: '{product.Id}', PurchaseFailureReason: {reason}", this);

    void IStoreListener.OnSubscribed(StoreProduct product)
    {
        if (dataPurchases?.GetItem<DataPurchase>(product.Id) is { } subscription)
            Run(CheckLater(subscription));
    }

    // What it brings is shown: until then the player may be told of other things.
    IEnumerator<Wait> CheckLater(DataPurchase subscription)
    {
        yield return Wait.RealSeconds(1);
        yield return Wait.Until(static () => UI?.CurrentPage is null or Page.None or Page.Base or Page.Main);
        CheckSubscribtion(subscription, result: true);
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    // A store repeats itself when it isn't sure to have been heard. What is bought once for all may come back under
    // another number, when it is restored on a new device.
    static bool IsKnown(DataPurchase purchase, StoreProduct product) =>
        purchase.Transactions?.Contains(product.TransactionId) == true
        || (product.Type != ProductType.Consumable && purchase.Count > 0);

    void InitializePurchasing()
    {
        isAsking = true;
        Log.Told("InitializePurchasing".FormatString("color:magenta"), this);
        // Rows without a ReferencePurchase are left out of the catalogue, so the store can't find
        // them and OnInitialized sets their info to null.
        StoreSdk.Initialize(this, dataPurchases?.Items.Select(purchase => purchase.Reference).OfType<ReferencePurchase>() ?? []);
    }

    // What the player has bought for good, or for as long as he pays.

    /// <summary>Whether the player has to ask for what he has bought. Other platforms bring it back by themselves.</summary>
    public static bool CanRestore => Platform.Kind is PlatformKind.IOS or PlatformKind.MacOS;

    /// <summary>Asks the store for everything that was ever bought.</summary>
    public void RestorePurchases()
    {
        if (controller.Value is not { } store)
        {
            Log.Info("RestorePurchases FAIL. Not initialized.", this);
            return;
        }
        if (!CanRestore)
        {
            Log.Info($"RestorePurchases FAIL. Not supported on this platform. Current = {Platform.Kind}", this);
            return;
        }
        Log.Info("RestorePurchases started ...", this);
        // The restored products have already gone through ProcessPurchase when this callback runs,
        // so it has nothing left to do but log.
        store.RestoreTransactions(result => Log.Info(
            $"RestorePurchases continuing: {result}. If no further messages, no purchases available to restore.", this));
    }

    /// <summary>To be told whether a subscription is active: gives what is due, or takes back what has ended.</summary>
    public void CheckSubscribtion(DataPurchase dataPurchase, bool result)
    {
        Log.Info("###DataSubscribtion", this);
        if (Payer is not { } payer)
            return;
        if (!result)
        {
            if (dataPurchase.Count > 0)
                dataPurchase.Return(payer);
            return;
        }
        // A paid subscription is checked again at each start, so Final runs only while the count
        // is 0. There is no sale at hand here, hence no transaction number.
        if (dataPurchase.Count == 0)
            dataPurchase.Final(payer, null);
        foreach (var reward in dataPurchase.GetPeriodic(payer) ?? [])
        {
            if (reward.Amount <= 0)
                continue;
            EventsQueue?.AddToQueue(
                StaticType.UI, Message.RequestPage, immediate: true, Page.CongratulationReward, Page.Main, reward);
        }
    }
}
