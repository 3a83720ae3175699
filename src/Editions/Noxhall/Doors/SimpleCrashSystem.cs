namespace Fairground.Noxhall;

/// <summary>Says what a thing that breaks is made of, and takes away what breaks with it.</summary>
public sealed class SimpleCrashSystem : BehaviourBase, IDoorPart
{
    public SimpleHPSystem? HpSystem { get; set; }

    public List<SceneObject> ObjectsToDisable { get; } = [];

    public bool IsWooden { get; set; }

    public void AddLeaf(SceneObject leaf) => ObjectsToDisable.Add(leaf);

    protected override void OnStart() => HpSystem?.OnDeathCallback += () => ObjectsToDisable.ForEach(thing => thing.Active = false);
}
