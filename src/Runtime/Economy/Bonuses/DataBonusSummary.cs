namespace Fairground.Runtime;

/// <summary>One of the things that change a number of the player's.</summary>
public sealed class DataBonusInfo
{
    Data? data;

    public DataBonusInfo() { }

    public DataBonusInfo(ReferenceType type, string id) => (Type, Id) = (type, id);

    public DataBonusInfo(Record record) : this(record.Type, record.Id) { }

    public ReferenceType Type { get; set; } = ReferenceType.PermatentBonuses;

    public string Id { get; set; } = "permanentBonuses.trackEarning";

    [NotAuthored]
    public Action? OnChanged { get; set; }

    public void Init() => Data?.OnChangedItem.Add(() => OnChanged?.Invoke());

    public float GetBonus(SettingName setting) => Data?.GetBonus(setting) ?? 0;

    Data? Data => data ??= Type.GetNamed<Data>(Id);
}

/// <summary>
/// What several bonuses together make of a number: a factor to multiply it with. Its owner calls
/// <see cref="Init"/> once, to hear of changes.
/// </summary>
public sealed class DataBonusSummary
{
    public SettingName SettingName { get; set; } = SettingName.Earning;

    public DataBonusInfo[] Bonuses { get; set; } = [];

    /// <summary>Added to each bonus, so that 0.2 becomes a factor of 1.2.</summary>
    public float Addition { get; set; } = 1;

    /// <summary>Multiplies the bonuses with each other in place of adding them up.</summary>
    public bool Multiply { get; set; } = true;

    [NotAuthored]
    public Action? OnChanged { get; set; }

    public float Bonus
    {
        get
        {
            var result = 1f;
            foreach (var source in Bonuses)
            {
                var bonus = Addition + source.GetBonus(SettingName);
                result = Multiply ? result * bonus : result + bonus;
            }
            return result;
        }
    }

    public void Init()
    {
        foreach (var source in Bonuses)
        {
            source.OnChanged += () => OnChanged?.Invoke();
            source.Init();
        }
    }
}
