/*
 * Builds the tutorial's hint panel and wires its parts into a WindowTutorial. The window exists
 * first because the panel contains its View and Image, while Text and Place are known only once
 * the panel and its spot are made, and are assigned afterwards. All four must be set before the
 * window runs, as it uses them without null checks.
 */
using System.Numerics;

namespace Fairground.Grovil;

static class TutorialCards
{
    [Template("UI/Parts/Base/Tutorial")]
    static SceneObject Hint()
    {
        // WindowTutorial takes Page.Shop out of this list once the step done there is over.
        var window = new WindowTutorial
        {
            Pages = { Page.Base, Page.Plant, Page.Shop, Page.Harvest },
            HideOnStart = false,
            EnableEsc = false,
            Image = new Image { KeepsShape = true },
            View = new QeltView
            {
                Superposition = Superposition.Break,
                Sets =
                {
                    new QeltAnimation(UIAnimationEvent.Open).Fade(1, 0.15f).Scale(1, 0.3f, from: 0.7f, ease: Ease.OutBack),
                    new QeltAnimation(UIAnimationEvent.Close).Fade(0, 0.2f),
                },
            },
        };
        // It starts at alpha 0, so nothing is seen until the Open animation fades it in, and
        // pointers pass through to the garden.
        var hint = new SceneObject("Hint")
        {
            window.View,
            new CanvasGroup { Alpha = 0, LetsPointerThrough = true },
            new Box { Look = UiLook.Current.Panel.Box! with { Radius = 40, Lip = 8, Shadow = 16 }, IsSolid = false },
            new SceneObject("Icon") { window.Image }.Put(-424, 4, 84, 84),
            Text("", 40).OnPanel().As(out Label text).Put(40, 4, 800, 104),
        }.Put(0, 0, 980, 124);
        text.Tint = UiLook.Current.Ink;
        text.Look = null;
        text.Weight = FontWeight.Bold;
        window.Text = text;
        var tree = new SceneObject
        {
            window,
            new Canvas { Order = Places.Order.Popups },
            hint.Stands(Spot.Top, new(0, 294), Spot.Top, new(0, 76), 0.76f).As(out TurningSpot place),
        }.Filling();
        window.Place = place;
        return tree;
    }
}
