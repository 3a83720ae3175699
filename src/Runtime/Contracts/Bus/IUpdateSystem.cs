namespace Fairground.Runtime;

/// <summary>Drives many objects with one update, in the order in which they were added.</summary>
public interface IUpdateSystem
{
    void AddUpdatable(IUpdatable updatable);

    void RemoveUpdatable(IUpdatable updatable);
}

/// <summary>What the update system drives.</summary>
public interface IUpdatable
{
    void AddToManager();

    void RemoveFromManager();

    void Upd(float deltaTime);
}
