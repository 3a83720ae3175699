namespace Fairground.Runtime;

/// <summary>One of several cubes, of which one is in use.</summary>
public sealed class ReferenceCube : Reference
{
    public bool IsDefault { get; set; }
}

public sealed class ReferenceCubes() : ReferenceTable<ReferenceCube>(ReferenceType.Cubes);

/// <inheritdoc cref="ReferenceCube"/>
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
