namespace Fairground.Shooter;

/// <summary>Looks at the scene from where it stands.</summary>
public sealed class SimpleCamera : Component, ICamera
{
    /// <summary>That of its own object, unless it is told another one.</summary>
    public Camera Camera { get => field ??= Object.GetOrAdd<Camera>(); set; } = null!;

    bool ICamera.IsMain => false;

    public void Activate(bool on) => Camera.Enabled = on;

    protected override void OnWake() => Activate(false);

    protected override void OnStart() => ((ICamera)this).RegisterInSwitcher();

    protected override void OnDisable() => Log.Info($"Camera {Name} disabled!", this);

    protected override void OnDestroy() => ((ICamera)this).UnRegisterInSwitcher();
}
