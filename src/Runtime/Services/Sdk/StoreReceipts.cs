using System.Text.Json;

namespace Fairground.Runtime;

/// <summary>A sale. The store repeats an unconfirmed one until the game has heard of it.</summary>
sealed record StoreReceipt(string Product, string Transaction, bool IsConfirmed);

/// <summary>What was ever bought here: the store outlives the player's files, as a real one does.</summary>
sealed class StoreReceipts
{
    const string Account = "purchases";

    static readonly PerRun<ServerFolder?> folder = new(() => null);

    readonly List<StoreReceipt> receipts = Read();

    /// <summary>A test hands it to its next run.</summary>
    internal static ServerFolder Folder
    {
        get => folder.Value ??= ServerFolder.Of("store");
        set => folder.Value = value;
    }

    public IReadOnlyList<StoreReceipt> All => receipts;

    public StoreReceipt? Of(string product) => receipts.FindLast(receipt => receipt.Product == product);

    public StoreReceipt Add(string product)
    {
        var receipt = new StoreReceipt(product, $"{Guid.NewGuid():N}", IsConfirmed: false);
        receipts.Add(receipt);
        Write();
        return receipt;
    }

    public void Confirm(string transaction)
    {
        var index = receipts.FindIndex(receipt => receipt.Transaction == transaction && !receipt.IsConfirmed);
        if (index < 0)
            return;
        receipts[index] = receipts[index] with { IsConfirmed = true };
        Write();
    }

    static List<StoreReceipt> Read()
    {
        if (Folder.Read(Account) is not { } text)
            return [];
        try
        {
            return [.. JsonSerializer.Deserialize<List<StoreReceipt?>>(text)?.OfType<StoreReceipt>() ?? []];
        }
        catch (JsonException e)
        {
            Log.Error($"The store's receipts can't be read and begin anew: {e.Message}");
            return [];
        }
    }

    void Write() => Folder.Write(Account, JsonSerializer.Serialize(receipts));
}
