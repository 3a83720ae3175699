namespace Fairground.Shooter;

/// <summary>A view that the player can switch to.</summary>
public interface ICamera
{
    string Name { get; }

    /// <summary>Through it he plays; the others are for watching.</summary>
    bool IsMain { get; }

    void RegisterInSwitcher() => StaticType.CameraSwitcher.Instance<ICameraSwitcher>()?.AddCamera(this);

    void UnRegisterInSwitcher() => StaticType.CameraSwitcher.Instance<ICameraSwitcher>()?.RemoveCamera(this);

    void Activate(bool on);
}

/// <summary>Has all views of a scene, and shows one of them.</summary>
public interface ICameraSwitcher : IStatic, ISender, ISubscriber
{
    void AddCamera(ICamera camera);

    void RemoveCamera(ICamera camera);
}
