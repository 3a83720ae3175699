namespace Fairground.Shooter;

/// <summary>Lets the loose parts of a unit fly off when it is destroyed, and puts them back when it returns.</summary>
public sealed class Detonator : BehaviourBase, ISubscriber
{
    const float Mass = 300, Force = 150_000, Radius = 10, Scatter = 3;

    /// <summary>In radians a second, at most.</summary>
    const float Tumble = 7;

    readonly List<Transform> baseTransforms = [];

    /// <summary>What one drives into is not loose: their colliders are off until they fly.</summary>
    public List<Collider> Parts { get; } = [];

    /// <summary>From 0 to 1, for each part.</summary>
    public float Probability { get; set; } = 1;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Destroy)
            Detonate();
        else if (message == Message.Respawn)
            Restore();
    }

    public void Detonate()
    {
        foreach (var part in Parts)
        {
            if (Chance.Value <= Probability)
                BlowOff(part);
        }
    }

    public void Restore()
    {
        foreach (var (part, place) in Parts.Zip(baseTransforms))
        {
            part.Enabled = false;
            part.Get<Body>()?.DestroyNow();
            part.Object.SetParent(place.Object.Parent);
            (part.Transform.LocalPosition, part.Transform.LocalRotation) = (place.LocalPosition, place.LocalRotation);
            part.Object.Layer = Layers.Unit;
        }
    }

    protected override void OnStart()
    {
        if (Get<HitPointsSystem>() is { } life)
            life.Subscribers.Add(this, life);
        foreach (var part in Parts)
        {
            var place = new SceneObject($"{part.Name} Base", part.Transform.LocalPosition);
            place.Transform.LocalRotation = part.Transform.LocalRotation;
            part.Object.Parent!.Add(place);
            baseTransforms.Add(place.Transform);
        }
    }

    // What has flown off hangs somewhere else by now.
    protected override void OnDestroy()
    {
        foreach (var part in Parts)
            part.Alive()?.Object.Destroy();
    }

    void BlowOff(Collider part)
    {
        part.Enabled = true;
        part.Object.SetParent((Effects as Effects)?.Container.Object);
        part.Object.Layer = Layers.ParallelWorld;
        var body = part.Object.GetOrAdd<Body>();
        body.Mass = Mass;
        body.Strike(Transform.Position + Scatter * Chance.InsideSphere(), Force * Time.Step, Radius);
        body.AngularVelocity = Tumble * Chance.InsideSphere();
    }
}

/// <summary>Is there for as long as somebody fires.</summary>
public sealed class ObjectActivator : Component, ISubscriber
{
    public WeaponBehavior? WeaponBehavior { get; set; }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Button && parameters.Get<ButtonKey>() == ButtonKey.Fire1)
            Object.Active = parameters.Get<ButtonMode>() != ButtonMode.Up;
    }

    protected override void OnStart()
    {
        WeaponBehavior?.AddSubscriber(this);
        Object.Active = false;
    }
}
