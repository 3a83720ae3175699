namespace Fairground.World;

/// <summary>
/// Takes over somebody else's pose, in place of moving its limbs by itself: many alike cost hardly more than one.
/// No game uses it yet.
/// </summary>
public sealed class AnimationCloner : BehaviourBase, IUpdatable
{
    IReadOnlyList<Transform> receiveBones = [];
    long frame;

    /// <summary>Its own, which rests meanwhile.</summary>
    public Animator? Animation { get; set; }

    /// <summary>Out of sight it copies nothing.</summary>
    public Drawer? Renderer { get; set; }

    /// <summary>In the order in which the other one names his.</summary>
    public List<Transform> Bones { get; } = [];

    public void Receive(IReadOnlyList<Transform> bones)
    {
        receiveBones = bones;
        Animation?.Enabled = false;
    }

    /// <summary>Moves by itself again.</summary>
    public void Clear()
    {
        receiveBones = [];
        Animation?.Enabled = true;
    }

    /// <summary>Others copy it, so it can't copy anybody.</summary>
    public void SetMain() => Clear();

    /// <summary>Whoever it copied is gone.</summary>
    public void OnDestroyParent() => receiveBones = [];

    public void AddToManager() => UpdateSystem?.AddUpdatable(this);

    public void RemoveFromManager() => UpdateSystem?.RemoveUpdatable(this);

    public void Upd(float deltaTime)
    {
        if (receiveBones.Count == 0 || receiveBones.Count != Bones.Count || frame++ % 2 != 0 || Renderer is { WasSeen: false })
            return;
        for (var i = 0; i < Bones.Count; i++)
        {
            if (receiveBones[i].IsAlive())
                Bones[i].LocalRotation = receiveBones[i].LocalRotation;
        }
    }

    protected override void OnStart()
    {
        // Half of them copy on the other frames.
        frame = Chance.Range(0, 2);
        AddToManager();
    }

    protected override void OnDestroy() => RemoveFromManager();
}
