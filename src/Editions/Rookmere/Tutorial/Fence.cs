namespace Fairground.Rookmere;

/// <summary>A gate across the whole town, striped so that nobody overlooks it.</summary>
static class Fence
{
    const float Height = 3.4f, Thickness = 1.4f, Stripe = 4;

    /// <param name="length">From south to north.</param>
    public static SceneObject Make(int number, float length)
    {
        var fence = new Toy()
            .Box(Toy.Dark, new(Thickness + 0.5f, 0.5f, length), new(0, 0.2f, 0), 0.1f)
            .Times((int)(length / Stripe), (bars, i) => bars.Box(
                i % 2 == 0 ? Toy.Gold : Toy.White,
                new(Thickness, Height - 0.6f, Stripe),
                new(0, Height / 2 + 0.3f, (i + 0.5f) * Stripe - length / 2),
                0.19f));
        var door = new SceneObject("Door")
        {
            new TutorialDoorComponent { Number = number },
            fence.Build().Grounded(1.5f, 0.75f),
            new BoxCollider { Size = new(Thickness, Height, length), Center = new(0, Height / 2, 0) },
        };
        // Ways lead through it, for the time when it is gone.
        door.Layer = Layers.Loose;
        return door;
    }
}
