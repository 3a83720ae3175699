namespace Fairground.Runtime;

/// <summary>What a transform's tween changes.</summary>
public enum TweenParameter
{
    Scale = 0,
    Rotation = 1,
    Position = 2,
    EulerAngles = 3,
}

/// <summary>Whether a transform's tween comes back to where it began.</summary>
public enum TweenMode
{
    PingPong = 0,
    OneWay = 1,
}

/// <summary>How a tween goes on after its end: from the start, backwards, or further.</summary>
public enum LoopType
{
    Restart = 0,
    Yoyo = 1,
    Incremental = 2,
}

/// <summary>How a turn reaches its angles.</summary>
public enum RotateMode
{
    /// <summary>The shortest way.</summary>
    Fast = 0,

    /// <summary>Through all the angles in between, several times around if they say so.</summary>
    FastBeyond360 = 1,

    /// <summary>On from where it is, about the world's axes.</summary>
    WorldAxisAdd = 2,

    /// <summary>On from where it is, about its own axes.</summary>
    LocalAxisAdd = 3,
}
