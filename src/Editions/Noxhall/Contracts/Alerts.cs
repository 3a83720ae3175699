namespace Fairground.Noxhall;

public enum AlertType
{
    None = 0,

    /// <summary>The whole screen tells it, like a heart that beats.</summary>
    AlertOnPanel = 1,

    /// <summary>A mark over the place.</summary>
    AlertInPoint = 2,
}

public enum AlertSource
{
    None = 0,
    Fear = 1,
    Pain = 2,
    Explosion = 3,
}

/// <summary>A place from which something was heard.</summary>
public interface IAlertPoint
{
    string Name { get; }

    /// <summary>The path of its picture.</summary>
    string Icon { get; }

    /// <summary>Over which the mark is shown.</summary>
    Transform UIPoint { get; }

    Color Color { get; }

    string Text { get; }

    /// <summary>For how many seconds it is to be seen.</summary>
    float Time { get; }

    /// <summary>Also those are told who can't be alarmed.</summary>
    bool AlwaysTrigger { get; set; }

    AlertSource Source { get; }

    /// <summary>Somebody wants to go there.</summary>
    Action<Transform>? OnInteract { get; set; }
}

public interface IAlert
{
    AlertType Type { get; }

    Action? OnAlert { get; set; }

    Action<Transform>? OnAlertTransform { get; set; }
}
