using System.Numerics;

namespace Fairground.Grovil;

/// <summary>A plant of the player's: closed until its first four pieces are found, then better with each level.</summary>
public sealed class DataPlant : Data
{
    const int PartsToOpen = 4;

    /// <summary>-1 while it is closed.</summary>
    [Saved("level", Least = -1, Most = nameof(HighestLevel))]
    public int Level { get; private set; } = -1;

    /// <summary>The pieces that are found of the next level: a bit for each.</summary>
    [Saved("availability", Most = nameof(NearlyAllParts))]
    public long UnlockState { get; private set; }

    public Signal OnPartUnlocked { get; } = new();

    public Signal OnLevelUp { get; } = new();

    public override ReferencePlant? Reference => base.Reference as ReferencePlant;

    public bool Unlocked => Level >= 0;

    /// <summary>It has just been opened or risen.</summary>
    public bool Completed => Unlocked && UnlockState == 0;

    /// <summary>There is no further level.</summary>
    public bool IsFinished => PartsCount == 0;

    /// <summary>Pieces that the next level takes; 0 at the highest.</summary>
    public int PartsCount => PartsCountAt(Level);

    public int HighestLevel => Design.PlantLevelsPartsCount.Count;

    /// <summary>With the last one it rises.</summary>
    public long NearlyAllParts => (1L << PartsCount) - 2;

    public int PartsFound => BitOperations.PopCount((ulong)UnlockState);

    /// <summary>What its level makes of its bed's income: a factor.</summary>
    public float ProfitsLevelBonus => Unlocked ? Design.PlantLevelsProfitBonuses.ElementAtOrDefault(Level) + 1 : 0;

    static ReferencePlants Design => Records.Grovil.Plants.Design;

    public static int PartsCountAt(int level) => level < 0 ? PartsToOpen : Design.PlantLevelsPartsCount.ElementAtOrDefault(level);

    public void UpgradeAt(int part)
    {
        if (part >= PartsCount || IsFound(part))
            return;
        UnlockState |= 1L << part;
        CheckLevel();
        OnPartUnlocked.Raise();
        Send();
    }

    /// <summary>A piece of the next level.</summary>
    /// <param name="fromAll">Also one that was found before.</param>
    /// <param name="duplicate">It was found before, or there is none left to find.</param>
    public int GetRandomUpgradable(bool fromAll, out bool duplicate)
    {
        var parts = Enumerable.Range(0, PartsCount).Where(part => fromAll || !IsFound(part)).ToList();
        var drawn = parts.RandomElement();
        duplicate = parts.Count == 0 || IsFound(drawn);
        return drawn;
    }

    /// <summary>So many new pieces. Those that are over when the highest level is reached are paid for, as any piece found twice.</summary>
    public void UpgradeNTimes(long n)
    {
        for (; n > 0 && PartsCount > 0; n--)
            UpgradeAt(GetRandomUpgradable(fromAll: false, out _));
        if (n > 0)
            Records.Grovil.PayForDuplicates(n);
    }

    public override bool Reward(IPrice price, IPayer payer, long count)
    {
        UpgradeNTimes((long)price.GetAmount(payer, count));
        return true;
    }

    /// <summary>The first plant of a bed opens with it.</summary>
    public void ForceUnlock()
    {
        Log.Info("Force");
        if (!Unlocked)
            UnlockState = (1 << PartsToOpen) - 1;
        CheckLevel();
    }

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        CheckLevel();
    }

    protected override void SetDefaults()
    {
        UnlockState = Reference?.UnlockState ?? 0;
        CheckLevel();
    }

    bool IsFound(int part) => (UnlockState >> part & 1) != 0;

    void CheckLevel()
    {
        if (PartsCount == 0 || UnlockState != (1L << PartsCount) - 1)
            return;
        Level++;
        Log.Info($"levelup {Reference?.Name}");
        UnlockState = 0;
        Send();
        OnLevelUp.Raise();
    }
}
