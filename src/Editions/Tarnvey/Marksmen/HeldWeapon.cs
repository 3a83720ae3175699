using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Puts into the player's own hands what his unit holds, and lets them do with it what the unit does.</summary>
public sealed class HeldWeapon : ModelSwitcher
{
    WeaponBehavior? weapon;
    Transform? barrel;
    Model? model;

    public HandsAnimator? Hands { get; set; }

    public override bool Check(Message message, params object?[] parameters) =>
        message == Message.WeaponChase && parameters.Get<IWeaponBehaviour>() is not null;

    public override Model? SetModel(params object?[] parameters)
    {
        Release();
        weapon = parameters.Get<IWeaponBehaviour>() as WeaponBehavior;
        if (weapon is null || Hands?.RightPoint is not { } hand)
            return null;
        var template = Resources.Load<Model>($"Models/Weapons/Primary/{weapon.Name}");
        model = template?.Copy() ?? ModelOf(weapon);
        RightHand?.Mesh = template is null ? OwnHands.Fist : OwnHands.RightPalm;
        model.SetParent(hand, ModelPointType.FirstPerson);
        foreach (var listener in Listeners)
            weapon.AddSubscriber(listener);
        // One sees the flash at the end of this barrel.
        barrel = weapon.Weapon?.Point;
        if (model.Object.Descendant("Muzzle") is { } muzzle)
            weapon.Weapon?.SetPoint(muzzle.Transform);
        if (weapon.GetAbove<Marksman>() is { } body)
            Dress(body);
        return model;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.WeaponUsed)
            Work();
        else
            base.Reaction(message, parameters);
        if (message == Message.WeaponChase)
            Hands?.Play(HandsAnimationType.Take);
    }

    protected override void OnStart()
    {
        base.OnStart();
        Join(Hands);
        if (GameManager?.Current?.WeaponSwitcher?.CurrentWeapon is { } present)
            Reaction(Message.WeaponChase, present);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Release();
    }

    IEnumerable<ISubscriber> Listeners =>
        new ISubscriber?[] { Hands, GetBelow<IIKController>(), GetBelow<AnimatorHands>(alsoInactive: true), this }.OfType<ISubscriber>();

    MeshDrawer? RightHand =>
        Object.GetAllBelow<Limb>().Find(static limb => limb.Goal == IKGoal.RightHand)?.Hand?.Get<MeshDrawer>();

    // A bolt wants to be worked after each shot, and a blade to be swung.
    void Work()
    {
        Hands?.PlayWeaponAnimation(HandMoves.Bolt);
        if (weapon?.Weapon is MeleeWeapon)
            Hands?.Play(HandsAnimationType.Fire);
    }

    // His sleeves are those of his jacket. What he has just taken is hidden like the rest of him.
    void Dress(Marksman body)
    {
        body.IsSeenThrough = true;
        if (body.Object.Descendant(Bones.Hips)?.Get<MeshDrawer>()?.Material.Texture is not { } cloth)
            return;
        foreach (var limb in Object.GetAllBelow<Limb>())
        {
            limb.Get<MeshDrawer>()?.OwnMaterial.Texture = cloth;
            limb.Hand?.Get<MeshDrawer>()?.OwnMaterial.Texture = cloth;
        }
        // What is thrown brings an arm with it.
        foreach (var part in model?.GetBelow<AnimatorHands>(alsoInactive: true)?.Object.GetAllBelow<MeshDrawer>(alsoInactive: true) ?? [])
            part.OwnMaterial.Texture = cloth;
    }

    // What has no model for the hands is shown as it is, and held by its handle. Short things are held in one hand.
    static Model ModelOf(WeaponBehavior weapon)
    {
        const float isLong = 0.45f, behindHand = 0.3f, slant = 14;
        var mesh = weapon.Get<MeshDrawer>()?.Mesh;
        var left = mesh?.Bounds.Max.Z > isLong && weapon.Weapon is not MeleeWeapon
            ? new SceneObject("LeftHand", new(-0.01f, -0.03f, 0.24f))
            : null;
        var right = new SceneObject("RightHand", weapon.Object.Child($"{IKGoal.RightHand}")?.Transform.LocalPosition ?? default);
        // The handle of what fires stands upright, and leans back a little.
        if (weapon.Weapon is not MeleeWeapon)
            right.Transform.LocalEulerAngles = new(-90 + slant, 0, 0);
        var plain = new ModelWeapon
        {
            Controller = HandMoves.Plain(left?.Transform.LocalPosition),
            ParentPosition = new(0.02f, -0.04f, 0.08f),
        };
        // What reaches far back would fill the picture.
        if (mesh is not null)
            plain.ParentPosition += MathF.Max(0, -mesh.Bounds.Min.Z - behindHand) * Vector3.UnitZ;
        foreach (var (goal, place) in new[] { (IKGoal.RightHand, right), (IKGoal.LeftHand, left) })
        {
            if (place is not null)
                plain.IKElements.Add(new IKElement { Goal = goal, TargetPosition = place.Transform, Type = IKType.FirstPerson });
        }
        var shape = new SceneObject(weapon.Name) { plain, right, left };
        if (mesh is not null)
            shape.Add(mesh);
        Scenes.Main.Add(shape);
        return plain;
    }

    void Release()
    {
        // The hands may have had a part of it just now.
        Hands?.SetCage();
        Hands?.SetBolt();
        model.Alive()?.DestroySelf();
        if (weapon.Alive() is not { } former)
            return;
        foreach (var listener in Listeners)
            former.Subscribers.Remove(listener);
        if (barrel.Alive() is { } end)
            former.Weapon?.SetPoint(end);
    }
}
