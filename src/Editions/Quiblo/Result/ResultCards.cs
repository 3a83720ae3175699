/*
 * Builds the card that closes a level and hands its labels and button to a WindowResultQuiblo,
 * which fills them whenever it is shown. The window and the card stand side by side in one object,
 * so they are made together.
 */
namespace Fairground.Quiblo;

static class ResultCards
{
    [Template("UI/Parts/Base/Result")]
    static SceneObject Result()
    {
        // Not over the finished picture: it is what the player has played for.
        var card = Panel(
            Caption("", 72).As(out Label title),
            Text("result_done", 44).Size(680, -1).As(out Label word),
            Row(Number("result_moves", out var moves), Number("result_time", out var time)),
            MainButton("result_next", Icons.Play).With(new PaintedButton()).With(new EnterKey()).As(out Button next))
            .AtLeast(760, 0).Stands(upright: Spot.Bottom, wide: Spot.Right);
        return new()
        {
            new WindowResultQuiblo
            {
                Pages = { Page.Result },
                Title1 = title,
                Word = word,
                ValueMoves = moves,
                ValueTime = time,
                ButtonNext = next,
            },
            Hud(card),
        };
    }

    /// <summary>
    /// The key names the fixed heading; the caption under it stays empty until the window writes to
    /// the label handed out.
    /// </summary>
    static SceneObject Number(string key, out Label number) => Slot(Column(Text(key, 34), Caption("", 64).As(out number)));
}
