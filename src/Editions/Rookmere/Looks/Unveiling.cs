namespace Fairground.Rookmere;

/// <summary>Keeps a page behind a plain sky until all its pictures are there: so none of them comes late.</summary>
public sealed class Unveiling : UIBase
{
    const float Longest = 3, Seconds = 0.2f;

    float waited;

    protected override void OnUpdate()
    {
        waited += Time.UnscaledDelta;
        if (waited < Longest && GetAbove<Canvas>() is { HasAllPictures: false })
            return;
        waited = Longest;
        var group = Get<CanvasGroup>()!;
        group.Alpha -= Time.UnscaledDelta / Seconds;
        Object.Active = group.Alpha > 0;
    }
}
