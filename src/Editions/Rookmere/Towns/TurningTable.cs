using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Beside the towns there is a card in a wide window, and below them in an upright one: the table makes room for it.</summary>
sealed class TurningTable : Component
{
    static readonly Vector3 upright = new(8.6f, 0, 5.5f);

    Vector2 seen;

    protected override void OnUpdate()
    {
        if (seen == Display.Size)
            return;
        seen = Display.Size;
        Object.Put(Canvas.IsWide ? default : upright, scale: Canvas.IsWide ? 1 : 0.5f);
    }
}
