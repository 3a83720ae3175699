namespace Fairground.Runtime;

// What the player has bought for good, or for as long as he pays.
public sealed partial class InAppListener
{
    /// <summary>Other platforms bring back by themselves what was bought.</summary>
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
