namespace Fairground.Rookmere;

/// <summary>Dresses a person in an outfit.</summary>
public sealed class CustomizerPellix : BehaviourBase
{
    Material? material;
    Transform? crown;

    /// <summary>What is dressed; without one, the object itself.</summary>
    public SceneObject? Model { get; set; }

    /// <summary>Where the winner's crown floats.</summary>
    public Transform? CrownRoot { get; set; }

    /// <summary>The effect that it is; -1 for none.</summary>
    public int EffectCrownId { get; set; } = -1;

    public DataUnitPellix? DataUnit { get; private set; }

    /// <param name="teamMaterial">Null for the outfit's own colours.</param>
    public void SetData(DataUnitPellix dataUnit, Material? teamMaterial)
    {
        DataUnit = dataUnit;
        material = teamMaterial;
        Apply();
    }

    protected override void OnStart()
    {
        if (EffectCrownId < 0 || CrownRoot is null)
            return;
        crown = Effects?.Play(EffectCrownId, Transform.Position, Transform.Rotation);
        crown?.Object.Get<PutIntoPullByTimer>()?.Enabled = false;
        crown?.Object.SetParent(CrownRoot.Object, keepWorldPlace: false);
        crown?.Object.Active = false;
    }

    SceneObject Whole => Model ?? Object;

    void Apply()
    {
        if (DataUnit?.Reference is not { } outfit)
            return;
        Whole.Wear(outfit.TemplatePath);
        if ((material ?? outfit.Material) is not { } painted)
            return;
        foreach (var drawer in Whole.GetAllBelow<MeshDrawer>(alsoInactive: true))
            drawer.Material = painted;
    }
}
