namespace Fairground.Runtime;

/// <summary>One of several things of which the player has chosen one: skins, weapons, colours.</summary>
public class ReferenceSelectableObject : Reference
{
    /// <summary>New players begin with it.</summary>
    [Saved("isDefault")]
    public bool IsDefault { get; set; }
}

/// <inheritdoc cref="ReferenceSelectableObject"/>
public class DataSelectableObject : Data
{
    [Saved("value")]
    public bool IsCurrent { get; protected set; }

    public override ReferenceSelectableObject? Reference => base.Reference as ReferenceSelectableObject;

    public void SetCurrent(bool value)
    {
        if (IsCurrent == value)
            return;
        IsCurrent = value;
        Send();
    }

    protected override void SetDefaults() => IsCurrent = Reference?.IsDefault ?? false;
}

/// <summary>A runtime table with one choice. While there is none, it is the designers'.</summary>
public class DataSelectableObjects<T>(ReferenceType type = ReferenceType.Selectable) : DataTable<T>(type)
    where T : DataSelectableObject, new()
{
    public T? Current
    {
        get => Objects.FirstOrDefault(thing => thing.IsCurrent);
        set
        {
            foreach (var thing in Objects.ToList())
                thing.SetCurrent(thing == value);
            Send();
        }
    }

    public T? Random => GetRandom([]);

    /// <summary>One that isn't in the scene yet; null when all of them are.</summary>
    public T? GetRandom(IReadOnlyCollection<T> inScene) => Objects.Except(inScene).RandomElement();

    public override void Load(Dictionary<string, object?>? data)
    {
        base.Load(data);
        if (Current?.Reference is null && Objects.FirstOrDefault(thing => thing.Reference?.IsDefault == true) is { } choice)
            Current = choice;
    }

    protected IEnumerable<T> Objects => Items.OfType<T>();
}
