namespace Fairground.Tarnvey;

/// <summary>Leads to the camp, and there at once to the question who plays.</summary>
public sealed class WindowLoadingScreen : Runtime.WindowLoadingScreen
{
    [Template("UI/Parts/Loading/LoadingScreen")]
    static SceneObject Start() => LoadingCards.Of(new WindowLoadingScreen());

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
