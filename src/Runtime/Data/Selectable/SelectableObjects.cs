namespace Fairground.Runtime;

/// <summary>One of several things of which the player has chosen one: skins, weapons, colours.</summary>
public class ReferenceSelectableObject : Reference
{
    /// <summary>New players begin with it.</summary>
    public bool IsDefault { get; set; }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("isDefault", IsDefault);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            IsDefault = data.Extract<bool>("isDefault");
    }
}

/// <inheritdoc cref="ReferenceSelectableObject"/>
public class DataSelectableObject : Data
{
    public bool IsCurrent { get; protected set; }

    public override ReferenceSelectableObject? Reference => base.Reference as ReferenceSelectableObject;

    public void SetCurrent(bool value)
    {
        if (IsCurrent == value)
            return;
        IsCurrent = value;
        Send();
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("value", IsCurrent);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        IsCurrent = data.Extract<bool>("value");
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
