using System.Numerics;

namespace Fairground.Runtime;

/// <summary>A transform on its way from one value to another, and back if it should.</summary>
sealed class TransformTween(Transform transform, Action? onEndCallback, TweenParameter parameter, Vector3 target,
    float time, float delay, TweenMode mode, int cycles, bool callbackOnFinish)
{
    readonly string name = transform.Name;
    bool isCalling;

    public Transform Transform => transform;

    public required Vector3 Start { get; set; }

    public Routine? Routine { get; set; }

    /// <summary>The second click of a double one. It was not meant for what the first has closed, locked or covered.</summary>
    public bool IsRepeated { get; set; }

    /// <summary>Grows or shrinks and comes back, as a button does when it is pressed; not any more once it acts.</summary>
    public bool IsPulse => parameter == TweenParameter.Scale && mode == TweenMode.PingPong && cycles >= 0 && !isCalling;

    public Vector3 Value
    {
        get => parameter == TweenParameter.Scale ? transform.LocalScale : transform.LocalPosition;
        set
        {
            if (parameter == TweenParameter.Scale)
                transform.LocalScale = value;
            else
                transform.LocalPosition = value;
        }
    }

    /// <summary>Below zero cycles it goes on until it is stopped.</summary>
    public IEnumerator<Wait> Play()
    {
        for (var left = cycles == 0 ? 1 : cycles; left != 0; left--)
        {
            for (var waited = 0f; waited < delay; waited += Time.UnscaledDelta)
                yield return Wait.Frame;
            var (from, to) = (Start, target);
            for (var leg = mode == TweenMode.PingPong ? 2 : 1; leg > 0; leg--)
            {
                // One frame at least, or an endless tween without any time would stop the game.
                var elapsed = 0f;
                do
                {
                    if (!TryStep(from, to, ref elapsed))
                        yield break;
                    yield return Wait.Frame;
                }
                while (elapsed < time);
                (from, to) = (target, Start);
            }
            if (!callbackOnFinish || left == 1)
                CallBack();
        }
    }

    public void CallBack()
    {
        if (IsRepeated && !IsInReach)
            return;
        isCalling = true;
        try
        {
            onEndCallback?.Invoke();
        }
        catch (Exception e)
        {
            Log.Exception(e, transform);
        }
        isCalling = false;
    }

    // An advertisement may lie over the window that asked for it by now.
    bool IsInReach => transform.Object.Get<Control>() is null or { Interactable: true } && transform.IsInReach();

    bool TryStep(Vector3 from, Vector3 to, ref float elapsed)
    {
        if (!transform.IsAlive())
        {
            // Most buttons that lead away are gone before their press has come back up.
            Log.Told(parameter == TweenParameter.Scale ? $"{name} transform is null! " : $"{name} is NULL");
            return false;
        }
        elapsed = Math.Min(elapsed + Time.UnscaledDelta, time);
        // A size takes time to change; a move arrives all the same.
        if (time > 0 || parameter == TweenParameter.Position)
            Value = elapsed < time ? Vector3.Lerp(from, to, elapsed / time) : to;
        return true;
    }
}
