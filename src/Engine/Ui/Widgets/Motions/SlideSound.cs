namespace Fairground.Engine;

/// <summary>Ticks while the slider on its object is dragged, once for each small stretch of its way.</summary>
public sealed class SlideSound : Component, IDrag
{
    const int Stretches = 20;

    int last;

    public SoundClip? Sound { get; set; }

    protected internal override bool NeedsRect => true;

    void IDrag.OnDrag(PointerEvent pointer)
    {
        var now = (int)((Get<Slider>()?.Part ?? 0) * Stretches);
        if (now != last)
            UiSounds.Play(Sound);
        last = now;
    }
}
