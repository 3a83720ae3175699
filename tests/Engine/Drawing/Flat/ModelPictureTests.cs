/*
 * Builds a small scene of three boxes, has it drawn into a flat picture and reads single pixels to
 * check what is nearest, what shines through and what stays empty. The local Model makes the scene
 * for the picture and reads the tint of the pane at the moment it is called, which the key check
 * at the end relies on.
 */
using System.Numerics;
using Fairground.Harness;

namespace Fairground.Engine.Tests;

public sealed class ModelPictureTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_solid_thing_fills_its_picture_with_what_is_nearest_in_front()
    {
        var glass = Color.Hex(0x0000FF, 0.5f);
        var picture = new Picture("post box", Model, new Vector2(200, 100), look: Vector3.Zero);
        var copy = new PictureCopy(picture, 200);
        var pixels = PictureDrawing.Draw(copy, out var fault).Span;

        Assert.Null(fault);
        // The red box is half as wide as it is high, so in a picture of 200 by 100 this point lies
        // beside it. The next one lies in the narrow margin at the edge.
        Assert.Equal((0, 0, 0, 0), At(pixels, 50, 50));
        Assert.Equal((0, 0, 0, 0), At(pixels, 100, 1));
        // The pane is a quarter as high as the red box and covers only the middle, so this point
        // shows plain red and (100, 50) shows red mixed with the blue.
        var (red, green, blue, alpha) = At(pixels, 100, 20);
        Assert.True(red > 150 && green + blue == 0 && alpha == 255, $"{red} {green} {blue} {alpha} in front of the green one");
        (red, green, blue, alpha) = At(pixels, 100, 50);
        Assert.True(red > 50 && green == 0 && blue > 50 && alpha == 255, $"{red} {green} {blue} {alpha} behind glass");
        // A key stays the same for 200 and for 50 as the requested size.
        Assert.Equal(copy.Key, new PictureCopy(picture, 50).Key);
        // Model captures this variable, so the next picture is built with an opaque black pane.
        glass = Color.Black;
        Assert.NotEqual(copy.Key, new Picture("dark post box", Model, new Vector2(200, 100)).Key);

        // The view comes from negative z: the pane at -1 is in front, the red box at 0 behind it,
        // and the smaller green one at 1 is hidden.
        SceneObject Model() => new("post box")
        {
            new SceneObject("green", new(0, 0, 1)) { MeshShapes.Box(new(0.5f)).Paint((_, _) => Color.Hex(0x00FF00)) },
            new SceneObject("red") { MeshShapes.Box(new(1, 2, 1)).Paint((_, _) => Color.Hex(0xFF0000)) },
            new SceneObject("window", new(0, 0, -1)) { new MeshDrawer { Mesh = MeshShapes.Box(new(1, 0.5f, 0.1f)), Tint = glass } },
        };

        static (int, int, int, int) At(ReadOnlySpan<byte> pixels, int x, int y)
        {
            // Four bytes a pixel and 200 pixels a row: (100, 20) begins at byte (20 * 200 + 100) *
            // 4 = 16400.
            var pixel = pixels.Slice((y * 200 + x) * 4, 4);
            return (pixel[0], pixel[1], pixel[2], pixel[3]);
        }
    }
}
