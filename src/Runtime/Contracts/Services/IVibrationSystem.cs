namespace Fairground.Runtime;

/// <summary>Lets the device be felt, unless the player has switched that off.</summary>
public interface IVibrationSystem
{
    void Vibrate(long milliseconds);

    void Vibrate(List<VibroPattern>? patterns);
}

/// <summary>One pulse, in milliseconds: silence first.</summary>
public sealed class VibroPattern
{
    public float Length { get; set; } = 100;

    public float Pause { get; set; } = 100;
}
