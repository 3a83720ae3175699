/*
 * Builds the title scene: a canvas with a sky, the game's name and a play button. Everywhere and
 * At place the pieces, Text styles the lettering, and PlayButton gives the button its sound and
 * its pressed look.
 */
using System.Numerics;

namespace Fairground.Quiblo;

public static class TitleScene
{
    static readonly BoxLook green = new(Color.Hex(0x86F07E), Color.Hex(0x3DC556)) { Radius = 60, Lip = 16, Sheen = 0.4f, Shadow = 24 };

    [Template("Scenes/Title")]
    static SceneObject Title() => new()
    {
        new SceneObject("canvas")
        {
            new Canvas(),
            new SceneObject("sky") { Everywhere(), new Plain { Top = Color.Hex(0x8FD3FF), Bottom = Color.Hex(0xF2FBFF) } },
            new SceneObject("name") { At(0.68f, 1000, 260), Text("Quiblo", 230, 8) },
            new SceneObject("play")
            {
                At(0.3f, 520, 180),
                new Box { Look = green },
                new Button(),
                new SoundSource(),
                new PlayButton(),
                new SceneObject("text") { Everywhere(), Text("Play", 96, 6) },
            },
        },
    };

    static Label Text(string text, float size, float outline) => new()
    {
        Text = text,
        FontSize = size,
        Weight = FontWeight.Bold,
        Look = new TextLook { Outline = outline, OutlineColor = Color.Hex(0x1F4B7A), ShadowDrop = outline, ShadowBlur = 6 },
    };

    /// <summary>
    /// The anchors span the whole parent and the size adds nothing to it, so the piece is exactly
    /// as large as its parent.
    /// </summary>
    static RectTransform Everywhere() => new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, SizeDelta = Vector2.Zero };

    /// <summary>
    /// Here height is a place, as a fraction of the parent, and size is how tall the piece is. Both
    /// anchors share one point, so the size doesn't stretch with the parent.
    /// </summary>
    static RectTransform At(float height, float width, float size) => new()
    {
        AnchorMin = new Vector2(0.5f, height),
        AnchorMax = new Vector2(0.5f, height),
        SizeDelta = new Vector2(width, size),
    };

    /// <summary>
    /// Must sit on the same object as a Button, a SoundSource and a Box, since it looks them up
    /// there without a check for null.
    /// </summary>
    public sealed class PlayButton : Component
    {
        protected override void OnWake() => Get<Button>()!.Clicked.Add(() => Get<SoundSource>()!.PlayOnce(CommonSounds.Coin));

        protected override void OnUpdate() => Get<Box>()!.Pressed = Get<Button>()!.IsPressed ? 1 : 0;
    }
}
