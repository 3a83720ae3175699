namespace Fairground.Engine;

/// <summary>
/// A machine that can't follow while all of the picture moves leaves away soft edges of shadows, then draws fewer pixels,
/// until things come to rest.
/// </summary>
sealed class Haste
{
    const float SlowFrame = 1 / 40f, GoodFrame = 1 / 55f;

    /// <summary>So many slow frames in a row are no accident.</summary>
    const int SlowFrames = 5;

    static readonly float[] sharpness = [1, 1, 0.8f, 0.65f, 0.5f];

    int level;
    int slow;
    int good;
    int patience = 300;

    /// <summary>There is time for everything.</summary>
    public bool IsOver => level == 0;

    /// <summary>How many of the pixels are drawn, in each direction.</summary>
    public float Sharpness => sharpness[level];

    /// <summary>One more frame in which everything moved, after the last one took that long.</summary>
    public void Go(float seconds)
    {
        slow = seconds > SlowFrame ? slow + 1 : 0;
        good = seconds < GoodFrame ? good + 1 : 0;
        if (slow >= SlowFrames && level < sharpness.Length - 1)
        {
            level++;
            slow = 0;
        }
        if (good < patience || level == 0)
            return;
        // It may be better by now. If not, the next try comes later.
        level--;
        good = 0;
        patience *= 2;
    }
}
