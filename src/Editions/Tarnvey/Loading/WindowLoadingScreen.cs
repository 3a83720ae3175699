namespace Fairground.Tarnvey;

/// <summary>Leads to the camp, and there at once to the question who plays.</summary>
public sealed class WindowLoadingScreen : Runtime.WindowLoadingScreen
{
    [Template("UI/Parts/Loading/LoadingScreen")]
    static SceneObject Start()
    {
        var screen = LoadingCards.Of(new WindowLoadingScreen());
        screen.Add(Early());
        return screen;
    }

    /// <summary>Out of sight behind all else: large pictures that have to be drawn by the time somebody first needs them.</summary>
    static SceneObject Early() => new SceneObject("Early")
    {
        new Canvas { Order = CanvasOrder.Windows - 1 },
        Picture(HudSigns.Glass, HudCards.GlassSize).At(Spot.Middle),
        Picture(Resources.Load<Picture>($"UI/Icons/Maps/{SceneTable.Town}"), LevelCover.ViewSize).At(Spot.Middle),
    }.Filling();

    protected override void ToNext()
    {
        Event(Message.RequestPage, Page.Base);
        Coroutines?.StartStaticCoroutine(this, AskWho());
    }

    IEnumerator<Wait> AskWho()
    {
        yield return Wait.FrameEnd;
        Event(Message.RequestPage, Page.Login);
    }
}
