namespace Fairground.Rookmere;

/// <summary>Puts the clothes of another outfit on a figure, which goes on moving as it did.</summary>
public sealed class CustomizerPellix : BehaviourBase
{
    static readonly string[] parts = [Figure.Hips, Figure.Head, Figure.LeftArm, Figure.RightArm, Figure.LeftLeg, Figure.RightLeg];

    /// <summary>What it wears now.</summary>
    public DataUnitPellix? DataUnit { get; private set; }

    /// <param name="material">In place of that of the clothes.</param>
    public void SetData(DataUnitPellix dataUnit, Material? material)
    {
        DataUnit = dataUnit;
        if (dataUnit.Reference is not { } design || Resources.Load<SceneObject>(design.TemplatePath) is not { } worn)
            return;
        foreach (var part in parts)
        {
            if (Object.Descendant(part)?.Get<MeshDrawer>() is { } mine && worn.Descendant(part)?.Get<MeshDrawer>() is { } theirs)
                (mine.Mesh, mine.Material, mine.Tint) = (theirs.Mesh, material ?? theirs.Material, theirs.Tint);
        }
    }
}
