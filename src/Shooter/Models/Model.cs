/*
 * Holds what a unit, weapon or item needs to be hung on a parent: its places by point of view, its
 * IK elements and the animator states that go with it. SetParent chooses the place and the layer;
 * the derived classes name their type and add their own parts.
 */
using System.Numerics;

namespace Fairground.Shooter;

/// <inheritdoc cref="IModel"/>
public class Model : Component, IModel
{
    public int ID { get; set; } = -1;

    /// <summary>How it sits in its parent, by who looks at it. Of several for one view the last counts.</summary>
    public List<ModelPointSettings> Settings { get; } = [];

    /// <summary>
    /// SetParent does not read this or the angles below; it takes its place from Settings.
    /// </summary>
    public Vector3 ParentPosition { get; set; } = new(-0.13f, 0, 0);

    public Vector3 ParentEulerAngles { get; set; }

    public List<IIKElement> IKElements { get; } = [];

    IReadOnlyList<IIKElement> IModel.IKElements => IKElements;

    public AnimatorStates? Controller { get; set; }

    public virtual ModelType Type => ModelType.None;

    /// <summary>
    /// The list is a new one, empty if nothing fits, so changing it leaves IKElements alone.
    /// </summary>
    public List<IIKElement> GetIKByType(IKType type) => IKElements.FindAll(element => element.Type == type);

    public void SetActive(bool value) => Object.Active = value;

    public void SetParent(Transform parent, ModelPointType type)
    {
        // Without settings for this view the model sits at the parent's origin, unturned.
        var place = Settings.FindLast(settings => settings.Type == type);
        Transform.SetParent(parent, place?.LocalPosition ?? default, place?.LocalEuler ?? default);
        // The shop view counts as remote, just like the third person.
        Object.SetLayer(type == ModelPointType.FirstPerson ? UnitLayers.LocalPlayer : UnitLayers.RemotePlayer);
    }

    /// <summary>
    /// ModelPoint calls this on its former model before it copies the next.
    /// </summary>
    public void DestroySelf() => Object.DestroyNow();
}

/// <summary>A place of a model in its parent.</summary>
public sealed record ModelPointSettings(ModelPointType Type, Vector3 LocalPosition = default, Vector3 LocalEuler = default);

/// <summary>No game uses it yet.</summary>
public sealed class ModelUnit : Model
{
    public override ModelType Type => ModelType.Unit;
}

public sealed class ModelWeapon : Model, IWeaponModel
{
    public WeaponClass WeaponClass { get; set; }

    public ModulesController ModulesController { get; set; } = new();

    IModulesController IWeaponModel.ModulesController => ModulesController;

    /// <summary>
    /// Looked up at the first reading and then remembered; while none is found, each reading looks
    /// again.
    /// </summary>
    public Animator? Animator { get => field ??= Get<Animator>(); set; }

    public override ModelType Type => ModelType.Weapon;
}

/// <summary>Something to wear.</summary>
public sealed class ModelItem : Model
{
    public CustomizeType CustomizeType { get; set; }

    public MeshDrawer? Skin { get => field ??= GetBelow<MeshDrawer>(alsoInactive: true); set; }

    public override ModelType Type => ModelType.Item;
}
