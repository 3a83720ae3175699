namespace Fairground.Runtime;

/// <summary>One of several cubes, of which one is in use. No game uses it yet.</summary>
public sealed class ReferenceCube : Reference
{
    public bool IsDefault { get; set; }
}

/// <summary>No game uses it yet.</summary>
public sealed class ReferenceCubes() : ReferenceTable<ReferenceCube>(ReferenceType.Cubes);

/// <summary>Whether the player uses it. No game uses it yet.</summary>
public sealed class DataCube : Data
{
    [Saved("used")]
    public bool Used { get; private set; }

    public override ReferenceCube? Reference => base.Reference as ReferenceCube;

    public void SetUse(bool value)
    {
        Used = value;
        Send();
    }

    protected override void SetDefaults() => Used = Reference?.IsDefault ?? false;
}

/// <summary>No game uses it yet.</summary>
public sealed class DataCubes() : DataTable<DataCube>(ReferenceType.Cubes)
{
    /// <summary>The one in use, else the first.</summary>
    public ReferenceCube? Current
    {
        get
        {
            var cubes = Items.Cast<DataCube>();
            return (cubes.FirstOrDefault(cube => cube.Used) ?? cubes.FirstOrDefault())?.Reference;
        }
    }
}
