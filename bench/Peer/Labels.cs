/*
 * Makes a canvas with 1,000 labels and, with LabelChanger, gives them new texts in each frame.
 * LabelChanger collects the labels below its own object once, in OnStart, so it has to sit above
 * them and misses any that are added later.
 */
using System.Numerics;

namespace Fairground.Bench;

/// <summary>1,000 labels in a grid of 25 columns.</summary>
static class Labels
{
    public static SceneObject Make()
    {
        var grid = new SceneObject("grid") { new GridLayout { Columns = 25, CellSize = new Vector2(55, 18) } };
        for (var i = 0; i < 1000; i++)
            grid.Add(new SceneObject { new Label { Text = $"row {i}", FontSize = 14, Align = TextAlign.Left } });
        grid.Rect!.Stretch();
        return new SceneObject { new Canvas { ReferenceSize = new Vector2(320, 180) }, grid };
    }
}

/// <summary>Gives every label another text in each frame.</summary>
sealed class LabelChanger : Component
{
    List<Label> labels = [];
    int frames;

    protected override void OnStart() => labels = Object.GetAllBelow<Label>();

    protected internal override void OnUpdate()
    {
        frames++;
        // Label 5 reads "row 6" after the first frame and "row 7" after the second.
        for (var i = 0; i < labels.Count; i++)
            labels[i].Text = $"row {i + frames}";
    }
}
