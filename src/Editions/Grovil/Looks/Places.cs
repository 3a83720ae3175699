namespace Fairground.Grovil;

/// <summary>Things of the garden stand where they are put, and no layout moves them.</summary>
static class Places
{
    /// <summary>A picture that wide.</summary>
    public static SceneObject Put(this Image image, float x, float y, float width)
    {
        var size = image.Picture!.Size;
        return new SceneObject($"{image.Picture}") { image }.Put(x, y, width, width * size.Y / size.X);
    }

    /// <summary>Over what lies behind, and under the windows, which have no order.</summary>
    public static class Order
    {
        public const int Meadow = -40, Sky = -35, Garden = -30, Tags = -29, Cart = -20, Hud = -10, Popups = 100;
    }
}
