using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>Lies over the windows of a page, where nothing is seen of it until there is a reward.</summary>
static class FlyingResources
{
    [Template("UI/Parts/Common/FlyingResources")]
    static SceneObject Panel()
    {
        var icon = new Image { KeepsShape = true };
        var template = new SceneObject("Picture") { icon };
        template.Active = false;
        template.Rect!.SizeDelta = new(130);
        template.Rect.LocalScale = new(0, 0, 1);
        var burst = Stars();
        burst.PlaysAtOnce = false;
        var panel = new PanelAddResources { Template = icon, Part = burst };
        return new SceneObject { panel, new SceneObject("Burst") { burst }, template }.Filling();
    }

    /// <summary>A burst of stars, for whatever the player has won.</summary>
    public static Particles Stars() => new()
    {
        Picture = ParticlePictures.Star,
        Burst = 28,
        Life = (0.6f, 1.4f),
        Size = (18, 46),
        Speed = (300, 1200),
        Drag = 2.5f,
        Gravity = 500,
        Spin = (-240, 240),
        Colors = [Color.Hex(0xFFD95A), Color.Hex(0xFFF3C4), Color.White],
    };
}
