namespace Fairground.Tarnvey;

/// <summary>Lets one hear somebody run: on sand, and on the planks of a tower. Whoever moves his feet says when one comes down.</summary>
public sealed class Footsteps : BehaviourBase
{
    /// <summary>Above that there are planks, below it there is sand.</summary>
    const float Ground = 0.2f;

    public void Step()
    {
        var here = Transform.Position;
        Sounds?.Play(here.Y > Ground ? Tones.Planks : Tones.Sand, here);
    }
}
