namespace Fairground.Rookmere;

/// <summary>Puts the clothes of another outfit on a figure, which goes on moving as it did.</summary>
public sealed class CustomizerPellix : BehaviourBase
{
    static readonly string[] parts = [Figure.Hips, Figure.Head, Figure.LeftArm, Figure.RightArm, Figure.LeftLeg, Figure.RightLeg];

    Material? material;
    bool hq;

    /// <summary>What it wears now.</summary>
    public DataUnitPellix? DataUnit { get; private set; }

    /// <summary>Where the leader's crown would float; null for the figure itself.</summary>
    public Transform? CrownRoot { get; set; }

    /// <summary>The number of an effect that waits there out of sight; -1 for none. No game shows it yet.</summary>
    public int EffectCrownId { get; set; } = -1;

    /// <summary>The template of somebody whose clothes it wears, whatever its outfit; null for its outfit.</summary>
    public string? Own { get; set; }

    /// <param name="over">In place of the material of the clothes.</param>
    public void SetData(DataUnitPellix dataUnit, Material? over)
    {
        (DataUnit, material) = (dataUnit, over);
        Apply();
    }

    /// <param name="isHigh">Who is seen from near has more corners.</param>
    public void SetQuality(bool isHigh)
    {
        if (hq == isHigh)
            return;
        hq = isHigh;
        Apply();
    }

    protected override void OnStart()
    {
        if (EffectCrownId < 0 || Effects?.Play(EffectCrownId, Transform.Position, System.Numerics.Quaternion.Identity) is not { } crown)
            return;
        crown.Object.SetParent((CrownRoot ?? Transform).Object, keepWorldPlace: false);
        crown.Object.Active = false;
    }

    void Apply()
    {
        if (DataUnit?.Reference is not { } design)
            return;
        var path = Own ?? (hq && design.MeshHQ.Length > 0 ? design.MeshHQ : design.TemplatePath);
        if (Resources.Load<SceneObject>(path) is not { } worn)
            return;
        foreach (var part in parts)
        {
            if (Object.Descendant(part)?.Get<MeshDrawer>() is { } mine && worn.Descendant(part)?.Get<MeshDrawer>() is { } theirs)
                (mine.Mesh, mine.Material, mine.Tint) = (theirs.Mesh, material ?? theirs.Material, theirs.Tint);
        }
    }
}
