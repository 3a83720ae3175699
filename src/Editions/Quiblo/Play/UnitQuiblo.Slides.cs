using System.Numerics;

namespace Fairground.Quiblo;

// Slides: from cell to cell until a wall is in the way.
public sealed partial class UnitQuiblo
{
    const long StopPulse = 50;
    const long VictoryPulse = 300;
    const float SquashSeconds = 0.05f;
    const float Squash = 0.2f;

    /// <summary>Notes that the row of painted cells climbs; further ones repeat the last.</summary>
    const int Notes = 12;

    int paintedInRow;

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
            paintedInRow = 0;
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
        if (CellSoundId != None)
            Sounds?.Play(CellSoundId + Math.Min(paintedInRow++, Notes - 1), Vector3.Zero);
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
