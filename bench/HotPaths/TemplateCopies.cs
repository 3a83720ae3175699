using System.Numerics;

namespace Fairground.Bench;

/// <summary>Lists and windows are made of copies: a template of 20 objects, as a row of a shop would be.</summary>
static class TemplateCopies
{
    public static double Measure(int rounds)
    {
        Game.Reset();
        var template = Build();
        return Rounds.Compare(rounds, () => template.CopyLoose(), () => Build());
    }

    static SceneObject Build()
    {
        var row = new SceneObject("row") { new Box { Look = new BoxLook(Color.White) }, new Button() };
        for (var i = 0; i < 19; i++)
        {
            var part = new SceneObject("part") { new Label { Text = "100", FontSize = 40, Tint = Color.Black } };
            part.Rect!.AnchoredPosition = new Vector2(40 * i, 0);
            part.Rect.SizeDelta = new Vector2(40, 40);
            row.Add(part);
        }
        return row;
    }
}
