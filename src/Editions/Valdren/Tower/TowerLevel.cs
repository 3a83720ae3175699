namespace Fairground.Valdren;

/// <summary>One floor of the tower, with the sign of the weapon that is forged on it.</summary>
public sealed class TowerLevel : BehaviourBase
{
    public ReferenceGetter Tower { get; init; } = Records.Tower;

    public int Level { get; set; }

    /// <summary>Those that show the weapon; without any all that are below it.</summary>
    public List<SpriteDrawer> Renderers { get; init; } = [];

    /// <summary>Door, windows and the weapon's plate.</summary>
    public Transform? Front { get; set; }

    /// <summary>The roof, while nothing stands on this floor.</summary>
    public SceneObject? Top { get; set; }

    public SceneObject? NextGrade { get; set; }

    public ReferenceTowerGradeValdren? Grade { get; private set; }

    protected override void OnStart()
    {
        Grade = Tower.GetRef<ReferenceTowerValdren>()?.Grades.Records.ElementAtOrDefault(Level);
        if (Renderers.Count == 0)
            Renderers.AddRange(Object.GetAllBelow<SpriteDrawer>(alsoInactive: true));
        if (Grade?.Weapon.GetRef<ReferenceIcon>()?.GetSprite("") is not { } sprite)
            return;
        foreach (var drawer in Renderers)
            drawer.Picture = sprite;
    }

    protected override void OnUpdate()
    {
        if (Top is not null && Top.Active != NextGrade is not { Active: true })
            Top.Active = !Top.Active;
    }
}
