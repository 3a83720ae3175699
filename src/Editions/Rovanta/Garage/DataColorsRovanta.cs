namespace Fairground.Rovanta;

/// <summary>What the player has of a paint.</summary>
public sealed class DataColorRovanta : DataSelectableObject
{
    [Saved("bought")]
    public bool Bought { get; private set; }

    public bool Available =>
        Bought || (ReferenceCollection as ReferenceColorsRovanta)?.Purchase.GetData<DataPurchase>() is { Count: > 0 };

    public override ReferenceColorRovanta? Reference => base.Reference as ReferenceColorRovanta;

    /// <summary>Who buys a paint wants to see it on his vehicle.</summary>
    public void Buy()
    {
        Bought = true;
        if (DataCollection is DataColorsRovanta colors)
            colors.Current = this;
        Send();
    }

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Bought |= Reference?.IsDefault ?? false;
    }

    protected override void SetDefaults()
    {
        base.SetDefaults();
        Bought = Reference?.IsDefault ?? false;
    }
}

/// <summary>The paints of one of the player's vehicles.</summary>
public sealed class DataColorsRovanta() : DataSelectableObjects<DataColorRovanta>(ReferenceType.Colors);
