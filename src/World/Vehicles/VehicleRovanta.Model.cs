/*
 * Binds the vehicle to the model that hangs below it. SetModel swaps models and InitModel looks up
 * the parts that the other methods use, such as wheels, collider, drawer and sounds. ResetWay
 * calls FollowChoice: the player's own then listens to the table and rebuilds itself in
 * OnChangeUnits, while others only get a paint for their model. ForgetChoice ends the listening
 * when the vehicle is destroyed.
 */
using System.Numerics;

namespace Fairground.World;

// What one sees of it: its model, and for the player's own what is chosen in the garage.
public sealed partial class VehicleRovanta
{
    bool isInitModel;
    Drawer? mainRenderer;
    Collider? mainCollider;
    SoundEventPlayer? soundPlayer;
    SceneObject? skidmarks, effects;
    WheelVisual[] wheelsAll = [], wheelsForward = [];

    /// <summary>Takes another model; the one before goes back to the pool.</summary>
    public void SetModel(SceneObject? model)
    {
        if (model is null)
            return;
        if (Model is { IsDestroyed: false } last && last != model)
        {
            // InitModel turns both on again once the new model is in place.
            Object.Active = model.Active = false;
            // By themselves they have nothing to carry.
            foreach (var wheel in wheelsAll)
                wheel.SetEnabled(false);
            // Nobody could ask the pool for one without a name.
            if (last.Name.Length == 0)
                last.Destroy();
            else
                Pool?.PutIntoPool(last.Name, last.Transform);
        }
        // The same model keeps its flag and InitModel does nothing; another one clears it, so that
        // all parts are looked up anew.
        isInitModel &= Model == model;
        Model = model;
        InitModel();
    }

    public void InitModel()
    {
        if (isInitModel || Model is null)
            return;
        isInitModel = true;
        Model.Transform.SetParent(ModelParent);
        Model.Active = Object.Active = true;
        Model.Descendant("shadow_quad_5m").SetLayer(Layers.Garage);
        (skidmarks, effects) = (Model.Descendant("skidmarks"), Model.Descendant("effects"));
        if (car?.Driver is null)
            effects?.Active = false;
        wheelsAll = [.. Model.GetAllBelow<WheelVisual>(alsoInactive: true)];
        wheelsForward = Array.FindAll(wheelsAll, wheel => wheel.Forward);
        foreach (var wheel in wheelsAll)
        {
            wheel.SetEnabled(true);
            wheel.Object.SetLayer(Layers.Wheels);
        }
        mainRenderer = Model.GetBelow<Drawer>();
        mainCollider = Model.GetBelow<Collider>();
        mainCollider?.Object.Layer = Layers.Vehicle;
        mainCollider?.Surface = NormalMaterial;
        soundPlayer = Model.GetBelow<SoundEventPlayer>();
        // The new drawer has not been painted yet: with the old value kept, SetColor would take
        // the same colour for done and return.
        paint = null;
    }

    /// <summary>
    /// Undoes what Strike and Revive leave behind: free axes, other drag, the crash surface and a
    /// kinematic body. It needs the collider that InitModel finds, so the model comes first.
    /// </summary>
    public void InitRigidbody()
    {
        Body.IsKinematic = false;
        Body.Velocity = Body.AngularVelocity = Vector3.Zero;
        (Body.Drag, Body.AngularDrag) = (1, 10);
        Body.CenterOfMass = new(0, -0.1f, 0);
        // An accident has set it free.
        Body.Locked = IsMe ? BodyAxes.None : locked;
        mainCollider?.Surface = NormalMaterial;
    }

    // The player's own goes by what is chosen in the garage.

    IVehicleTable? table;
    IVehicleChoice? choice;
    Material? paint;

    void FollowChoice()
    {
        table ??= ReferenceType.Units.GetDatas<IVehicleTable>();
        if (table is null)
            return;
        if (!IsMe)
        {
            // Without a paint for this model, SetColor leaves the material that the model came
            // with.
            SetColor(table.GetPaint(Model.GetName()));
            return;
        }
        // Each ResetWay comes through here, so the handler is taken off first and not added twice.
        table.OnChangedCollection.Remove(OnChangeUnits);
        table.OnChangedCollection.Add(OnChangeUnits);
        OnChangeUnits();
    }

    public void OnChangeUnits()
    {
        if (table?.Current is not { } current || current == choice)
            return;
        // Otherwise a repaint of the vehicle chosen before would still call this one.
        choice?.OnPaintChanged.Remove(OnChangeColor);
        choice = current;
        Log.Told($"{Name.Color("cyan")} set current: {current.ReferenceId.Color("yellow")}", this);
        SetModel(ResourcesLoader?.Load<SceneObject>(current.Model)?.Copy());
        current.OnPaintChanged.Add(OnChangeColor);
        soundPlayer?.Stop();
        OnChangeColor();
        // Init shares these two clampers with the acceleration and reduction fields, so new values
        // count at once. The speed field is a clone, made again by Init.
        Settings[SettingName.Reduction].SetAll(current.Settings.ValueOf(SettingName.Reduction));
        Settings[SettingName.Accelerate].SetAll(current.Settings.ValueOf(SettingName.Accelerate));
        Settings[SettingName.Speed].Set(0, current.Settings.ValueOf(SettingName.Speed));
    }

    public void OnChangeColor() => SetColor(choice?.Paint);

    public void SetColor(Material? color)
    {
        if (color == paint)
            return;
        paint = color;
        if (paint is not null)
            mainRenderer?.Material = paint;
    }

    void ForgetChoice()
    {
        table?.OnChangedCollection.Remove(OnChangeUnits);
        choice?.OnPaintChanged.Remove(OnChangeColor);
    }
}
