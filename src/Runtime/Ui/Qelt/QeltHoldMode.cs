namespace Fairground.Runtime;

/// <summary>How something that is held down repeats itself, and how far that has come. Times are in seconds. No game uses it yet.</summary>
public sealed class QeltHoldMode
{
    public bool Enabled { get; set; }

    public float FirstThreshold { get; set; } = 0.8f;

    public float BaseThreshold { get; set; } = 0.4f;

    public float Acceleration { get; set; } = 0.2f;

    public float Threshold { get; set; }

    public int IntervalSteps { get; set; }

    public int CurPhase { get; set; }

    public int CurStep { get; set; }

    public double LastTime { get; set; }

    public float IncrementTime { get; set; } = 1;

    public int Increment { get; set; } = 1;

    /// <summary>Letting go after repeats is no click of its own.</summary>
    public bool IgnoreNextClick { get; set; }

    public bool ClickPermission => CurStep == 0 || !IgnoreNextClick;

    public void Activate()
    {
        CurPhase = CurStep = 0;
        IncrementTime = 0;
        Threshold = BaseThreshold;
        IntervalSteps = Increment = 1;
        LastTime = Time.Now;
    }
}
