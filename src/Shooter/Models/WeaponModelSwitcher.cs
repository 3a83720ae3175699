namespace Fairground.Shooter;

/// <summary>Shows the weapon that the player has chosen, on whoever wears this. There is one weapon for each slot.</summary>
public sealed class WeaponModelSwitcher : ModelSwitcher
{
    readonly Dictionary<WeaponSlot, Model> modelsBySlot = [];
    Dictionary<WeaponClass, WeaponPoint>? points;

    /// <summary>Where weapons of each class are held.</summary>
    Dictionary<WeaponClass, WeaponPoint> Points
    {
        get
        {
            if (points is not null)
                return points;
            points = [];
            foreach (var point in Object.GetAllBelow<WeaponPoint>())
                points[point.WeaponClass] = point;
            return points;
        }
    }

    static IDataWeapons? DataWeapons => ReferenceType.Weapons.GetDatas<IDataWeapons>();

    public override Model? SetModel(params object?[] parameters)
    {
        if (parameters.Get<IWeaponEntity>() is not { } entity)
        {
            Log.Error("Weapon entity is null!", this);
            return null;
        }
        if (entity.WeaponClass == WeaponClass.None)
            return null;
        if (modelsBySlot.Remove(entity.Slot, out var former))
            former.Alive()?.DestroySelf();
        if (base.SetModel(parameters) is not { } model)
            return null;
        return modelsBySlot[entity.Slot] = model;
    }

    protected override Model? InstantiateModel(Model template)
    {
        var model = template.Copy();
        var kind = (model as ModelWeapon)?.WeaponClass ?? WeaponClass.None;
        if ((Points.GetValueOrDefault(kind) ?? Points.GetValueOrDefault(WeaponClass.AssaultRifle)) is { } point)
            model.SetParent(point.Transform, point.PointType);
        else
            model.SetParent(Transform, ModelPointType.Shop);
        return model;
    }

    protected override void OnStart()
    {
        base.OnStart();
        // One that waits for a message is told what to show.
        if (Message != Message.None)
            return;
        Join(GetBelow<IAnimatorSubscriber>());
        Join(GetBelow<AnimatorSwitcher>(alsoInactive: true));
        if (DataWeapons is not { } weapons)
            return;
        ShowCurrent();
        Listen(weapons.OnChangedCollection, ShowCurrent);
    }

    // While the player changes his mind, he keeps what he has.
    void ShowCurrent()
    {
        if (DataWeapons?.Current is { } chosen)
            Show(chosen);
    }
}
