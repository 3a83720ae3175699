namespace Fairground.Grovil;

static class Faces
{
    /// <summary>A row or a column that takes exactly the room of what it lies in.</summary>
    public static SceneObject Inside(this SceneObject line, float margin)
    {
        line.Get<ContentFitter>()!.Enabled = false;
        return line.OnPanel().Filling(margin);
    }

    /// <summary>Paints a button anew. While it rests it stays grey.</summary>
    public static void Wear(this Button button, UiSurface surface)
    {
        button.Get<PressMotion>()!.Awake = surface.Box;
        if (button.Interactable)
            button.Get<Box>()!.Look = surface.Box!;
    }
}
