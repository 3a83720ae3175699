/*
 * Lends out four pale pictures, made once in OnStart and used over and over. PlayerValdren calls
 * Leave in each frame of a move, OnLateUpdate fades what was left, and a picture whose figure is
 * switched off is free again.
 */
using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Pale pictures of the hero that stay behind for a moment where he moves.</summary>
public sealed class Ghosts : Component
{
    const int Most = 4;
    const float Height = 2.02f, Alpha = 0.55f, FadePerSecond = 3.4f, Apart = 0.03f;

    static readonly Color tint = new(1, 0.75f, 0.8f);

    readonly List<SpriteDrawer> all = [];
    double nextAt;

    protected override void OnStart()
    {
        for (var i = 0; i < Most; i++)
        {
            var ghost = Theme.Standing("Ghost", null, Height, 3);
            ghost.Active = false;
            all.Add(ghost.ChildAt(0).Get<SpriteDrawer>()!);
            // Beside the hero and not under him, or the ghosts would travel along with him.
            Object.Parent!.Add(ghost);
        }
    }

    internal void Leave(Vector2 place, float lean, Picture? picture)
    {
        // Four ghosts 0.03 seconds apart are used up after 0.09 seconds, and each needs about 0.16
        // to fade (0.55 / 3.4). Until one is free, none is left.
        if (Time.Now < nextAt || all.Find(static ghost => !ghost.Object.IsActive) is not { } ghost)
            return;
        nextAt = Time.Now + Apart;
        (ghost.Picture, ghost.Tint) = (picture, tint.WithAlpha(Alpha));
        var figure = ghost.Object.Parent!;
        figure.Active = true;
        figure.Transform.LocalPosition = new(place.X - 0.25f, place.Y, 0.05f);
        figure.Transform.LocalEulerAngles = new(0, 0, lean);
    }

    protected override void OnLateUpdate()
    {
        foreach (var ghost in all)
        {
            var alpha = ghost.Tint.A - FadePerSecond * Time.Delta;
            ghost.Tint = tint.WithAlpha(Math.Max(0, alpha));
            if (alpha <= 0)
                ghost.Object.Parent!.Active = false;
        }
    }
}
