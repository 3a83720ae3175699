namespace Fairground.Grovil;

/// <summary>A bed as it is seen.</summary>
public interface IItemSlot
{
    /// <summary>Null for an empty bed.</summary>
    DataPlant? DataPlant { get; }

    void ChangeMode(GardenMode mode);

    void ChangePCMMode(PlantCountMode mode);

    /// <summary>Shows the experience that was found here.</summary>
    void SpawnExp();

    /// <summary>Shows the box that was found here.</summary>
    void SpawnBox();
}
