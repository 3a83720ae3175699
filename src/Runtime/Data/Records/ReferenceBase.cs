namespace Fairground.Runtime;

/// <inheritdoc cref="IReference"/>
public abstract class ReferenceBase : IReference
{
    ReferenceCollection? collection;
    Data? data;

    public virtual string Id { get; set; } = "";

    public virtual ReferenceType Type { get; set; }

    public long Order { get; set; } = -1;

    public string ClearVersion { get; set; } = "";

    public bool Draw { get; set; } = true;

    public virtual ReferenceCollection? Collection
    {
        get => collection ??= Type.GetRefs<ReferenceCollection>();
        set => collection = value;
    }

    public virtual Data? Data => data ??= Type.GetData<Data>(Id);

    /// <summary>The key of one of its texts: "resources.gold.name".</summary>
    public virtual string GetString(params string[] parts) => string.Join('.', [Id, .. parts]);

    [MustCallBase]
    public virtual Dictionary<string, object?> Serialize() => new()
    {
        ["id"] = Id,
        ["order"] = Order,
        ["type"] = (long)Type,
        ["draw"] = Draw,
    };

    [MustCallBase]
    public virtual void Deserealize(Dictionary<string, object?>? data)
    {
        if (data is null)
            return;
        Id = data.Extract<string>("id") ?? "";
        Order = data.Extract<long>("order");
        Type = (ReferenceType)data.Extract<long>("type");
        Draw = data.Extract<bool>("draw");
    }

    public override string ToString() => Id;
}
