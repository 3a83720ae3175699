namespace Fairground.Grovil;

/// <summary>What numbers are written on in the garden.</summary>
static class Plates
{
    /// <summary>Lies in the sky and on the grass, and is read on both.</summary>
    public static BoxLook Counter { get; } = new(Color.Hex(0x2B5C63, 0.92f), Color.Hex(0x1F4A4F, 0.92f))
    {
        Radius = 999,
        Border = 4,
        BorderColor = Color.Hex(0xFFFFFF, 0.85f),
        Shadow = 10,
    };

    /// <summary>A bed's price that can be paid.</summary>
    public static BoxLook Open { get; } = UiLook.Current.Raised(Color.Hex(0x62C24A)) with { Radius = 30, Lip = 10 };

    /// <summary>And one that can't yet.</summary>
    public static BoxLook Locked { get; } = new(Color.Hex(0x3E7C4A, 0.8f)) { Radius = 30 };

    /// <summary>A card's title, on a board as green as the garden.</summary>
    public static SceneObject Board(string key) => Row(Title(key))
        .Named("Board")
        .With(new Box { Look = Open with { Radius = 44, Shadow = 10 }, IsSolid = false })
        .Padded(new(60, 10, 60, 10 + Open.Lip));
}
