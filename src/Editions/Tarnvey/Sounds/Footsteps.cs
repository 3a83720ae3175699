using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Lets one hear somebody run: on sand, and on the planks of a tower.</summary>
public sealed class Footsteps : BehaviourBase
{
    const float Stride = 1.5f;

    /// <summary>Above that there are planks, below it there is sand.</summary>
    const float Ground = 0.2f;

    /// <summary>Who is farther away in one frame didn't walk there.</summary>
    const float Leap = 1;

    Vector3 last;
    float way;

    protected override void OnEnable() => last = Transform.Position;

    protected override void OnUpdate()
    {
        var here = Transform.Position;
        var step = ((here - last) with { Y = 0 }).Length();
        last = here;
        way = step > Leap ? 0 : way + step;
        if (way < Stride)
            return;
        way = 0;
        Sounds?.Play(here.Y > Ground ? Tones.Planks : Tones.Sand, here);
    }
}
