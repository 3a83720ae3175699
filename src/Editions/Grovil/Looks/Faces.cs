namespace Fairground.Grovil;

static class Faces
{
    /// <summary>Paints a button anew. While it rests it stays grey.</summary>
    public static void Wear(this Button button, UiSurface surface)
    {
        button.Get<PressMotion>()!.Awake = surface.Box;
        if (button.Interactable)
            button.Get<Box>()!.Look = surface.Box!;
    }
}
