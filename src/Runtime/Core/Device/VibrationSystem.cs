namespace Fairground.Runtime;

/// <summary>No desktop can be felt: this is the one place that knows it.</summary>
public sealed class VibrationSystem : StaticBehaviour, IVibrationSystem
{
    public override StaticType StaticType => StaticType.VibrationSystem;

    public void Vibrate(long milliseconds) { }

    public void Vibrate(List<VibroPattern>? patterns) { }
}
