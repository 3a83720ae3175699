namespace Fairground.Runtime;

/// <summary>What a view can be told to play. What the custom ones look like is up to each view.</summary>
public enum UIAnimationEvent
{
    Open = 0,
    Close = 1,
    Select = 2,
    Deselect = 3,
    Enable = 4,
    Disable = 5,
    MouseIn = 6,
    MouseOut = 7,
    MouseDown = 8,
    MouseUp = 9,
    Click = 10,
    Hold = 11,
    Kill = 12,
    Custom1 = 13,
    Custom2 = 14,
    Custom3 = 15,
    Cease = 16,
    Actuate = 17,
}

/// <summary>What has happened to a view.</summary>
public enum ViewEvent
{
    Open = 0,
    Close = 1,
    Select = 2,
    Deselect = 3,
    Enable = 4,
    Disable = 5,
    MouseIn = 6,
    MouseOut = 7,
    MouseHover = 8,
    MouseDown = 9,
    MouseUp = 10,
    Click = 11,
    Hold = 12,
    Kill = 13,
}

/// <summary>What becomes of a view's animations when another one is requested.</summary>
public enum Superposition
{
    /// <summary>They end first.</summary>
    Stack = 0,

    /// <summary>They go on beside it.</summary>
    Merge = 1,

    /// <summary>They stop where they are.</summary>
    Break = 2,
}

/// <summary>How a part of a view changes.</summary>
public enum WidgetAnimation
{
    None = 0,
    Typing = 1,
    Alpha = 2,
    Scale = 3,
    Rotation = 4,
    ValueIncrement = 5,
    Fill = 6,
}
