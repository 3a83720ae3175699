namespace Fairground.World;

/// <summary>A part of a door's logic that has to know the leaves.</summary>
public interface IDoorPart
{
    void AddLeaf(SceneObject leaf);
}
