namespace Fairground.Runtime;

/// <summary>Keeps a picture of the game when its key is pressed or, on a phone, when that many fingers touch the screen.</summary>
public sealed class ScreenshotMaker : StaticBehaviour
{
    public Key KeyCode { get; set; } = Key.F3;

    public int TouchesCount { get; set; } = 5;

    public override StaticType StaticType => StaticType.ScreenshotMaker;

    public void MakeScreen()
    {
        var file = Path.Combine(PlayerFiles.FolderFor("Screenshots"), $"Screen_{ExtensionsBase.CurrentTime}.png");
        Display.SaveScreenshot(file);
        Run(Report(file));
    }

    protected override void OnUpdate()
    {
        if (DevelopmentInfo?.PlatformType == PlatformType.Mobile ? IsMarkedChanged() : Input.WentDown(KeyCode))
            MakeScreen();
    }

    // Fingers that stay on the screen don't count again.
    bool IsMarkedChanged()
    {
        var touches = Input.Touches;
        if (touches.Length != TouchesCount)
            return false;
        foreach (var touch in touches)
        {
            if (touch.Phase == TouchPhase.Began)
                return true;
        }
        return false;
    }

    IEnumerator<Wait> Report(string file)
    {
        yield return Wait.FrameEnd;
        if (SafeFile.Exists(file))
            Log.Info($"Screenshot saved: {file}");
        else
            Log.Error($"The screenshot {file} could not be saved.", this);
    }
}
