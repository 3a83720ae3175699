namespace Fairground.Shooter;

/// <summary>A place for the model of a weapon: it holds one at a time.</summary>
public class ModelPoint : Component
{
    IModel? currentModel;

    public ModelPointType PointType { get; set; }

    /// <summary>Null when there is no such model; the former one then stays.</summary>
    public IModel? InstantiateModel(IWeaponEntity entity)
    {
        var path = $"Models/Weapons/{entity.Subfolder}/{entity.TemplateBase}";
        if (BehaviourBase.ResourcesLoader?.Load<Model>(path) is not { } template)
        {
            Log.Error($"{Name} path: {path} - not found!", this);
            return null;
        }
        currentModel.Alive()?.DestroySelf();
        currentModel = template.Copy();
        currentModel.SetParent(Transform, PointType);
        Log.Info($"{Name} path: {entity.TemplateBase}{" - instantiated!".Color("cyan")}", this);
        return currentModel;
    }
}

/// <summary>A place for weapons of one class.</summary>
public sealed class WeaponPoint : ModelPoint
{
    public WeaponClass WeaponClass { get; set; }
}
