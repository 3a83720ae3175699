namespace Fairground.Rookmere;

/// <summary>How the city is drawn. The number is saved.</summary>
public enum CameraMode
{
    Perspective = 0,

    /// <summary>Everything keeps its size, however far away it is.</summary>
    Ortographic = 1,
}
