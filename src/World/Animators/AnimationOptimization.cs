namespace Fairground.World;

/// <summary>Where the camera steps far back, every second unit stops moving its limbs: nobody notices.</summary>
public sealed class AnimationOptimization : StaticBehaviour, IAnimationController
{
    readonly List<Component> animations = [];
    bool allAnimationsEnabled = true;

    /// <summary>Off where the camera never steps back that far.</summary>
    public bool EnableOptimization { get; set; } = true;

    public override StaticType StaticType => StaticType.AnimationController;

    public void AddAnimation(Component animation)
    {
        animations.Add(animation);
        if (EnableOptimization)
            animation.Enabled = allAnimationsEnabled || animations.Count % 2 == 0;
    }

    public void RemoveAnimation(Component animation) => animations.Remove(animation);

    public void EnableAllAnimations(bool value)
    {
        foreach (var animation in animations)
            animation.Enabled = value;
    }

    /// <summary>With false every second one stops, with true all go on.</summary>
    public void EnableHalfAnimatons(bool value)
    {
        if (value == allAnimationsEnabled || (!value && !EnableOptimization))
            return;
        allAnimationsEnabled = value;
        Log.Told($"Enable all animations: {allAnimationsEnabled}; {animations.Count}", this);
        for (var i = 0; i < animations.Count; i++)
            animations[i].Enabled = allAnimationsEnabled || i % 2 == 0;
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.ZoomPercent)
            EnableHalfAnimatons(parameters.Get<bool>());
    }

    [MustCallBase]
    protected override void OnStart() => this.Hear(StaticType.MainCamera);
}
