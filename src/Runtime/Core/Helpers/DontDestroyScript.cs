namespace Fairground.Runtime;

/// <summary>Keeps its object when the scene changes.</summary>
public sealed class DontDestroyScript : Component
{
    protected override void OnWake() => Object.SurviveSceneChanges();
}
