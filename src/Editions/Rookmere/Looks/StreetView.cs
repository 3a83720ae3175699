using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// A street as one sees it from across, along the lower edge of a page that has no city behind it. Its tint is the light.
/// </summary>
public sealed class StreetView : Element
{
    const float Road = 112, Kerb = 12, Pavement = 48;

    /// <summary>Of a house, for each of its units.</summary>
    const float Scale = 33;

    const float BetweenHouses = 6, Dash = 90, BetweenDashes = 80;

    protected override void Paint(Painting painting, in Matrix3x2 place, Vector2 size, Color color)
    {
        // Those of the next street are pale with the distance.
        Houses(painting, place, size.X, new(190, Road + 138), color.WithAlpha(0.38f * color.A));
        Houses(painting, place, size.X, new(0, Road + 38), color);
        Strip(painting, place, size.X, Road + Kerb, Pavement, color * Color.Hex(0xEEE4D2), color * Color.Hex(0xE8DCC6));
        Strip(painting, place, size.X, Road, Kerb, color * Color.Hex(0xA89C94), color * Color.Hex(0xC9BBA4));
        Strip(painting, place, size.X, 0, Road, color * Color.Hex(0x6E76A0), color * Color.Hex(0x565D86));
        var mark = color * Color.Hex(0xFFF6DF);
        for (var x = size.X / 2 % (Dash + BetweenDashes) - Dash - BetweenDashes; x < size.X; x += Dash + BetweenDashes)
            painting.Fill(Matrix3x2.CreateTranslation(x, 34) * place, new(Dash, 10), mark, mark);
    }

    // The same ones stand in the middle of every window.
    static void Houses(Painting painting, in Matrix3x2 place, float width, Vector2 shift, Color light)
    {
        var row = 0f;
        foreach (var house in Postcards.Houses)
            row += house.Size.X * Scale + BetweenHouses;
        var x = (width / 2 + shift.X) % row - row;
        for (var i = 0; x < width; i++)
        {
            var house = Postcards.Houses[i % Postcards.Houses.Length];
            var size = house.Size * Scale;
            if (x + size.X > 0)
                painting.Picture(Matrix3x2.CreateTranslation(x, shift.Y) * place, size, house, light);
            x += size.X + BetweenHouses;
        }
    }

    static void Strip(Painting painting, in Matrix3x2 place, float width, float y, float height, Color top, Color bottom) =>
        painting.Fill(Matrix3x2.CreateTranslation(0, y) * place, new(width, height), top, bottom);
}
