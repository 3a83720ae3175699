namespace Fairground.Rookmere;

/// <summary>The cars for sale. Which one the player has chosen is kept as its place in the list.</summary>
public sealed class AllCarSkinsConfig
{
    public required CarSkinConfig[] Skins { get; init; }

    /// <summary>An old save may name one that is gone.</summary>
    public int Current
    {
        get => Math.Clamp(Kept.Car.Value, 0, Skins.Length - 1);
        set => Kept.Car.Value = value;
    }
}
