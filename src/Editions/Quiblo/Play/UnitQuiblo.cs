using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>The ball. One for the whole game: each level gets it in turn.</summary>
public sealed partial class UnitQuiblo : BehaviourBase
{
    /// <summary>Stands for no effect and no sound.</summary>
    const int None = -1;

    FieldQuiblo? field;
    CellQuiblo? currentCell;
    SceneObject? model;
    Routine? moveRoutine;
    DataLong? dataMoves;
    DataUnitsQuiblo? dataUnits;
    bool inputEnabled;

    /// <summary>Cells per second.</summary>
    public float Speed { get; set; } = 10;

    /// <summary>Holds the skin's model and turns to where it slides.</summary>
    public Transform? ModelRoot { get; set; }

    /// <summary>Over each newly painted cell.</summary>
    public int CellEffectId { get; set; } = None;

    public int VictoryEffectId { get; set; } = None;

    /// <summary>With each newly painted cell: the first note of a scale that rises as the row grows.</summary>
    public int CellSoundId { get; set; } = None;

    /// <summary>When a wall stops the ball.</summary>
    public int StopSoundId { get; set; } = None;

    public int VictorySoundId { get; set; } = None;

    /// <summary>Hears "victory" when the level is won.</summary>
    public Animator? Animator { get; set; }

    public bool IsSliding => moveRoutine is not null;

    protected override void OnStart()
    {
        dataUnits = ReferenceType.Units.GetDatas<DataUnitsQuiblo>();
        if (dataUnits is not null)
            Listen(dataUnits.OnChangedCollection, OnChangeUnits);
        OnChangeUnits();
    }

    protected override void OnUpdate()
    {
        if (inputEnabled)
            CheckInput(ReadInput());
    }

    public void EnableInput(bool value) => inputEnabled = value;

    public void EndGame() => inputEnabled = false;

    /// <summary>Puts the ball on a new level.</summary>
    public void StartGame(FieldQuiblo field)
    {
        dataMoves ??= ReferenceType.Longs.GetData<DataLong>(Records.Moves);
        // It may still be on its way through the old level.
        moveRoutine?.Stop();
        this.field = field;
        Log.Error($"{Name.Color("green")} start game! Field: {field.Name.Color("cyan")}", this);
        if ((field.GetStart() ?? field.GetNear(Transform.Position)) is not { } start)
            return;
        currentCell = start;
        start.SetReady(field.KeyMaterial);
        Transform.Position = Transform.Position with { Y = start.Transform.Position.Y + 1 };
        FinalMove(start);
        if (ModelRoot is not null)
            ModelRoot.Rotation = Quaternion.Identity;
    }

    /// <summary>Wears the skin that is now the player's.</summary>
    void OnChangeUnits()
    {
        model?.Destroy();
        model = null;
        if (dataUnits?.Current?.Reference is not { } skin || ResourcesLoader?.Load<SceneObject>(skin.TemplatePath) is not { } template)
            return;
        model = template.Copy((ModelRoot ?? Transform).Object);
        model.Transform.LocalPosition = Vector3.Zero;
    }
}
