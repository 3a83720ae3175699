/*
 * Puts a car body together from boxes, tubes and balls whose sizes follow from the CarShape of its
 * look. Build makes a fresh instance, whose methods add their pieces to the shared `toy`: hull,
 * extras of the shape, stripes and what sits on the roof. That is then built, grounded and
 * outlined, and only afterwards do bonnet and lamps come on, without a rim. Pieces meant to be
 * seen on a surface stand out of it by a few hundredths, so sizes that belong together should
 * change together.
 */
using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Builds the body of a car, without its wheels. Its nose points to +z, and it stands on the ground.</summary>
sealed class Bodywork
{
    const uint Glass = 0x2C3B66, Rubber = 0x262A40, Lamp = 0xFFF1B8;

    const float Rim = 0.07f;

    readonly Toy toy = new();
    readonly CarLook look;
    readonly CarShape shape;

    Bodywork(CarLook look) => (this.look, shape) = (look, look.Shape);

    public static Mesh Build(CarLook look)
    {
        var body = new Bodywork(look);
        body.Hull();
        body.Extras();
        // A pickup gets no stripes, even when its look names a colour for them.
        if (look.Stripe is { } stripe && look.Shape != CarShape.Pickup)
            body.Stripes(stripe);
        // The spot handed to Crown is 0.3 above the roof's height, over the middle of the cabin.
        body.Crown(new(0, look.Shape.Roof + 0.3f, look.Shape.Middle));
        return body.WithBonnetAndLamps(body.toy.Build().Grounded(1.6f, 0.7f).Outlined(Rim));
    }

    void Hull()
    {
        var (isLow, hasBoxRoof) = (shape == CarShape.Sport, shape == CarShape.Van || shape == CarShape.Bus);
        // Both hulls have their middle at 1.3, so a sport car ends at 1.8 and the others at 1.925.
        // The bonnet heights in WithBonnetAndLamps depend on this.
        Box(look.Paint, new(CarShape.Width, isLow ? 1 : 1.25f, shape.Length), new(0, 1.3f, 0), 0.45f);
        // The glass runs from 1.6 up to 0.1 below Roof. The roof panel on the next line starts 0.2
        // below Roof, so the two overlap and leave no slit.
        Box(Glass, new(3.06f, shape.Roof - 1.7f, shape.Cabin), new(0, (shape.Roof + 1.5f) / 2, shape.Middle), 0.36f);
        Box(look.Paint, new(2.86f, 0.4f, shape.Cabin - (hasBoxRoof ? 0.7f : 1.2f)), new(0, shape.Roof, shape.Middle), 0.18f, light: 0.1f);
        Box(Rubber, new(CarShape.Width + 0.06f, 0.3f, shape.Length + 0.1f), new(0, 0.78f, 0), 0.14f);
    }

    void Extras()
    {
        // The box of the van is wider than the glass and hides it from 0.1 before the cabin's rear
        // end up to 2.1 behind its front, which leaves the windscreen and front windows open.
        if (shape == CarShape.Van)
            Box(look.Paint, new(3.3f, shape.Roof - 1.2f, shape.Cabin - 2.2f), new(0, (shape.Roof + 1.2f) / 2, shape.Middle - 1), 0.3f);
        else if (shape == CarShape.Bus)
            Box(look.Paint, new(3.3f, 0.7f, shape.Length - 0.6f), new(0, 1.9f, 0), 0.2f);
        else if (shape == CarShape.Jeep)
            Tube(Rubber, 0.8f, 0.5f, new(0, 1.9f, -4), new(90, 0, 0));
        else if (shape == CarShape.Pickup)
        {
            // A darker slab serves as the load bed, and the crate on the next line is sunk into
            // it.
            Box(look.Paint, new(2.8f, 0.5f, 2.8f), new(0, 1.75f, -2.2f), 0.1f, light: -0.3f);
            Box(0xB0703E, new(1.4f, 1, 1.2f), new(0.4f, 2.1f, -2.4f), 0.1f);
        }
    }

    void Stripes(uint color)
    {
        // Rises to Roof + 0.26, while the roof panel ends at Roof + 0.2, so the stripe shows by
        // 0.06. The one along the sides is wider than the hull by 0.05 on each side.
        Box(color, new(0.8f, 0.12f, shape.Cabin - 1.4f), new(0, shape.Roof + 0.2f, shape.Middle), 0.05f);
        Box(color, new(CarShape.Width + 0.1f, 0.36f, shape.Length - 1.8f), new(0, 1.35f, 0), 0.1f);
    }

    /// <summary>They lie so flat on the body that a rim of their own would come out of it here and there.</summary>
    Mesh WithBonnetAndLamps(Mesh body)
    {
        // The bonnet fills the stretch from Front to the nose less 0.5, but is never shorter than
        // 0.6. With Length 9 and Front 2 it is 4.5 - 2 - 0.5 = 2 long. At 0.2 thick it stands 0.06
        // out of a sport hull and 0.075 out of the others.
        var (length, height) = (MathF.Max(0.6f, shape.Length / 2 - shape.Front - 0.5f), shape == CarShape.Sport ? 1.76f : 1.9f);
        return new Toy()
            .Add(body)
            .Box(Toy.Shade(look.Paint, 0.16f), new(2.9f, 0.2f, length), new(0, height, (shape.Length / 2 + shape.Front) / 2), 0.1f)
            .OnBothSides((car, side) => car
                .Box(Lamp, new(0.75f, 0.42f, 0.2f), new(side * 1.15f, 1.35f, shape.Length / 2), 0.1f)
                .Box(Toy.Red, new(0.75f, 0.3f, 0.2f), new(side * 1.15f, 1.4f, -shape.Length / 2), 0.1f))
            .Build();
    }

    void Crown(Vector3 roof)
    {
        // A top without a case here adds nothing to the roof.
        switch (look.Top)
        {
            case CarTop.TaxiSign:
                Box(Toy.White, new(1.4f, 0.5f, 0.7f), roof + new Vector3(0, 0.1f, 0), 0.12f);
                break;
            case CarTop.Siren:
                Box(Toy.Red, new(0.9f, 0.4f, 0.6f), roof + new Vector3(-0.6f, 0.1f, 0), 0.1f);
                Box(Toy.Blue, new(0.9f, 0.4f, 0.6f), roof + new Vector3(0.6f, 0.1f, 0), 0.1f);
                break;
            case CarTop.AmbulanceCross:
                Box(Toy.Blue, new(1.6f, 0.4f, 0.5f), roof + new Vector3(0, 0.1f, 1.4f), 0.1f);
                Box(Toy.Red, new(0.5f, 0.14f, 1.6f), roof, 0.04f);
                Box(Toy.Red, new(1.6f, 0.14f, 0.5f), roof, 0.04f);
                break;
            case CarTop.IceCream:
                toy.Cone(0xE8A860, 0.1f, 0.6f, 1.2f, roof + new Vector3(0, 0.6f, -0.6f), sides: 10)
                    .Ball(Toy.White, 0.72f, roof + new Vector3(0, 1.5f, -0.6f), sides: 10)
                    .Ball(Toy.Red, 0.22f, roof + new Vector3(0, 2.2f, -0.6f), sides: 6);
                break;
            case CarTop.Rack:
                Box(Toy.Wood, new(2.2f, 0.5f, 1.6f), roof + new Vector3(0, 0.3f, 0), 0.14f);
                break;
            case CarTop.Wing:
                // Unlike the other tops, the wing has a fixed place over the tail and ignores
                // `roof`. Its posts run from 1.7 to 2.5, so they are sunk into a sport hull, which
                // ends at 1.8, and reach into the blade.
                Box(Toy.Ink, new(3.2f, 0.16f, 0.8f), new(0, 2.5f, -3.4f), 0.06f);
                Box(Toy.Ink, new(0.2f, 0.8f, 0.3f), new(-1.2f, 2.1f, -3.4f));
                Box(Toy.Ink, new(0.2f, 0.8f, 0.3f), new(1.2f, 2.1f, -3.4f));
                break;
            case CarTop.Crown:
                Tube(Toy.Gold, 0.8f, 0.5f, roof + new Vector3(0, 0.2f, 0));
                toy.Ball(Toy.Red, 0.24f, roof + new Vector3(0, 0.6f, 0), sides: 6);
                break;
            case CarTop.Coin:
                Tube(Toy.Gold, 1, 0.3f, roof + new Vector3(0, 0.1f, -0.6f));
                Box(look.Paint, new(0.24f, 0.1f, 1.1f), roof + new Vector3(0, 0.28f, -0.6f));
                break;
        }
    }

    /// <summary>
    /// With `light` at 0 the colour is still passed through Shade; above 0 is meant for lighter
    /// pieces such as the roof, below 0 for darker ones such as the load bed.
    /// </summary>
    void Box(uint color, Vector3 size, Vector3 at, float round = 0, float light = 0) => toy.Box(Toy.Shade(color, light), size, at, round);

    void Tube(uint color, float radius, float height, Vector3 at, Vector3 turn = default) =>
        toy.Tube(color, radius, height, at, 0.06f, turn, 14);
}
