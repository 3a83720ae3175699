/*
 * Keeps a list of cameras and hands the view from one to another, turning the former off before
 * the new one on. Cameras come in through AddCamera, either by registering themselves or from
 * tagged slots that FindSlots fits out. Messages drive it: Destroy makes its object active, a
 * button press then steps through the list, and Respawn or a loaded level makes it inactive,
 * whereupon OnDisable goes back to the main camera.
 */
namespace Fairground.Shooter;

/// <summary>
/// Lets a player whose unit is dead look around from other places. Its object is active for as long as he may: then the
/// view is his own again.
/// </summary>
public sealed class CameraSwitcher : StaticBehaviour, ICameraSwitcher
{
    readonly List<ICamera> cameras = [];
    ICamera? currentCamera, mainCamera;

    /// <summary>Where there is a camera to be, or one to be made.</summary>
    public string SlotsTag { get; set; } = "CameraSlot";

    /// <summary>What those see that it makes itself.</summary>
    public LayerMask CullingMask { get; set; }

    public override StaticType StaticType => StaticType.CameraSwitcher;

    /// <summary>
    /// A camera made in a slot is added at once and registers again when it starts: the check keeps
    /// it in the list once. A main camera becomes the current one here without being activated.
    /// </summary>
    public void AddCamera(ICamera camera)
    {
        if (cameras.Contains(camera))
            return;
        cameras.Add(camera);
        if (camera.IsMain)
            currentCamera = mainCamera = camera;
    }

    public void RemoveCamera(ICamera camera)
    {
        cameras.Remove(camera);
        // With no current camera left, NextCamera counts from -1, so a step of 1 leads to the
        // first.
        currentCamera = currentCamera == camera ? null : currentCamera;
        mainCamera = mainCamera == camera ? null : mainCamera;
    }

    public void SwitchCameras(ICamera? camera)
    {
        if (currentCamera is { } former)
        {
            Log.Info($"Dectivate camera {former.Name}", this);
            former.Activate(false);
        }
        currentCamera = camera;
        if (camera is null)
            return;
        Log.Info($"Activate camera {camera.Name}", this);
        camera.Activate(true);
        Event(Message.SwitchCamera, camera.Name);
    }

    /// <summary>Beyond either end it begins at the other.</summary>
    public void SwitchCameras(int index)
    {
        // With three cameras, 3 becomes 0 and -1 becomes 2. An empty list has no valid index, so
        // NextCamera returns before it gets here.
        index = index >= cameras.Count ? 0 : index < 0 ? cameras.Count - 1 : index;
        Log.Info($"Camera next: [{index}] {cameras[index].Name}", this);
        SwitchCameras(cameras[index]);
    }

    public void NextCamera(int direction)
    {
        if (!Object.IsActive || cameras.Count == 0)
            return;
        var index = currentCamera is null ? -1 : cameras.IndexOf(currentCamera);
        Log.Info($"Camera current: [{index}] {currentCamera?.Name}", this);
        SwitchCameras(index + direction);
    }

    public void FindSlots()
    {
        foreach (var place in Scenes.All<Transform>())
        {
            if (place.Object.Tag == SlotsTag)
                CreateCameraInSlot(place.Object);
        }
    }

    public void CreateCameraInSlot(SceneObject slot)
    {
        // The Camera has to be there before SimpleCamera, which on waking would otherwise add one
        // without CullingMask. A slot that has both is left alone, so FindSlots can run again.
        if (slot.Get<Camera>() is null)
            slot.Add(new Camera { Layers = CullingMask });
        if (slot.Get<SimpleCamera>() is null)
            AddCamera(slot.Add<SimpleCamera>());
    }

    public override void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Button when parameters.Get<ButtonKey>() == ButtonKey.SwitchCamera
                && parameters.Get<ButtonMode>() == ButtonMode.Down:
                NextCamera(1);
                break;
            case Message.Destroy: Object.Active = true; break;
            case Message.LevelLoaded:
                FindSlots();
                Object.Active = false;
                break;
            case Message.Respawn: Object.Active = false; break;
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.Input);
        this.Hear(StaticType.ScenesManager);
        FindSlots();
    }

    protected override void OnEnable() => Log.Info($"{Name} enable!".Color("lime"), this);

    protected override void OnDisable()
    {
        Log.Info($"{Name} disable!".Color("lime"), this);
        // Without a main camera this only turns the current one off.
        SwitchCameras(mainCamera);
    }
}
