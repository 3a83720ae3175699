/*
 * Listens for the curtain's signal and moves the one curtain of the scene: down at once, up over a
 * short while. The running lift is remembered, so that a new request can stop it.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Lets the curtain fall and lift when it is asked to.</summary>
public sealed class LoadingCurtainSystem : SceneSystem
{
    const float LiftSeconds = 0.4f;

    LoadingCurtainComponent? curtain;
    Routine? lifting;

    LoadingCurtainComponent? Curtain => curtain.Alive() ?? (curtain = LoadingCurtainComponent.Items.FirstOrDefault());

    protected override void Join()
    {
        Hear(LoadingCurtainComponent.Show, Show);
        Curtain?.Object.Active = false;
    }

    void Show(bool isShown)
    {
        // A lift still running would push the fallen curtain up again and switch it off.
        lifting?.Stop();
        if (Curtain is not { } fallen)
            return;
        fallen.Rect.AnchoredPosition = Vector2.Zero;
        fallen.Get<CanvasGroup>()?.LetsPointerThrough = !isShown;
        if (isShown)
            fallen.Object.Active = true;
        else
            lifting = Run(Lift(fallen));
    }

    // It opens upwards. The city behind it can be played already.
    static IEnumerator<Wait> Lift(LoadingCurtainComponent curtain)
    {
        // Runs on unscaled time, so a changed time scale doesn't hold it up. After 0.2 seconds
        // part is 0.5, and the curtain has risen a quarter of its height.
        for (var part = 0f; part < 1; part += Time.UnscaledDelta / LiftSeconds)
        {
            curtain.Rect.AnchoredPosition = new(0, Easing.At(Ease.InQuad, part) * curtain.Rect.Height);
            yield return Wait.Frame;
        }
        curtain.Object.Active = false;
    }
}
