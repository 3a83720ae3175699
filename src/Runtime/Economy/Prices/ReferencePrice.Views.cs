namespace Fairground.Runtime;

// What players see of a price. Where it has no looks of its own, it looks like its resource.
public abstract partial class ReferencePrice
{
    string textRight = "";

    public virtual string TextLeft { get; set; } = "";

    /// <summary>A key when it is written, the player's text when it is read.</summary>
    public virtual string TextRight { get => textRight.Translate(); set => textRight = value; }

    public virtual Color Color { get; set; } = Color.White;

    public virtual ReferenceName? ReferenceResource => ResourceId.Length == 0 ? null : Resource.GetRef<ReferenceName>();

    public override string Icon { get => base.Icon.Length > 0 ? base.Icon : ReferenceResource?.Icon ?? ""; set => base.Icon = value; }

    public override string GetIcon(params string[] additionals) =>
        base.Icon.Length > 0 ? base.GetIcon(additionals) : ReferenceResource?.GetIcon(additionals) ?? "";

    public override Picture? GetSprite(params string[] additionals) =>
        base.GetSprite(additionals) ?? ReferenceResource?.GetSprite(additionals);

    public override string GetString(params string[] parts) => ReferenceResource?.GetString(parts) ?? base.GetString(parts);

    public virtual string GetAmountString(IPayer payer) => GetAmount(payer).ToFormatNumber();
}
