namespace Fairground.Rookmere;

/// <summary>All that there is to collect of a kind. Each group has one thing in use.</summary>
public abstract class DataObjectsPellix(ReferenceType type) : DataSelectableObjects<DataObjectPellix>(type)
{
    public DataObjectPellix? GetCurrent(ObjectGroup group) => Of(group).FirstOrDefault(thing => thing.IsCurrent);

    /// <summary>In place of the one of its group. Other groups keep theirs.</summary>
    public void SetCurrent(DataObjectPellix chosen)
    {
        if (chosen.Reference is not { } design)
            return;
        // It comes first: whoever listens never finds that nothing is in use.
        chosen.SetCurrent(true);
        foreach (var thing in Of(design.ObjectGroup).ToList())
            thing.SetCurrent(thing == chosen);
        Send();
    }

    /// <summary>The last one of the table first.</summary>
    public List<DataObjectPellix> GetItems(ObjectGroup group) => [.. Of(group).Reverse()];

    /// <summary>Null when the group has none.</summary>
    public DataObjectPellix? GetRandom(ObjectGroup group) => Of(group).ToList().RandomElement();

    /// <summary>The player's level from which on he can buy it. Effects have none.</summary>
    public virtual int LevelOf(DataObjectPellix thing) => 0;

    public bool IsLocked(DataObjectPellix thing) => ExpSystem.Level > 0 && LevelOf(thing) > ExpSystem.Level;

    IEnumerable<DataObjectPellix> Of(ObjectGroup group) => Objects.Where(thing => thing.Reference?.ObjectGroup == group);
}

/// <summary>The player's outfits.</summary>
public sealed class DataUnitsPellix() : DataObjectsPellix(ReferenceType.Units)
{
    public new DataUnitPellix? Current => base.Current as DataUnitPellix;

    /// <summary>Of townspeople.</summary>
    public DataUnitPellix? Neutral => Units.FirstOrDefault(unit => unit.Reference?.IsNeutral == true);

    public DataUnitPellix? Cop => Units.FirstOrDefault(unit => unit.Reference?.IsCop == true);

    public new DataUnitPellix? Random => base.Random as DataUnitPellix;

    IEnumerable<DataUnitPellix> Units => Objects.OfType<DataUnitPellix>();

    public DataUnitPellix GetItem(int index) => (DataUnitPellix)Items[index];

    /// <summary>Its place among all of them.</summary>
    public override int LevelOf(DataObjectPellix thing)
    {
        var sorted = ItemsSorted;
        for (var i = 0; i < sorted.Count; i++)
        {
            if (sorted[i] == thing)
                return i;
        }
        return 0;
    }

    /// <summary>One that nobody wears yet; null when all are worn.</summary>
    public DataUnitPellix? GetRandom(IReadOnlyCollection<DataUnitPellix> inScene) => Units.Except(inScene).ToList().RandomElement();

    protected override DataObjectPellix Make() => new DataUnitPellix();
}

/// <summary>The player's effects.</summary>
public sealed class DataEffectsPellix() : DataObjectsPellix(ReferenceType.Effects)
{
    public new DataEffectPellix? Current => base.Current as DataEffectPellix;

    public new DataEffectPellix? GetCurrent(ObjectGroup group) => base.GetCurrent(group) as DataEffectPellix;

    public new DataEffectPellix? GetRandom(ObjectGroup group) => base.GetRandom(group) as DataEffectPellix;

    protected override DataObjectPellix Make() => new DataEffectPellix();
}
