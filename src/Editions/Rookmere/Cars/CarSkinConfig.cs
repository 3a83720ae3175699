namespace Fairground.Rookmere;

/// <summary>A car for sale.</summary>
/// <param name="Name">Of its model, and of what is remembered about it.</param>
/// <param name="Price">In money.</param>
public sealed record CarSkinConfig(string Name, string SkinName, int Price)
{
    public SceneObject? Skin => Resources.Load<SceneObject>(CarModels.Folder + Name);

    public bool IsOwned
    {
        get => Kept.HasCar(Name).Value == 1;
        set => Kept.HasCar(Name).Value = value ? 1 : 0;
    }
}
