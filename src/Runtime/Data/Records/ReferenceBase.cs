/*
 * Gives design records their stored properties and their way into a dictionary and back, which
 * runs through SavedMembers; subclasses that store more extend Serialize and Deserealize and call
 * the base. The table and the player's data are looked up by type and id at first use.
 */
namespace Fairground.Runtime;

/// <inheritdoc cref="IReference"/>
public abstract class ReferenceBase : IReference
{
    ReferenceCollection? collection;
    Data? data;

    [Saved("id")]
    public virtual string Id { get; set; } = "";

    [Saved("type")]
    public virtual ReferenceType Type { get; set; }

    [Saved("order")]
    public long Order { get; set; } = -1;

    public string ClearVersion { get; set; } = "";

    [Saved("draw")]
    public bool Draw { get; set; } = true;

    public virtual ReferenceCollection? Collection
    {
        get => collection ??= Type.GetRefs<ReferenceCollection>();
        set => collection = value;
    }

    /// <summary>
    /// Kept once found, so a later change of Id or Type has no effect on it; while the lookup gives
    /// null, the next call tries again.
    /// </summary>
    public virtual Data? Data => data ??= Type.GetData<Data>(Id);

    /// <summary>The key of one of its texts: "resources.gold.name".</summary>
    public virtual string GetString(params string[] parts) => string.Join('.', [Id, .. parts]);

    [MustCallBase]
    public virtual Dictionary<string, object?> Serialize()
    {
        var data = new Dictionary<string, object?>();
        SavedMembers.Write(this, data);
        return data;
    }

    [MustCallBase]
    public virtual void Deserealize(Dictionary<string, object?>? data)
    {
        if (data is not null)
            SavedMembers.Read(this, data);
    }

    public override string ToString() => Id;
}
