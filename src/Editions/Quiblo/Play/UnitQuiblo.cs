using System.Numerics;

namespace Fairground.Quiblo;

/// <summary>The ball. One for the whole game: each level gets it in turn.</summary>
public sealed class UnitQuiblo : BehaviourBase
{
    /// <summary>Stands for no effect and no sound.</summary>
    const int None = -1;

    /// <summary>
    /// Hands tremble when they press and when they stop. What is shorter than this part of the window's shorter side
    /// doesn't say yet where the finger goes.
    /// </summary>
    const float Tremble = 0.01f;

    const long StopPulse = 50;
    const long VictoryPulse = 300;
    const float SquashSeconds = 0.05f;
    const float Squash = 0.2f;

    /// <summary>A row begins on any of so many.</summary>
    const int FirstNotes = 5;

    FieldQuiblo? field;
    CellQuiblo? currentCell;
    SceneObject? model;
    Routine? moveRoutine;
    DataLong? dataMoves;
    DataUnitsQuiblo? dataUnits;
    bool inputEnabled;

    bool isOnControl;
    Vector2 pulled;

    int paintedInRow;

    /// <summary>Cells per second.</summary>
    public float Speed { get; set; } = 10;

    /// <summary>Holds the skin's model and turns to where it slides.</summary>
    public Transform? ModelRoot { get; set; }

    /// <summary>Over each newly painted cell.</summary>
    public int CellEffectId { get; set; } = None;

    public int VictoryEffectId { get; set; } = None;

    /// <summary>One with each newly painted cell. A row of cells climbs through them and stays at the last.</summary>
    public IReadOnlyList<int> CellSoundIds { get; set; } = [];

    /// <summary>When a wall stops the ball.</summary>
    public int StopSoundId { get; set; } = None;

    public int VictorySoundId { get; set; } = None;

    /// <summary>Hears "victory" when the level is won.</summary>
    public Animator? Animator { get; set; }

    /// <summary>Somebody pushes the ball while it isn't his to move.</summary>
    public Signal Pushed { get; } = new();

    public bool IsSliding => moveRoutine is not null;

    protected override void OnStart()
    {
        dataUnits = Records.Skins.Data;
        if (dataUnits is not null)
            Listen(dataUnits.OnChangedCollection, OnChangeUnits);
        OnChangeUnits();
    }

    protected override void OnUpdate()
    {
        var input = ReadInput();
        if (!inputEnabled && input != Vector2.Zero)
            Pushed.Raise();
        if (inputEnabled)
            CheckInput(input);
    }

    public void EnableInput(bool value) => inputEnabled = value;

    public void EndGame() => inputEnabled = false;

    /// <summary>Puts the ball on a new level.</summary>
    public void StartGame(FieldQuiblo field)
    {
        dataMoves ??= Records.Moves.Data;
        // It may still be on its way through the old level.
        moveRoutine?.Stop();
        this.field = field;
        Log.Told($"{Name.Color("green")} start game! Field: {field.Name.Color("cyan")}", this);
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

    // What moves the ball: a finger, the mouse or the arrow keys.

    /// <summary>Whatever the finger does counts; of its two directions the stronger.</summary>
    public void CheckInput(Vector2 input)
    {
        if (input == Vector2.Zero)
            return;
        if (MathF.Abs(input.X) > MathF.Abs(input.Y))
            Move(input.X > 0 ? "right" : "left");
        else
            Move(input.Y > 0 ? "up" : "down");
    }

    Vector2 ReadInput()
    {
        if (Input.Touches is [var touch, ..])
        {
            // A finger that came down on a button or a panel means that, wherever it goes.
            if (touch.Phase == TouchPhase.Began)
                isOnControl = Canvas.ElementAt(touch.Start) is not null;
            return isOnControl ? Vector2.Zero : Pull(touch);
        }
        var keys = new Vector2(Pull(Key.Right) - Pull(Key.Left), Pull(Key.Up) - Pull(Key.Down));
        return keys == Vector2.Zero || this.IsInReach() ? keys : Vector2.Zero;
    }

    Vector2 Pull(Touch touch)
    {
        if (touch.Phase == TouchPhase.Began || IsSliding)
            pulled = Vector2.Zero;
        pulled += touch.Movement;
        if (pulled.Length() < Tremble * Math.Min(Display.Size.X, Display.Size.Y))
            return Vector2.Zero;
        var pull = pulled;
        pulled = Vector2.Zero;
        return pull;
    }

    static float Pull(Key key) => Input.IsDown(key) ? 1 : 0;

    // Slides: from cell to cell until a wall is in the way.

    bool HasWon => this.field is { HasEnded: true };

    /// <summary>Towards a wall or during a slide nothing happens, and no move is counted.</summary>
    public void Move(string direction)
    {
        // A key that is held against a wall asks in every frame, which is to cost nothing.
        if (IsSliding || currentCell?.NeightboursDict.ContainsKey(direction) != true
            || field?.GetPath(currentCell, direction) is not { Count: > 0 } path)
            return;
        TurnTo(path[^1]);
        var routine = Run(Slide(path));
        moveRoutine = routine.IsRunning ? routine : null;
    }

    /// <summary>One step to a cell, wherever it lies; it counts no move and paints nothing. No game uses it yet.</summary>
    public void Move(CellQuiblo targetCell) => Run(Step(targetCell));

    /// <summary>What a won level looks and feels like.</summary>
    public void PlayEffectsCompete()
    {
        VibrationSystem?.Vibrate(VictoryPulse);
        if (VictoryEffectId != None)
            Effects?.Play(VictoryEffectId, Transform.Position, Quaternion.Identity);
        if (VictorySoundId != None)
            Sounds?.Play(VictorySoundId, Vector3.Zero);
        Animator?.Fire("victory");
    }

    void FinalMove(CellQuiblo targetCell)
    {
        Transform.Position = Above(targetCell);
        currentCell = targetCell;
    }

    Vector3 Above(CellQuiblo cell) => cell.Transform.Position with { Y = Transform.Position.Y };

    void TurnTo(CellQuiblo cell)
    {
        var way = Above(cell) - Transform.Position;
        if (ModelRoot is not null)
            ModelRoot.Rotation = Quaternion.CreateFromYawPitchRoll(MathF.Atan2(way.X, way.Z), 0, 0);
    }

    IEnumerator<Wait> Slide(List<CellQuiblo> path)
    {
        try
        {
            dataMoves?.Increment(1);
            // Each slide begins on another note than the last, or the first one would be heard once a second.
            paintedInRow = (int)((dataMoves?.Value ?? 0) * 2 % FirstNotes);
            // What is left of a frame's way when a cell is reached leads on to the next: the ball never falters.
            var way = Time.Delta * Speed;
            foreach (var next in path)
            {
                while (!Approach(next, ref way))
                {
                    yield return Wait.Frame;
                    way = Time.Delta * Speed;
                }
                FinalMove(next);
                Paint(next);
                // The ball stays on the last cell of the level. Whoever only leaves the page lets it slide to its wall.
                if (HasWon)
                    break;
            }
            Stop();
        }
        finally
        {
            moveRoutine = null;
        }
    }

    IEnumerator<Wait> Step(CellQuiblo cell)
    {
        for (var way = Time.Delta * Speed; !Approach(cell, ref way); way = Time.Delta * Speed)
            yield return Wait.Frame;
        FinalMove(cell);
    }

    /// <summary>True once the ball is there; less of the way is left then.</summary>
    bool Approach(CellQuiblo cell, ref float way)
    {
        var gap = Above(cell) - Transform.Position;
        var length = gap.Length();
        if (length > way)
        {
            Transform.Position += gap * (way / length);
            return false;
        }
        way -= length;
        return true;
    }

    void Paint(CellQuiblo cell)
    {
        if (!cell.SetReady(field?.KeyMaterial))
            return;
        if (CellEffectId != None)
            Effects?.Play(CellEffectId, cell.Transform.Position + Vector3.UnitY, Quaternion.Identity);
        if (CellSoundIds.Count > 0)
            Sounds?.Play(CellSoundIds[Math.Min(paintedInRow++, CellSoundIds.Count - 1)], Vector3.Zero);
    }

    void Stop()
    {
        VibrationSystem?.Vibrate(StopPulse);
        if (StopSoundId != None)
            Sounds?.Play(StopSoundId, Vector3.Zero);
        if (model is { } shown)
        {
            var scale = shown.Transform.LocalScale;
            shown.Transform.TweenScale(null, scale, scale + new Vector3(Squash, 0, -Squash), SquashSeconds, TweenMode.PingPong, 1);
        }
        if (VictoryEffectId != None && HasWon)
            PlayEffectsCompete();
    }
}
