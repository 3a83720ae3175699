using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Before a new stage one sees for a moment who waits at its end.</summary>
public sealed class WindowCatSceneValdren : Informer
{
    const float WavesPerSecond = 0.9f, WaveDegrees = 8;

    public Image? Ally { get; set; }

    /// <summary>In seconds.</summary>
    public float ShowTime { get; set; } = 1.8f;

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var ally = parameters.Get<AllyTypeValdren>();
        // The way home leads through the same clouds, and nobody waits there.
        if (ally == AllyTypeValdren.None)
        {
            Object.Active = false;
            return;
        }
        // Before the clouds.
        Object.MoveToFront();
        Ally.Show(AllyPictures.Of(ally));
        Close(ShowTime);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Ally?.Transform.LocalEulerAngles = new(0, 0, WaveDegrees * MathF.Sin((float)Time.Now * WavesPerSecond * MathF.Tau));
    }

    [Template("UI/Parts/Base/CatScene")]
    static SceneObject Screen()
    {
        var cage = new SceneObject("Cage")
        {
            Picture(null, 350).As(out Image ally).At(Spot.Bottom, 0, 48),
            Picture(AllyPictures.Cage, 520).At(Spot.Middle),
        }.Size(460, 520);
        var captive = Column(Caption(AllyValdren.KeyOf(SayTextTypeValdren.SaveMe), 96), cage).At(Spot.Middle);
        // In the sky: when the clouds part, the hero stands below.
        captive.Rect!.AnchorMin = captive.Rect.AnchorMax = new(0.5f, 0.62f);
        var hud = Hud(captive);
        hud.Get<CanvasGroup>()!.LetsPointerThrough = true;
        return
        [
            new WindowCatSceneValdren
            {
                Pages = { Page.Cutscene }, PageOnClose = Page.None, EnableEsc = false, OverAnyPage = true, Ally = ally,
                // Gone as soon as there is something else to see.
                ShowTime = 1.5f,
            },
            hud,
        ];
    }
}
