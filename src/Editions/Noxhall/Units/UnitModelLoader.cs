/*
 * Takes the model that the unit's data names from the pool, puts it in place of the former one and
 * then calls OnModelLoaded, so a listener has to subscribe before Init.
 */
namespace Fairground.Noxhall;

/// <summary>Brings what one sees of a unit, and hangs it below itself.</summary>
public class UnitModelLoader : BehaviourBase
{
    [NotAuthored]
    public Action? OnModelLoaded { get; set; }

    [NotAuthored]
    public SceneObject? CurrentModel { get; private set; }

    [NotAuthored]
    public DataSelectableObject? DataUnit { get; set; }

    [NotAuthored]
    public bool IsMe { get; set; }

    public void Init(bool isMe, DataSelectableObject? dataUnit)
    {
        (IsMe, DataUnit) = (isMe, dataUnit);
        OnChangeUnits();
    }

    public void OnChangeUnits()
    {
        // Without data, a pool or a found template the former model stays and nobody is called.
        if (DataUnit?.Reference is { } design && Pool?.Get<Transform>(design.Id, design.TemplatePath) is { } model)
            SetModel(model.Object);
    }

    public void SetModel(SceneObject model)
    {
        CurrentModel?.Destroy();
        CurrentModel = model;
        model.SetParent(Object, keepWorldPlace: false);
        // Comes last, because UnitAnimatorController reads CurrentModel in its handler.
        OnModelLoaded?.Invoke();
    }
}

/// <inheritdoc/>
public sealed class UnitModelLoaderNoxhall : UnitModelLoader;
