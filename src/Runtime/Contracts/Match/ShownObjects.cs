namespace Fairground.Runtime;

// What the screen shows of things in a match, whoever they are.

public interface INamedObject
{
    string Name { get; }
}

/// <summary>Tells when it goes, so that nobody shows it any longer.</summary>
public interface IDestroyObject
{
    Action? OnDestroyObject { get; set; }
}

/// <summary>Has a bar that fills.</summary>
public interface IUpdateObject
{
    /// <summary>From 0 to 1.</summary>
    Action<float>? OnUpdate { get; set; }
}
