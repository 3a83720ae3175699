namespace Fairground.Fusemark;

/// <summary>Who comes back is told what his ships have earned.</summary>
public sealed class WindowLoadingScreenFusemark : WindowLoadingScreen
{
    protected override void ToNext()
    {
        base.ToNext();
        if (DataPrivacyPolicy is not { Value: false } && DataTutorial is { IsCompleted: true }
            && Records.Slots.Data?.GetOfflineEarningValue() > 0)
            Coroutines?.StartStaticCoroutine(this, ShowOfflineEarning());
    }

    // This screen is gone by then.
    static IEnumerator<Wait> ShowOfflineEarning()
    {
        yield return Wait.Frame;
        StaticType.UI.Reaction(Message.RequestPage, Page.OfflineEarning);
    }

    [Template("UI/Parts/Loading/LoadingScreen")]
    static SceneObject Screen() => LoadingCards.Of(new WindowLoadingScreenFusemark());
}
