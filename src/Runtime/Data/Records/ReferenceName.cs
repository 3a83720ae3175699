namespace Fairground.Runtime;

/// <summary>A design record with a name for players to read.</summary>
public abstract class ReferenceName : ReferenceIcon
{
    /// <summary>The key of the name.</summary>
    public virtual string Name { get; set; } = "";

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("name", Name);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            Name = data.Extract<string>("name") ?? "";
    }
}
