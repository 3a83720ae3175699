namespace Fairground.Fusemark;

/// <summary>What a box can have in it.</summary>
public sealed class CaseItemGenerationSettings : Reference
{
    public CaseItemGenerationSettings() { }

    public CaseItemGenerationSettings(long level, long weight) => (Level, Weight) = (level, weight);

    /// <summary>The ship's.</summary>
    [Saved("level")]
    public long Level { get; set; } = 1;

    [Saved("weight")]
    public long Weight { get; set; } = 1;

    public override string Id { get => $"Unit {Level} = {Weight}"; set { } }

    public override string Name { get => Id; set { } }
}

/// <summary>How the harbour goes while a ship of that level is the player's best.</summary>
public sealed class ReferenceSettingsUnitLevel : Reference
{
    [Saved("maxUnitLevel")]
    public long Level { get; set; } = 1;

    /// <summary>Seconds between two boxes.</summary>
    [Saved("usualTimer")]
    public long UsualTimer { get; set; } = 20;

    /// <summary>The level of the ship that one touch buys.</summary>
    [Saved("fastBuyLevel")]
    public long FastBuyLevel { get; set; } = 1;

    public CaseItemGenerationSettings[] CasesUsual { get; init; } = [];

    public CaseItemGenerationSettings[] CasesGold { get; init; } = [];

    /// <summary>Boxes come.</summary>
    public bool GeneratorEnabled { get; set; } = true;

    /// <summary>The helicopter comes.</summary>
    public bool RandomBonusEnabled { get; set; } = true;

    /// <summary>Draws what is in a box; null where nothing is.</summary>
    public CaseItemGenerationSettings? Generate(bool gold)
    {
        var cases = gold ? CasesGold : CasesUsual;
        var left = cases.Sum(static one => one.Weight);
        var draw = Chance.Range(0f, left);
        foreach (var one in cases)
        {
            left -= one.Weight;
            if (draw >= left)
                return one;
        }
        return cases.FirstOrDefault();
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("casesUsual", CasesUsual.Select(object? (one) => one.Serialize()).ToList())
        .With("casesGold", CasesGold.Select(object? (one) => one.Serialize()).ToList());

    /// <summary>A list has no more entries than were authored.</summary>
    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Read(CasesGold, data, "casesGold");
        Read(CasesUsual, data, "casesUsual");
    }

    static void Read(CaseItemGenerationSettings[] cases, Dictionary<string, object?>? data, string key)
    {
        foreach (var (one, stored) in cases.Zip(data.Extract<List<object?>>(key) ?? []))
            one.Deserealize(stored as Dictionary<string, object?>);
    }
}

public sealed class ReferenceSettingsUnitLevels() : ReferenceTable<ReferenceSettingsUnitLevel>(ReferenceType.LevelSettings)
{
    Dictionary<long, ReferenceSettingsUnitLevel>? itemsByLevel;

    public IReadOnlyDictionary<long, ReferenceSettingsUnitLevel> ItemsByLevel =>
        itemsByLevel ??= Records.ToDictionary(static settings => settings.Level);

    protected override void Forget()
    {
        base.Forget();
        itemsByLevel = null;
    }
}

/// <summary>Finds what counts for the player's best ship.</summary>
public static class ReferenceSettingsLevelHelper
{
    /// <summary>Null only before the profile is there.</summary>
    public static ReferenceSettingsUnitLevel? CurrentSettings
    {
        get
        {
            var all = ReferenceType.LevelSettings.GetRefs<ReferenceSettingsUnitLevels>()?.ItemsByLevel;
            var best = Records.Units.Data?.CurrentUnit?.Level ?? 1;
            return all?.GetValueOrDefault(best) ?? all?.GetValueOrDefault(1);
        }
    }

    public static string MaxUnitId => IdOf(CurrentSettings?.Level);

    public static string CurrentFastBuyUnitId => IdOf(CurrentSettings?.FastBuyLevel);

    static string IdOf(long? level) => Records.UnitId(level ?? 1);
}
