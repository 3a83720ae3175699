namespace Fairground.Rookmere;

/// <summary>Lets the curtain fall and lift when it is asked to.</summary>
public sealed class LoadingCurtainSystem : SceneSystem
{
    LoadingCurtainComponent? curtain;

    LoadingCurtainComponent? Curtain => curtain.Alive() ?? (curtain = LoadingCurtainComponent.Items.FirstOrDefault());

    protected override void Join()
    {
        Hear(LoadingCurtainComponent.Show, Show);
        Show(false);
    }

    void Show(bool isShown) => Curtain?.Object.Active = isShown;
}
