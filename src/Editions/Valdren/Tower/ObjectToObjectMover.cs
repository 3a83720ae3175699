using System.Numerics;

namespace Fairground.Valdren;

/// <summary>One end of a flight, and what becomes of it before and afterwards.</summary>
public sealed class MoveObjectSettings
{
    public SceneObject? SettedObject { get; set; }

    public bool EnableObjectOnStart { get; set; } = true;

    /// <summary>With both, it is switched off and on again: what it does begins anew.</summary>
    public bool DisableObjectOnStart { get; set; } = true;

    public bool EnableObjectOnEnd { get; set; } = true;

    public bool DisableObjectOnEnd { get; set; } = true;

    /// <summary>Back to where it was.</summary>
    public bool ReturnPosition { get; set; } = true;

    Vector3 initialPosition;

    [NotAuthored]
    public Vector3 Position
    {
        get => SettedObject?.Transform.Position ?? default;
        set => SettedObject?.Transform.Position = value;
    }

    public void OnStartObject()
    {
        initialPosition = Position;
        Switch(DisableObjectOnStart, EnableObjectOnStart);
    }

    public void OnEndObject()
    {
        Switch(DisableObjectOnEnd, EnableObjectOnEnd);
        if (ReturnPosition)
            Position = initialPosition;
    }

    void Switch(bool off, bool on)
    {
        if (off)
            SettedObject?.Active = false;
        if (on)
            SettedObject?.Active = true;
    }
}

/// <summary>Flies one thing to another whenever it is enabled: each step takes a part of the way that is left.</summary>
public sealed class ObjectToObjectMover : Component
{
    Routine? moveRoutine;

    public MoveObjectSettings? MoveObjectSettings { get; set; }

    public MoveObjectSettings? TargetObject { get; set; }

    /// <summary>Which part, over its whole length.</summary>
    public Curve SpeedCurve { get; set; } = new() { { 0, 0 }, { 1, 1 } };

    /// <summary>In seconds.</summary>
    public float MoveTime { get; set; } = 1;

    /// <summary>Steps in a second.</summary>
    public float FrameRate { get; set; } = 50;

    /// <summary>True when a flight has come to its end.</summary>
    [NotAuthored]
    public Action<bool>? OnEndMovement { get; set; }

    protected override void OnEnable()
    {
        MoveObjectSettings?.OnStartObject();
        TargetObject?.OnStartObject();
        moveRoutine?.Stop();
        moveRoutine = Run(MoveObject());
    }

    protected override void OnDisable()
    {
        if (moveRoutine is not { IsRunning: true })
            return;
        moveRoutine.Stop();
        EndBoth();
    }

    public IEnumerator<Wait> MoveObject()
    {
        if (MoveObjectSettings is null || TargetObject is null)
            yield break;
        var steps = MoveTime * FrameRate;
        for (var i = 0; i < steps - 1; i++)
        {
            yield return Wait.Seconds(1 / FrameRate);
            var part = Math.Clamp(SpeedCurve.At(i / steps * SpeedCurve.Length), 0, 1);
            Transform.Position = Vector3.Lerp(Transform.Position, TargetObject.Position, part) with { Z = 0 };
        }
        ProcessFinish();
    }

    public void ProcessFinish()
    {
        EndBoth();
        OnEndMovement?.Invoke(true);
    }

    void EndBoth()
    {
        MoveObjectSettings?.OnEndObject();
        TargetObject?.OnEndObject();
    }
}
