/*
 * Supplies the gallery with a window of three presents and the animations that open them. Surprise
 * builds the window and lays the results of Present in a row; each present holds two pictures of
 * the same size, "Thing" and "Box". The animation sets belong to events such as Open and Click and
 * find what they move by the name of the part, so a renamed object needs the same change in its
 * set.
 */
using Fairground.Runtime;
using static Fairground.Engine.Widgets;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Gallery;

public sealed partial class GalleryGame
{
    static IEnumerable<Exhibit> Views => [new(Page.LootBoxProcessing) { Name = "Presents" }];

    /// <summary>
    /// The fades name no part, whereas the scaling names "Panel": the panel grows from 0.8 to 1 on
    /// opening and shrinks to 0.88 on closing, and the dimmed ground keeps its size.
    /// </summary>
    [Template("UI/Parts/Common/Surprise")]
    static SceneObject Surprise() => new SceneObject
    {
        new WindowPresents { Pages = { Page.LootBoxProcessing }, AlignToScreenSize = true },
        new QeltView
        {
            Superposition = Superposition.Break,
            Sets =
            {
                new QeltAnimation(Open).Fade(1, 0.12f, from: 0).Scale(1, 0.25f, from: 0.8f, ease: Ease.OutBack, part: "Panel"),
                new QeltAnimation(Close).Fade(0, 0.14f).Scale(0.88f, 0.14f, ease: Ease.InQuad, part: "Panel"),
            },
        },
        Dim(),
        Screen(Panel(
            Title("Three presents"),
            Row(Present(0), Present(1), Present(2)).Named("Presents"),
            Text("What may be in them?"),
            MainButton("Take them").Runs<WindowPresents>(window => window.Close(-1))).AtMost(880, -1)),
    }.Filling();

    /// <summary>
    /// The steps of Open that last 0 seconds show the box at full size and hide the thing, so a
    /// present that was opened before starts closed again. Click swells the box to 1.4 while it
    /// fades within 0.2 seconds, and the thing grows from 0.3 to full size. Custom1 rocks the box
    /// between 5 and -5 and ends at 0, so that each cycle starts upright.
    /// </summary>
    static SceneObject Present(int index) => new SceneObject("Present")
    {
        new QeltView
        {
            // Tells the three presents apart, as they are alike in everything else.
            Index = index,
            Superposition = Superposition.Merge,
            Sets =
            {
                new QeltAnimation(Open).Scale(1, 0.35f, from: 0, ease: Ease.OutBack, delay: 0.1f).SetIBDDelay(0.1f)
                    .Fade(1, 0, part: "Box").Scale(1, 0, part: "Box").Fade(0, 0, part: "Thing"),
                new QeltAnimation(Custom1) { Cyclic = true, Delay = 1.5f }.SetIBDDelay(0.5f)
                    .Turn(5, 0.05f, part: "Box").Turn(-5, 0.4f, part: "Box", loops: 3).Turn(0, 0.05f, part: "Box"),
                new QeltAnimation(Click).Scale(1.4f, 0.2f, part: "Box").Fade(0, 0.2f, part: "Box")
                    .Scale(1, 0.4f, from: 0.3f, ease: Ease.OutBack, part: "Thing").Fade(1, 0.05f, part: "Thing"),
            },
        },
        Picture(null, 200).Named("Thing").Filling(),
        Picture(Gift, 200).Named("Box").Filling(),
    }.Size(200, 200).AtLeast(120, 120);

    /// <summary>
    /// Everything is centred on 50: the box spans 14 to 86 and the lid 8 to 92. The lid reaches
    /// down to 48 over a box that begins at 40, which leaves no gap, and the ribbon runs from 30 to
    /// 90 across both.
    /// </summary>
    static Picture Gift => new Sketch()
        .Solid(Sketch.Box(14, 40, 72, 50, 6), 0xFF7A8A)
        .Solid(Sketch.Box(8, 30, 84, 18, 6), 0xFF95A2, shade: 4)
        .Solid("M42 30H58V90H42Z", 0xFFD34D, shade: 4)
        .Solid("M50 30C30 30 20 12 32 9S48 20 50 30C52 20 56 6 68 9S70 30 50 30Z", 0xFFD34D, shade: 3)
        .ToPicture("gift");
}
