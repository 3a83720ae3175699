using System.Numerics;

namespace Fairground.Grovil;

/// <summary>Makes the cards of a shelf as large as the counter allows: a few small ones would lie lost on it.</summary>
public sealed class LargeCards : UIBase
{
    const float Largest = 1.5f;

    /// <summary>Whoever is sent to the gardener is told so below the cards.</summary>
    const float RoomForHint = 130;

    Vector2 room;
    int cards;
    float reserved;

    // Not while the player looks: what he is about to press would move away.
    protected override void OnEnable() => reserved = Records.Grovil.Tutorial.Step > WindowShopGrovil.StepWithTabs ? 0 : RoomForHint;

    protected override void OnUpdate()
    {
        if (Object.GetAbove<ScrollView>() is not { } counter || Get<GridLayout>() is not { } grid)
            return;
        var seen = (room, cards);
        (room, cards) = (counter.Rect.Size - new Vector2(0, reserved), 0);
        foreach (var card in Object.Children)
            cards += card.Active ? 1 : 0;
        if ((room, cards) != seen)
            Fit(grid);
    }

    // Where they can't grow they stand as on any other shelf.
    void Fit(GridLayout grid)
    {
        var (scale, best) = (1f, 0);
        for (var columns = 1; columns <= cards; columns++)
        {
            var rows = (cards + columns - 1) / columns;
            var fitting = room / (new Vector2(columns, rows) * (grid.CellSize + grid.Spacing));
            var possible = MathF.Min(Largest, MathF.Min(fitting.X, fitting.Y));
            if (possible > scale)
                (scale, best) = (possible, columns);
        }
        grid.Columns = best;
        Rect.Pivot = new(0.5f, 1);
        Rect.LocalScale = new Vector3(scale);
    }
}
