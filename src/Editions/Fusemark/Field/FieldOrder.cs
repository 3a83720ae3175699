namespace Fairground.Fusemark;

/// <summary>The sheets of the harbour, from the lowest up. All lie below the windows, which have no order of their own.</summary>
static class FieldOrder
{
    public const int Ground = -100;
    public const int Track = -90;

    /// <summary>The rows of slots add their number.</summary>
    public const int Rows = -80;

    /// <summary>Boxes fall past everything.</summary>
    public const int Falling = -20;

    /// <summary>The helicopter, while it waits in the air.</summary>
    public const int Visitor = -15;

    /// <summary>Two ships that become one, and the new one while it is greeted.</summary>
    public const int Merging = -12;

    public const int Effects = -10;

    /// <summary>What hangs on the finger.</summary>
    public const int Dragged = -5;
}
