namespace Fairground.Runtime;

/// <summary>Leaves out on slow machines what only looks nice. No game uses it yet.</summary>
public sealed class QualityEnabler : BehaviourBase
{
    public List<QualityEnablerSet> Sets { get; } = [];

    protected override void OnStart()
    {
        foreach (var set in Sets)
            set.Check(Display.Quality);
    }
}

/// <summary>What goes below a quality level: objects are switched off, components removed. No game uses it yet.</summary>
public sealed class QualityEnablerSet
{
    public Quality Quality { get; set; } = Quality.High;

    public List<SceneObject> GameObjects { get; } = [];

    public List<Component> Components { get; } = [];

    public void Check(Quality currentQuality)
    {
        if (currentQuality >= Quality)
            return;
        foreach (var gameObject in GameObjects)
            gameObject.Active = false;
        foreach (var component in Components)
            component.Destroy();
    }
}
